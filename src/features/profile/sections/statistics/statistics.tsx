/*
 * Shows the number of check-ins on a card with three coloured pins at its end. A press on the card
 * reports an event and leads nowhere. The count arrives as text and is shown as it came; it is
 * parsed only to choose between the two forms of the label.
 */
import { StyleSheet } from 'react-native';
import { PinDisc } from '@/components/pictures';
import { Box, Text } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';
import { trackGiven } from '@/shell/reporting';
import { DEEP_VIOLET, LIME, PINK, VIOLET } from '../../shared/drawings';
import type { SectionProps } from '../../shared/section';
import { Divisor } from '../../shared/section-header';
import { ProfileSectionTraces, useProfileTrace } from '../../traces';
import { usePageView } from '../../tracking';
import type { StatisticsFragmentFragment } from './documents.generated';

/**
 * Each ground colour is also the React key of its pin, so the three must differ.
 */
const PINS = [
  { ground: PINK, ink: '#590931' },
  { ground: VIOLET, ink: DEEP_VIOLET },
  { ground: LIME, ink: '#034036' },
];

export function Statistics({ position, sectionData }: SectionProps<StatisticsFragmentFragment>) {
  const { t } = useTranslation('profile');
  const { checkInCount, statisticsEvents } = sectionData;
  useProfileTrace({ trace: ProfileSectionTraces.STATS });
  usePageView(statisticsEvents?.pageview);
  // The text '1' picks the form for one, while '0' and '12' pick the other. A missing count
  // becomes an empty string, which parses to NaN and so is not equal to 1.
  const isOne = Number.parseInt(checkInCount?.value ?? '', 10) === 1;

  // The card is kept out of the keyboard's order, as a press does nothing the member could see.
  // The negative margin of 34, about half a pin's size of 69, pushes the row of pins over the
  // edge, where overflow cuts it off.
  return (
    <>
      <Divisor position={position} />
      <Pressable
        testID="profile-check-in-count"
        tabIndex={-1}
        onPress={() => trackGiven(checkInCount?.events?.clickstream)}
      >
        <Box m="medium" mb="xlarge" bRadius="regular" bg="white" style={styles.shadow}>
          <Box
            flexDirection="row"
            alignItems="center"
            justifyContent="space-between"
            overflow="hidden"
            bRadius="regular"
            b="small"
            bc="lightest"
            pv="medium"
            pl="medium"
          >
            <Box mr="xxsmall">
              <Text.DisplayNumber numberOfLines={1}>{checkInCount?.value}</Text.DisplayNumber>
              <Text.Body2 color="text.secondary" numberOfLines={1}>
                {t(isOne ? 'section.stats.checkin.title_only_one' : 'section.stats.checkin.title')}
              </Text.Body2>
            </Box>
            <Box flexDirection="row" flexShrink={0} mr={-34} aria-hidden>
              {PINS.map((colors) => (
                <PinDisc key={colors.ground} size={69} {...colors} />
              ))}
            </Box>
          </Box>
        </Box>
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create({ shadow: { boxShadow: '0 13px 16px rgba(128, 112, 82, 0.16)' } });
