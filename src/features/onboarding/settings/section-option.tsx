/*
 * Draws one settings row and connects its press to what the option does. The server's option gives
 * the label, icon and action; useOptionNews tells whether to offer the row and mark it as new, and
 * openerOf turns the action into a function.
 */
import { StyleSheet } from 'react-native';
import { TranslationText } from '@/components/texts';
import { findIcon, icons } from '@/design-system/assets';
import { Box, Icon, List, Tag, Text } from '@/design-system/kit';
import { useHealthDataPermission } from '@/features/health-data';
import { useTranslation } from '@/shell/i18n';
import type { SettingsQuery } from './documents.generated';
import { openerOf } from './open-option';
import { useOptionNews } from './use-option-news';

/**
 * Derived from the query's result, so a changed selection shows up as type errors here.
 * NonNullable is needed because settings can be null.
 */
export type Section = NonNullable<SettingsQuery['settings']>['sections'][number];
export type Option = Section['options'][number];

/** A row of the settings. Draws nothing if the member isn't offered it, or it would do nothing. */
export function SectionOption({ option }: { option: Option }) {
  const { t } = useTranslation('settings');
  const { isOffered, isNew, acknowledge } = useOptionNews(option.type);
  const askForHealthData = useHealthDataPermission({ eventParams: { label: 'settings' } });
  // The health data option asks for permission whatever its action says. For the others openerOf
  // gives undefined when the action is unknown or has no destination.
  const open = option.type === 'HEALTH_DATA' ? () => askForHealthData() : openerOf(option.action);
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!isOffered || !open) return null;

  const { __typename: kind } = option.action;
  // A SettingsWebPage opens in the app's own Webview screen, so it keeps the chevron.
  const leavesApp = kind === 'SettingsIdentityPage';

  // The news is acknowledged first, before opening moves the member elsewhere.
  const press = () => {
    acknowledge();
    open();
  };

  return (
    <List.Item
      divided={false}
      bg="white"
      accessibilityRole="button"
      accessibilityHint={kind === 'SettingsScreen' ? undefined : t('accessibility.opens_web_page')}
      testID={`settings-option-${option.id}`}
      onPress={press}
    >
      <Box flexDirection="row" alignItems="center" gap="small" style={styles.row}>
        <Icon as={findIcon(option.icon) ?? icons.Information} size="large" fill="primary" />
        <Box flex={1} flexDirection="row" flexWrap="wrap" alignItems="center" style={styles.words}>
          <TranslationText
            as={Text.Body1}
            label={option.label}
            namespace="settings"
            color="secondary"
          />
          {isNew && <Tag.Informative>{t('new')}</Tag.Informative>}
        </Box>
        <Icon
          as={leavesApp ? icons.ExternalLink : icons.ChevronRight}
          size="medium"
          fill="medium"
        />
      </Box>
    </List.Item>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 24 },
  // In a narrow window the mark moves below a long name.
  words: { columnGap: 12, rowGap: 4, minWidth: 0 },
});
