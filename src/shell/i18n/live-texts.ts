import { request } from '@/platform/http';
import type { TextTable } from '@/resources/translations';
import { ENVS } from '@/shell/config';
import type { TextTrack } from './kit-options';

interface TextRequest {
  namespaces: readonly string[];
  language: string;
  staging: boolean;
  track: TextTrack;
}

/** The service's answer: a record from namespace to flat texts. Nothing when it cannot be had. */
export async function fetchTranslations(wanted: TextRequest): Promise<unknown> {
  if (!ENVS.TEXTS_URL) return undefined;
  const path = wanted.staging ? '/preview/v1/translation' : '/v1/translation';
  const query = 'format=flat&omit_key_first_level=true&avoid_empty_keys=true&namespaces=';
  const address = `${ENVS.TEXTS_URL}${path}?${query}${wanted.namespaces.join(',')}`;
  try {
    const response = await request(address, { headers: { 'Accept-Language': wanted.language } });
    if (!response.ok) throw new Error(`The texts service answered ${response.status}`);
    return await response.json();
  } catch (error) {
    wanted.track.sendEvent({ type: 'fetch_failed', language: wanted.language, error });
    return undefined;
  }
}

/** Keeps what is text; an empty one must not hide a good one below it. */
export function toTable(value: unknown): TextTable {
  if (typeof value !== 'object' || value === null) return {};
  return Object.fromEntries(
    Object.entries(value).filter(([, text]) => typeof text === 'string' && text !== ''),
  );
}

/** The namespaces that the answer has texts for. */
export function toTables(answer: unknown): [namespace: string, texts: TextTable][] {
  if (typeof answer !== 'object' || answer === null) return [];
  return Object.entries(answer)
    .map(([namespace, texts]): [string, TextTable] => [namespace, toTable(texts)])
    .filter(([, texts]) => Object.keys(texts).length > 0);
}
