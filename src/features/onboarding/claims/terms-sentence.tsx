/*
 * Writes the agreement as one sentence and turns its two page addresses into pressable names. The
 * addresses serve as markers: the sentence is joined with them, split at them again, and each one
 * found in pages is drawn as a link.
 */
import { Text } from '@/design-system/kit';
import { keycloak } from '@/session/identity';
import { currentConfig } from '@/shell/config';
import { useTranslation } from '@/shell/i18n';

const pages = [
  { id: 'account_terms', label: 'accept_legal_docs.checkbox_text2' },
  { id: 'account_terms_privacy', label: 'accept_legal_docs.checkbox_text4' },
];

const addressOf = (page: string) => `${currentConfig.RAILS_URL}/${page}`;

/** The text beside the checkbox, in which addresses show as links with a name. */
export function TermsSentence() {
  const { t } = useTranslation('account_claim_feedback');
  const sentence = [
    t('accept_legal_docs.checkbox_text1'),
    addressOf('account_terms'),
    t('accept_legal_docs.checkbox_text3'),
    addressOf('account_terms_privacy'),
  ].join(' ');

  const parts = sentence.split(/(https?:\/\/\S+)/);
  return (
    <Text.Body2 color="secondary" flex={1}>
      {parts.map((part) => {
        // Only an exact match becomes a link; other parts stay plain text.
        const page = pages.find(({ id }) => addressOf(id) === part);
        if (!page) return part;
        return (
          <Text.Body2
            key={page.id}
            bold
            color="primary"
            accessibilityRole="link"
            style={{ textDecorationLine: 'underline' }}
            onPress={() => keycloak.openUrlID(page.id)}
          >
            {t(page.label)}
          </Text.Body2>
        );
      })}
    </Text.Body2>
  );
}
