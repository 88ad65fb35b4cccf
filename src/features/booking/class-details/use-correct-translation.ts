import { isTranslation, type ServerText } from '@/components/texts';
import { fieldsOf } from '@/shell/helpers';
import { type Namespace, useTranslation } from '@/shell/i18n';

/** For fields that the older gateway sends as words and the newer one as texts to translate. */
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
