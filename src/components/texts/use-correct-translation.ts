import { fieldsOf } from '@/shell/helpers';
import { type Namespace, useTranslation } from '@/shell/i18n';
import { isTranslation, type ServerText } from './server-text';

/** Reads fields that are words from the older gateway, and keys to translate from the newer one. */
export function useCorrectTranslation(
  namespaces: Namespace | readonly Namespace[],
  enabled: boolean,
) {
  const { t } = useTranslation(namespaces);

  function translate(value: ServerText | string | null | undefined, ns?: Namespace) {
    if (typeof value === 'string') return value;
    if (!enabled) return undefined;
    if (!isTranslation(value)) return value?.value ?? undefined;
    return t(value.key, { ...fieldsOf(value.params), ns });
  }

  return { translate };
}
