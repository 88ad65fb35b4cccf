/*
 * Draws five stars to press and the word for the chosen score below them. It keeps no state: the
 * parent passes the rating in and gets the pressed score through `onRatingChange`. One table gives
 * each score its word and colour.
 */
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Box, Text } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';

/**
 * The coordinates belong to the 33 by 31 `viewBox` in `RatingStar`; change the two together.
 */
const STAR =
  'M15.2 2.6c.5-1.1 2.1-1.1 2.6 0l3.4 7.1 7.8 1.1c1.2.2 1.7 1.7.8 2.5l-5.6 5.5 1.3 7.7c.2 1.2-1 2.1-2.1 1.6l-6.9-3.7-6.9 3.7c-1.1.5-2.3-.4-2.1-1.6l1.3-7.7-5.6-5.5c-.9-.8-.4-2.3.8-2.5l7.8-1.1z';

/**
 * Must stay sorted from 1 without gaps, because the chosen entry is found by its position, `rating
 * - 1`.
 */
const SCORES = [
  { score: 1, word: 'very_bad', color: '#FF4438' },
  { score: 2, word: 'bad', color: '#FF4438' },
  { score: 3, word: 'average', color: '#FF8138' },
  { score: 4, word: 'good', color: '#FFAC38' },
  { score: 5, word: 'very_good', color: '#FFC24C' },
];

/**
 * A star without a colour is white with a grey edge. A coloured one is drawn twice, the second
 * time as a faint black outline that darkens its edge.
 */
function RatingStar({ color }: { color?: string }) {
  return (
    <Svg width={40} height={40} viewBox="0 0 33 31">
      <Path d={STAR} fill={color ?? 'white'} stroke={color ?? '#9898A6'} strokeWidth={2} />
      {color && <Path d={STAR} fill="none" stroke="black" strokeOpacity={0.29} strokeWidth={2} />}
    </Svg>
  );
}

interface RatingStarsProps {
  rating: number;
  onRatingChange: (rating: number) => void;
}

export function RatingStars({ rating, onRatingChange }: RatingStarsProps) {
  const { t } = useTranslation('ratings');
  // A rating of 4 finds the entry at index 3, whose colour fills stars 1 to 4, while the fifth
  // stays white. A rating of 0 looks up index -1 and gives undefined, so no star is filled and the
  // word is blank.
  const chosen = SCORES[rating - 1];
  // For screen readers just the star of the exact score is selected, although the lower ones are
  // filled as well. Each label joins the number with its meaning.
  return (
    <Box gap="xxsmall">
      <Box flexDirection="row" justifyContent="center" gap="small">
        {SCORES.map(({ score, word }) => (
          <Pressable
            key={score}
            testID="RatingStar"
            accessibilityRole="imagebutton"
            accessibilityLabel={t('bottomsheet.rating.star', {
              score,
              meaning: t(`bottomsheet.rating.${word}`),
            })}
            accessibilityState={{ selected: score === rating }}
            style={({ pressed }) => [styles.star, pressed && styles.pressed]}
            onPress={() => onRatingChange(score)}
          >
            <RatingStar color={score <= rating ? chosen?.color : undefined} />
          </Pressable>
        ))}
      </Box>
      <Text.Body2 height="large" textAlign="center" color="text.secondary">
        {chosen ? t(`bottomsheet.rating.${chosen.word}`) : ''}
      </Text.Body2>
    </Box>
  );
}

const styles = StyleSheet.create({
  star: { padding: 2, borderRadius: 12 },
  pressed: { transform: [{ scale: 0.9 }] },
});
