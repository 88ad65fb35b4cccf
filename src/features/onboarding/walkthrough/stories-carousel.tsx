import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Button } from '@/design-system/kit';
import { AlwaysPressable, Pressable } from '@/platform/press-guard';
import { useScreenStep } from '@/platform/screen-focus';
import { useTranslation } from '@/shell/i18n';
import { Page } from './page';
import { PauseButton } from './pause-button';
import { Progress } from './progress';
import { stories } from './stories';
import { useIsMoving, useStoryClock } from './use-story-clock';

interface OnboardingProps {
  onEnd: () => void;
  onSkip: () => void;
}

/**
 * Three short stories about the membership, which follow each other by themselves until the member
 * turns to one.
 */
export function Onboarding({ onEnd, onSkip }: OnboardingProps) {
  const { t } = useTranslation('walkthrough');
  const [current, setCurrent] = useState(0);
  const [turns, setTurns] = useState(0);
  const isMoving = useIsMoving() && turns === 0;
  const [isPaused, setIsPaused] = useState(false);
  const [isHeld, setIsHeld] = useState(false);

  const last = stories.length - 1;
  const isLast = current === last;
  const isRunning = isMoving && !isPaused && !isHeld;
  const { name, picture, ground } = stories[current] ?? stories[0];

  // The last story stays until the member presses a button, because the next page asks for a
  // permission.
  const goOn = () => setCurrent((story) => Math.min(story + 1, last));
  const goBack = () => setCurrent((story) => Math.max(story - 1, 0));
  useStoryClock(current, isRunning && !isLast, goOn);

  // Only when the member turns the page: a story that comes by itself leaves the focus alone.
  useScreenStep(turns);
  const byHand = (turn: () => void) => () => {
    turn();
    setTurns(turns + 1);
  };

  const edge = (onPress: () => void) => ({
    accessible: false,
    'aria-hidden': true,
    focusable: false,
    tabIndex: -1 as const,
    onPressIn: () => setIsHeld(true),
    onPressOut: () => setIsHeld(false),
    onPress,
    // Without this handler the end of a long press, which only pauses the story, would count as a
    // press.
    onLongPress: () => {},
  });

  return (
    <SafeAreaView insets={{ top: true, bottom: true }} backgroundColor={ground}>
      <View style={styles.screen}>
        <Progress
          total={stories.length}
          current={current}
          isRunning={isRunning}
          isTimed={isMoving}
          label={t('accessibility.story_position', { current: current + 1, total: stories.length })}
        />
        <View style={styles.bar}>
          {isMoving && !isLast ? (
            <PauseButton
              isRunning={!isPaused}
              label={t(isPaused ? 'accessibility.play' : 'accessibility.pause')}
              onPress={() => setIsPaused(!isPaused)}
            />
          ) : (
            <View />
          )}
          <Button.Text
            small
            secondary
            testID="walkthrough-skip"
            accessibilityHint={t('accessibility.skip_hint')}
            onPress={onSkip}
          >
            {t('skip')}
          </Button.Text>
        </View>

        <Page
          key={name}
          picture={picture}
          notice={t(`${name}.notice`)}
          title={t(`${name}.title`)}
          description={t(`${name}.description`)}
        >
          <AlwaysPressable>
            <Pressable {...edge(byHand(goBack))} style={[styles.edge, styles.left]} />
            <Pressable {...edge(byHand(goOn))} style={[styles.edge, styles.right]} />
          </AlwaysPressable>
        </Page>

        <View style={styles.actions}>
          {current > 0 && (
            <Button.Icon
              icon={icons.ArrowLeft}
              accessibilityLabel={t('accessibility.previous_story')}
              onPress={byHand(goBack)}
              style={styles.back}
            />
          )}
          {/* Stories may be turned as quickly as one likes. What follows the last one must have been read. */}
          <AlwaysPressable isOn={!isLast}>
            <Button
              secondary
              flex={1}
              testID="walkthrough-next"
              accessibilityLabel={isLast ? undefined : t('accessibility.next_story')}
              onPress={isLast ? onEnd : byHand(goOn)}
            >
              {t(isLast ? 'get_started' : 'next')}
            </Button>
          </AlwaysPressable>
        </View>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: 20, paddingTop: 16, paddingBottom: 20 },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    // Aligns the icons in the buttons with the page's edges.
    marginHorizontal: -15,
    marginTop: 8,
    minHeight: 44,
  },
  edge: { position: 'absolute', top: 0, bottom: 0, width: '50%' },
  left: { left: 0 },
  right: { right: 0 },
  actions: { flexDirection: 'row', gap: 12, marginTop: 24 },
  back: { width: 52, height: 52 },
});
