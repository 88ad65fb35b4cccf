import urlConfig from '@/shell/config';

type Value = string | number | boolean;

/** An address that opens the app; names and values go into it as they are. */
export function createDeeplink(path: string, value: Value | Readonly<Record<string, Value>>) {
  const start = `${urlConfig.deepLinkPrefix}${path}`;
  if (typeof value !== 'object') return `${start}/${value}`;
  const pairs = Object.entries(value).map(([name, field]) => `${name}=${field}`);
  return `${start}?${pairs.join('&')}`;
}

/** The query as it is written. A name without "=" has no value; of a repeated one the last counts. */
export default function parseQueryParams(address: string): Record<string, string | undefined> {
  const [, query] = address.split('?');
  if (!query) return {};
  const pairs = query.split('&').map((pair): [string, string | undefined] => {
    const [name = '', value] = pair.split('=');
    return [name, value];
  });
  return Object.fromEntries(pairs);
}
