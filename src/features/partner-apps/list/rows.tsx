/*
 * Holds the building blocks that the apps list, its header and its footer share: an app's logo
 * with two lines of text, a full row with a button, and a section title. Each takes a loading flag
 * and then draws skeletons in place of its content, so callers can pass placeholder data without a
 * branch of their own.
 */
import { RemoteImage } from '@/components/media';
import { PressableOpacity } from '@/components/result-item';
import { type ServerText, TranslationText } from '@/components/texts';
import { Box, Button, Skeleton, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import type { ListedAppFragment } from './documents.generated';

export const COMPONENT_WIDTH = 180;

interface AppInformationProps {
  app: ListedAppFragment;
  loading: boolean;
  isActivated?: boolean;
  onItemPress(): void;
}

export function AppInformation({ app, loading, isActivated, onItemPress }: AppInformationProps) {
  // Activated apps sit in a horizontal strip and need a fixed width. In a row, the flexible width
  // takes what the button beside it leaves.
  const frame = isActivated ? { width: COMPONENT_WIDTH } : { flex: 1 };
  // The skeleton is a plain box without a press handler, so a placeholder's slug can't be opened.
  // In a tile 180 wide the logo leaves less than 130 for the texts, and maxWidth shrinks the 167
  // wide bar to fit.
  if (loading) {
    return (
      <Box flexDirection="row" overflow="hidden" {...frame}>
        <Skeleton width={50} height={50} />
        <Box flex={1} ml="small" gap="xxxsmall">
          <Skeleton width={82} height={20} />
          <Skeleton width={167} maxWidth="100%" height={20} />
        </Box>
      </Box>
    );
  }
  // The second line depends on the place: an activated app shows its category, any other its
  // title.
  return (
    <PressableOpacity accessibilityRole="button" style={frame} onPress={onItemPress}>
      <Box flexDirection="row" alignItems="center" gap="small">
        <RemoteImage
          uri={app.logoUrl}
          priority="high"
          width={50}
          height={50}
          borderRadius="small"
        />
        <Box flex={1} mt={isActivated ? 'xxxsmall' : 'zero'}>
          <Text.Body1 bold numberOfLines={1}>
            {app.name}
          </Text.Body1>
          <Text.Body2 color="text.secondary" numberOfLines={2}>
            {isActivated ? app.mainCategory : app.title}
          </Text.Body2>
        </Box>
      </Box>
    </PressableOpacity>
  );
}

/**
 * The texts are one button and the action beside them another, because buttons can't contain
 * buttons.
 */
export function Item({
  onButtonPress,
  ...information
}: AppInformationProps & { onButtonPress(): void }) {
  // The visible label is the same on all rows, so the accessibility label adds the app's name to
  // tell the buttons apart. While loading, a skeleton replaces the button and onButtonPress can't
  // fire.
  const { t } = useTranslation('partner_apps');
  return (
    <Box flexDirection="row" alignItems="center" gap="small" ph="medium">
      <AppInformation {...information} />
      {information.loading ? (
        <Skeleton width={89} height={32} />
      ) : (
        <Button
          small
          accessibilityLabel={`${t('activate')}: ${information.app.name}`}
          onPress={onButtonPress}
        >
          {t('activate')}
        </Button>
      )}
    </Box>
  );
}

/**
 * The label is read only after loading; until then a bar of fixed size holds its place.
 */
export function ListTitle({ isLoading, label }: { isLoading: boolean; label: ServerText }) {
  return (
    <Box mv="large" ml="medium">
      {isLoading ? (
        <Skeleton width={101} height={20} />
      ) : (
        <TranslationText
          as={Text.Body2}
          namespace="apps_list"
          label={label}
          bold
          accessibilityRole="header"
        />
      )}
    </Box>
  );
}
