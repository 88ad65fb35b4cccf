/*
 * Lays out the tab as a gradient header over a scrolling list of sections, with a feedback
 * snackbar on top when the config asks for it. The scroll position travels from the ScrollView to
 * the header through one shared animated value. The snackbar and the sections sit under the same
 * feedback provider.
 */
import { type ReactNode, useState } from 'react';
import { Animated, ScrollView } from 'react-native';
import { JOURNEYS, OWNERS, WhatCanBeDrawn } from '@/components/error-boundary';
import { GradientHeader } from '@/components/headers';
import { useAnnouncement } from '@/components/hooks';
import { SnackbarArea } from '@/components/wrappers';
import { Box } from '@/design-system/kit';
import { FeedbackSnackbar, FeedbackSnackbarProvider } from '@/features/engagement';
import { useNotificationForegroundAndIOSCategories } from '@/features/notifications';
import { OpenAppTraces } from '@/shell/helpers';
import { TextsSuspense, useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store';
import { Header } from '../header/header';

/**
 * A component of its own, because useTranslation can suspend while partner_activities is loading.
 * The TextsSuspense around it then draws nothing in its place, and the rest of the tab stays
 * visible.
 */
function SelectActivitiesFeedbackSnackbar() {
  const { t } = useTranslation('partner_activities');
  return (
    <SnackbarArea>
      <FeedbackSnackbar
        success={t('checkin_tab.select_activities.feedback')}
        error={t('checkin_tab.select_activities.error')}
      />
    </SnackbarArea>
  );
}

/**
 * Assigns failures of the snackbar to the team that owns it. Kept outside the component, so the
 * object is the same on every render.
 */
const owner = { teamOwner: OWNERS.PartnerContent, journey: JOURNEYS.ActivityCollection };

/** The frame around the sections of both versions of the tab. */
export function TabLayout({ children }: { children: ReactNode }) {
  const { t } = useTranslation('attendance');
  const asksActivities = useConfig('enableSelectActivitiesCheckinTab');
  // Created once through the initializer and never replaced, so the header keeps listening to the
  // same value. Scrolling to 40 calls setValue(40), which doesn't render the layout and its
  // sections again.
  const [scrollY] = useState(() => new Animated.Value(0));
  useNotificationForegroundAndIOSCategories();
  useAnnouncement(t('accessibility.title_screen'));

  return (
    <FeedbackSnackbarProvider>
      <Box flex={1} bg="white" testID="attendance-screen">
        <GradientHeader headerComponent={<Header />} scrollY={scrollY} />
        <ScrollView
          accessible={false}
          bounces={false}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => scrollY.setValue(nativeEvent.contentOffset.y)}
        >
          {children}
        </ScrollView>
        {asksActivities && (
          <TextsSuspense fallback={null}>
            <WhatCanBeDrawn owner={owner}>
              <SelectActivitiesFeedbackSnackbar />
            </WhatCanBeDrawn>
          </TextsSuspense>
        )}
        <OpenAppTraces screen="Attendance" />
      </Box>
    </FeedbackSnackbarProvider>
  );
}
