/*
 * Shows the generated explanation in a card, with a shimmer while it loads. If the parent wants
 * it, two buttons below ask whether the text helped. The card holds no state: the text and both
 * flags come in as properties, and the answer goes out through onAnswer.
 */
import { StyleSheet } from 'react-native';
import Animated, { Easing, LinearTransition } from 'react-native-reanimated';
import { icons, palette } from '@/design-system/assets';
import { Box, Icon, Skeleton, Text, waiting } from '@/design-system/kit';
import { Button } from '@/design-system/material';
import { useTranslation } from '@/shell/i18n';
import type { Answer } from './use-feedback';

/**
 * Animates the card's change of size over 250 ms, with a slow start and end, when the shimmer
 * gives way to text or the question disappears. It is built once, outside the component, and
 * reused by later renders.
 */
const resizing = LinearTransition.duration(250).easing(Easing.bezier(0.42, 0, 0.58, 1));

/**
 * Pairs the value that is reported with the translation key of its button.
 */
const options: [Answer, string][] = [
  ['yes', 'similar_partners.llm_positive_feedback'],
  ['no', 'similar_partners.llm_negative_feedback'],
];

function Shimmer() {
  // Three bars take the place of the text, the last one shorter, like the end of a paragraph.
  return (
    <Box testID="explanation-shimmer" gap="xxsmall" {...waiting()}>
      <Skeleton type="text" color="secondary" height={10} width="100%" />
      <Skeleton type="text" color="secondary" height={10} width="100%" />
      <Skeleton type="text" color="secondary" height={10} width={197} />
    </Box>
  );
}

interface Props {
  explanation: string;
  loading: boolean;
  isFeedbackVisible: boolean;
  onAnswer: (answer: Answer) => void;
}

export function HelpfulInfoCard({ explanation, loading, isFeedbackVisible, onAnswer }: Props) {
  const { t } = useTranslation('explore_ux');
  return (
    <Animated.View layout={resizing} style={styles.card}>
      <Box flexDirection="row" alignItems="center" gap="xxsmall">
        <Box
          width={24}
          height={24}
          bRadius="xsmall"
          bg="success"
          alignItems="center"
          justifyContent="center"
        >
          <Icon as={icons.KestovaIcon} size={12} />
        </Box>
        <Text.Overline flex={1}>{t('similar_partners.llm_title')}</Text.Overline>
      </Box>
      {loading ? <Shimmer /> : <Text.Caption color="text.secondary">{explanation}</Text.Caption>}
      {isFeedbackVisible && (
        <Box flexDirection="row" alignItems="center" gap="xxsmall">
          <Text.Overline flex={1}>{t('similar_partners.llm_question')}</Text.Overline>
          {options.map(([answer, key]) => (
            <Button
              key={answer}
              variant="outline"
              size="small"
              type="secondary"
              onPress={() => {
                // The buttons may already be visible while the text loads. A press is ignored
                // then, since the user has nothing to judge yet and the search id that goes with
                // the answer arrives with the explanation.
                if (!loading) onAnswer(answer);
              }}
            >
              {t(key)}
            </Button>
          ))}
        </Box>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 20,
    marginBottom: 12,
    padding: 16,
    gap: 12,
    borderRadius: 16,
    backgroundColor: palette.clear,
  },
});
