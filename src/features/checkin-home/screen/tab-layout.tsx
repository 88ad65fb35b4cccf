import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, ScrollView } from 'react-native';
import { GradientHeader } from '@/components/headers';
import { Box } from '@/design-system/kit';
import { useNotificationForegroundAndIOSCategories } from '@/features/notifications';
import { accessibility } from '@/platform/accessibility';
import { OpenAppTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { Header } from '../header/header';
import { TitleContainer } from './title';

/** What both generations of the tab put around their sections. */
export function TabLayout({ children }: { children: ReactNode }) {
  const { t } = useTranslation('attendance');
  const [scrollY] = useState(() => new Animated.Value(0));
  useNotificationForegroundAndIOSCategories();
  const announce = useEffectEvent(() => accessibility.announce(t('accessibility.title_screen')));
  useEffect(() => announce(), []);

  return (
    <Box flex={1} bg="white" testID="attendance-screen">
      <GradientHeader headerComponent={<Header />} scrollY={scrollY} />
      <ScrollView
        accessible={false}
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => scrollY.setValue(nativeEvent.contentOffset.y)}
      >
        <TitleContainer />
        {children}
      </ScrollView>
      <OpenAppTraces screen="Attendance" />
    </Box>
  );
}
