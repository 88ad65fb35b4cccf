/*
 * Lists further benefits of a plan in a tinted box under a heading. Each entry is a check mark
 * with a translated sentence, and TextTrans lets a translation set parts of that sentence in bold.
 * The caller picks the entries and supplies their numbers.
 */
import type { ReactNode } from 'react';
import { icons } from '@/design-system/assets';
import { Box, Icon, Text } from '@/design-system/kit';
import type { TextKey } from '@/resources/translations';
import { type TextOptions, Trans, useTranslation } from '@/shell/i18n';

/**
 * A translation marks bold parts with a b tag, which is drawn as a bold caption. The key type
 * admits only keys of the plan_management_app namespace.
 */
function TextTrans({
  i18nKey,
  values,
}: {
  i18nKey: TextKey<'plan_management_app'>;
  values?: TextOptions;
}) {
  return (
    <Text.Caption flex={1}>
      <Trans
        ns="plan_management_app"
        i18nKey={i18nKey}
        values={values}
        components={{ b: <Text.Caption bold /> }}
      />
    </Text.Caption>
  );
}

function ListItem({ testID, children }: { testID?: string; children: ReactNode }) {
  return (
    <Box role="listitem" testID={testID} flexDirection="row" gap="xxsmall">
      <Icon as={icons.Check} size="medium" fill="hope" />
      {children}
    </Box>
  );
}

/**
 * The total arrives as formatted text and is inserted unchanged.
 */
function FacilitiesListItem({ totalFacilities }: { totalFacilities: string }) {
  return (
    <ListItem>
      <TextTrans
        i18nKey="recommendation_screen.theres_more.facilities_nationwide_listitem"
        values={{ totalFacilities }}
      />
    </ListItem>
  );
}

/**
 * The frequency is itself a translation key once in lower case: 'MONTH' would look up 'month'. A
 * new frequency therefore needs a text of its own in this namespace.
 */
function PersonalTrainingListItem({ limit, frequency }: { limit: number; frequency: string }) {
  const { t } = useTranslation('plan_management_app');
  return (
    <ListItem testID="personal-training-list-item">
      <TextTrans
        i18nKey="recommendation_screen.theres_more.online_personal_training_listitem"
        values={{ limit, frequency: t(frequency.toLowerCase()) }}
      />
    </ListItem>
  );
}

function CancelAnytimeListItem() {
  return (
    <ListItem>
      <TextTrans i18nKey="recommendation_screen.theres_more.cancel_anytime_listitem" />
    </ListItem>
  );
}

/**
 * The list role is on the inner box alone, so the heading doesn't count as one of the items.
 * Children should be list items for the roles to fit together.
 */
function Section({ children }: { children: ReactNode }) {
  const { t } = useTranslation('plan_management_app');
  return (
    <Box bg="sand" borderRadius="regular" mh="medium" mb="xxlarge" p="medium" gap="xsmall">
      <Text.Overline bold accessibilityRole="header">
        {t('recommendation_screen.theres_more.title')}
      </Text.Overline>
      <Box role="list" gap="xsmall">
        {children}
      </Box>
    </Box>
  );
}

export const ThereIsMoreSection = Object.assign(Section, {
  Facilities: FacilitiesListItem,
  PersonalTraining: PersonalTrainingListItem,
  CancelAnytime: CancelAnytimeListItem,
});
