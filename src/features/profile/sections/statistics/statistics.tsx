import { Pressable, StyleSheet } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { Box, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { DEEP_VIOLET, LIME, PINK, VIOLET } from '../../shared/drawings';
import type { SectionProps } from '../../shared/section';
import { Divisor } from '../../shared/section-header';
import { ProfileSectionTraces, useProfileTrace } from '../../traces';
import { trackGiven, usePageView } from '../../tracking';
import type { StatisticsFragmentFragment } from './documents.generated';

const PINS = [
  { ground: PINK, pin: '#590931' },
  { ground: VIOLET, pin: DEEP_VIOLET },
  { ground: LIME, pin: '#034036' },
];

function Pin({ ground, pin }: (typeof PINS)[number]) {
  return (
    <Svg width={69} height={69} viewBox="0 0 69 69">
      <Circle cx={34.5} cy={34.5} r={34.5} fill={ground} />
      <Path
        d="M34.5 54C25 45 20 37.5 20 30.5a14.5 14.5 0 0 1 29 0C49 37.5 44 45 34.5 54Z"
        fill={pin}
      />
      <Circle cx={34.5} cy={30.5} r={5.5} fill={ground} />
    </Svg>
  );
}

export function Statistics({ position, sectionData }: SectionProps<StatisticsFragmentFragment>) {
  const { t } = useTranslation('profile');
  const { checkInCount, statisticsEvents } = sectionData;
  useProfileTrace({ trace: ProfileSectionTraces.STATS });
  usePageView(statisticsEvents?.pageview);
  const isOne = Number.parseInt(checkInCount?.value ?? '', 10) === 1;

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
                <Pin key={colors.ground} {...colors} />
              ))}
            </Box>
          </Box>
        </Box>
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create({ shadow: { boxShadow: '0 13px 16px rgba(128, 112, 82, 0.16)' } });
