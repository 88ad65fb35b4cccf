/*
 * Shows how far the user and the challenge have come: a progress bar and a list of score widgets,
 * or an invitation to explore when there are no widgets. ScoreWidgets chooses between the list and
 * the empty state. In points challenges a tap on a widget calls showTutorial, which the page
 * supplies to scroll itself to the end. Widget taps and the empty state's button report with the
 * same event parameters.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { ChallengeMetric } from '@/components/challenge';
import { PinDisc } from '@/components/pictures';
import { DIMENS } from '@/components/style-constants';
import { TranslationText } from '@/components/texts';
import { findIcon } from '@/design-system/assets';
import { Box, Button, resolveColor, Text, useNivra } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import { useUser } from '@/session/user-provider';
import { useTranslation } from '@/shell/i18n';
import { openExplore } from '@/shell/navigation-service';
import { formatNumber } from '@/shell/numbers';
import { trackEvent } from '@/shell/reporting';
import { Section } from '../shared/pieces';
import { getChallengeIsEnded, WidgetType } from '../vocabulary';
import { type ChallengeDetails, pageEventParams } from './details';

const DOT = '•';

const eventParams = {
  ...pageEventParams,
  label: 'PV_challenges',
  section: 'challenge_widget_user_data',
};

/**
 * It fills its parent, which is the filled part of the bar and not the whole track, so both end
 * colours are visible even at a low percentage.
 */
const GradientProgressValue = () => (
  <LinearGradient
    colors={['#DCFF79', '#034036']}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 0 }}
    style={StyleSheet.absoluteFill}
  />
);

export function Progress({
  percentage,
  progressTitle,
  progressAchieved,
  percentageComplete,
}: NonNullable<ChallengeDetails['progress']>) {
  const { t } = useTranslation('challenge');
  // Keeps the width and the announced value between 0 and 100: 130 becomes 100 and -5 becomes 0.
  const share = Math.min(100, Math.max(0, percentage));
  // The inner box is as wide as the share, so 40 fills 40% of the track with the gradient, while
  // exactly 100 switches to the plain "hope" colour. Its hidden overflow cuts the gradient to the
  // rounded corners. The bar is read out as one element with its title and value, and the dot
  // between the two texts is hidden from screen readers.
  return (
    <Section title={progressTitle}>
      <Box
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={t(progressTitle.key)}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={share}
        height={12}
        bRadius="small"
        bg="clearNew"
      >
        <Box
          width={`${share}%`}
          height="100%"
          bRadius="small"
          overflow="hidden"
          bg={percentage === 100 ? 'hope' : undefined}
        >
          {percentage !== 100 && <GradientProgressValue />}
        </Box>
      </Box>
      <Box
        flexDirection="row"
        flexWrap="wrap"
        justifyContent="flex-end"
        alignItems="center"
        columnGap={6}
      >
        <TranslationText
          as={Text.Caption}
          namespace="challenge"
          label={progressAchieved}
          color="text.secondary"
        />
        <Text.Overline color="secondary" aria-hidden>
          {DOT}
        </Text.Overline>
        <TranslationText
          as={Text.Overline}
          namespace="challenge"
          label={percentageComplete}
          color="text.secondary"
        />
      </Box>
    </Section>
  );
}

/**
 * The names serve as parts of translation keys and of test ids, so renaming one breaks the
 * matching texts.
 */
const WIDGET_KEYS = new Map<string, string>([
  [WidgetType.USER_SCORE, 'user_score'],
  [WidgetType.CHALLENGE_SCORE, 'challenge_score'],
]);

interface WidgetsProps {
  details: ChallengeDetails;
  showTutorial: () => void;
}

type Widget = NonNullable<ChallengeDetails['userDataWidgets']>['list'][number];

