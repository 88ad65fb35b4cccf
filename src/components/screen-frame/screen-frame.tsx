import { type ReactNode, useEffect } from 'react';
import { screensMove } from '@/components/prompts';
import type { ScreenName, ScreenProps } from '@/navigation/routes';
import { BottomSheetHost } from '@/platform/bottom-sheet';
import { arrive, useArrival } from '@/platform/press-guard';
import { ScreenFocus } from '@/platform/screen-focus';

interface ScreenFrameProps {
  navigation: Pick<ScreenProps<ScreenName>['navigation'], 'addListener'>;
  children: ReactNode;
}

/**
 * Stands around each screen of every stack: it hosts the screen's sheets, ignores presses until the
 * member has seen the screen, and lets the keyboard and screen readers begin at its title.
 */
export function ScreenFrame({ navigation, children }: ScreenFrameProps) {
  useArrival();
  useEffect(() => navigation.addListener('focus', arrive), [navigation]);
  useEffect(() => {
    const stops = [
      navigation.addListener('transitionStart', screensMove),
      navigation.addListener('transitionEnd', screensMove),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation]);
  return (
    <ScreenFocus>
      <BottomSheetHost>{children}</BottomSheetHost>
    </ScreenFocus>
  );
}