function UserDataWidget({
  widget,
  details: { metric, status },
  showTutorial,
}: WidgetsProps & { widget: Widget }) {
  const { t } = useTranslation('challenge');
  const theme = useNivra();
  const name = WIDGET_KEYS.get(widget.type);
  // A widget type without an entry in WIDGET_KEYS has no texts and is left out. The exit comes
  // after the hooks so that their order stays the same.
  if (!name) return null;
  const Glyph = findIcon(widget.icon);
  const isPoints = metric === ChallengeMetric.POINTS;
  // Two independent switches build the key: a user score in an ended points challenge gives
  // "points.user_score_label_ended", and in a running challenge with another metric
  // "user_score_label".
  const title = `${isPoints ? 'points.' : ''}${name}_label${getChallengeIsEnded(status) ? '_ended' : ''}`;

  // Each tap is tracked, but just points widgets do something more. That is why the others get no
  // button role, no tab stop and no pressed opacity.
  function onPress() {
    trackEvent('challenge_widget_user_data_selected', eventParams);
    if (isPoints) showTutorial();
  }

  // An icon name that findIcon doesn't know leaves the coloured circle empty, so the texts stay
  // aligned with those of the other widgets. In the value text, count is the raw number beside the
  // formatted value.
  return (
    <Pressable
      testID={`widget-${name}`}
      accessibilityRole={isPoints ? 'button' : undefined}
      tabIndex={isPoints ? 0 : -1}
      onPress={onPress}
      style={({ pressed }) => pressed && isPoints && { opacity: DIMENS.activeOpacity }}
    >
      <Box flexDirection="row" alignItems="center" gap="small" pv="xxxsmall">
        <Box
          width={40}
          height={40}
          bRadius="circle"
          alignItems="center"
          justifyContent="center"
          style={{ backgroundColor: resolveColor(theme, widget.iconBgColor ?? 'clear') }}
        >
          {Glyph && (
            <Glyph
              width={20}
              height={20}
              fill={resolveColor(theme, widget.iconColor ?? 'stamina')}
            />
          )}
        </Box>
        <Box flex={1} gap={2}>
          <Text.Caption color="text.secondary">{t(`challenge_page.widget.${title}`)}</Text.Caption>
          <Text bold size="large">
            {t(`challenge_page.widget.${metric}.${name}_value`, {
              value: formatNumber(widget.value),
              count: widget.value,
            })}
          </Text>
        </Box>
      </Box>
    </Pressable>
  );
}

/**
 * Each pair is a disc's ground and ink colour. The ground also serves as the React key, so it must
 * differ between pairs.
 */
const PINS = [
  ['#FF809F', '#590931'],
  ['#A880FF', '#3C1F7A'],
  ['#DCFF79', '#034036'],
] as const;

function ChallengeWidgetsEmptyState({ metric }: { metric: string }) {
  const { t } = useTranslation('challenge');
  // Taken from the first order. A user without orders has no plan id, and explore then opens with
  // plan undefined.
  const planId = useUser().user?.orders?.[0]?.planId;
  const text = (name: string) => t(`challenge_page.widget.${metric}.empty_state.${name}`);

  function explore() {
    openExplore({
      origin: 'challenge',
      plan: planId ? { id: planId } : undefined,
    });
    trackEvent('challenge_widget_empty_state_cta', eventParams);
  }

  return (
    <Section>
      <Box flexDirection="row" justifyContent="center" gap="xxsmall">
        {PINS.map(([ground, ink]) => (
          <PinDisc key={ground} size={40} ground={ground} ink={ink} />
        ))}
      </Box>
      <Text bold size="large" textAlign="center">
        {text('title')}
      </Text>
      <Text.Body1 color="text.secondary" textAlign="center">
        {text('description')}
      </Text.Body1>
      <Button alignSelf="center" onPress={explore}>
        {text('subscriber_action')}
      </Button>
    </Section>
  );
}

export function ScoreWidgets(props: WidgetsProps) {
  const { userDataWidgets: widgets, metric } = props.details;
  // Covers both missing widgets and an empty list. The empty state needs the object itself with
  // showEmptyState set; if userDataWidgets is null, nothing is drawn.
  if (!widgets?.list.length) {
    return widgets?.showEmptyState ? <ChallengeWidgetsEmptyState metric={metric} /> : null;
  }
  // The key joins type and icon, so two widgets of the same type must have different icons to stay
  // apart.
  return (
    <Box ph="medium" pb="medium" gap="xxsmall">
      {widgets.list.map((widget) => (
        <UserDataWidget key={`${widget.type}/${widget.icon}`} widget={widget} {...props} />
      ))}
    </Box>
  );
}
