/*
 * Draws the buttons that close a partner page and decides which of them appear, from the
 * recommendation query, the member's plan and the button settings in the page's answer. A
 * recommendation takes over the whole area; otherwise the plan offer stands above the schedule
 * button. Pressing the schedule button starts a performance trace and then pushes a route, which
 * the answer may replace along with its parameters. The exported container puts a boundary around
 * all of this and gives it the partner record.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { JOURNEYS, OWNERS, WhatCanBeDrawn } from '@/components/error-boundary';
import { Box, Button, Divider } from '@/design-system/kit';
import {
  OfferDetailsButton,
  RecommendationPreview,
  useRecommendationPreviewQuery,
} from '@/features/plans';
import { useUser } from '@/session/user-provider';
import { CLASS_SCHEDULE_TRACES } from '@/shell/constants';
import { fieldsOf, PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { toDestination } from '@/shell/navigation-service';
import { trackEvent } from '@/shell/reporting';
import type { RoutePlan } from '../shared/route-plan';
import type { TrackingRef } from '../tracking';
import type { PartnerDetailsQuery } from './documents.generated';
import type { PageRecord } from './types';

interface ClassScheduleProps {
  /** The plan that is offered. */
  plan: RoutePlan | undefined;
  routePlanId: string | undefined;
  contextValueRef: TrackingRef;
  partner: PageRecord;
  classScheduleButton: PartnerDetailsQuery['classScheduleButton'];
}

function ClassSchedule({
  plan,
  routePlanId,
  contextValueRef,
  partner: { details },
  classScheduleButton,
}: ClassScheduleProps) {
  const { t } = useTranslation('partner_page');
  const navigation = useNavigation();
  const { userHasPlan } = useUser();
  const { hasRecommendation } = useRecommendationPreviewQuery();
  const { label, route } = classScheduleButton?.primaryAction ?? {};
  // A missing settings object counts as permission. Only an object that is present with a falsy
  // shouldDisplayButton hides the button.
  const showButton = !classScheduleButton || classScheduleButton.shouldDisplayButton;

  function handleViewSchedulePress() {
    PerformanceTraces.startTracing(CLASS_SCHEDULE_TRACES.PARTNER_PAGE_TO_CLASS_SCHEDULE);
    const location = details?.location;
    // The default screen serves two cases: the answer has no route, or toDestination gives null or
    // undefined for the route's name.
    const { name } = (route && toDestination(route.name)) ?? { name: 'ClassSchedule' };
    // The route's own parameters are spread last, so they win over the defaults of the same name.
    // By default a member with a plan sends no planId, and for others routePlanId comes before the
    // id of the offered plan.
    const params = {
      planId: userHasPlan ? undefined : (routePlanId ?? plan?.id),
      partnerName: details?.header?.title,
      partnerId: details?.id,
      partnerLocation: location && { latitude: location.latitude, longitude: location.longitude },
      ...fieldsOf(route?.params),
    };
    navigation.dispatch(StackActions.push(name, params));
  }

  const button = {
    full: true,
    label: t(label?.key ?? 'class_schedule.button.label'),
    accessibilityHint: t('accessibility.class_schedule_button.accessibility_hint.key'),
    onPress: handleViewSchedulePress,
  };
  const link = <Button.Link secondary {...button} />;

  if (hasRecommendation) {
    return (
      <RecommendationPreview origin="partner-page">{showButton && link}</RecommendationPreview>
    );
  }

  // This is false for members with a plan, and the layouts below test it before they add padding.
  // The tracking ref is read at the press, so the event has the values of that moment.
  const offer = !userHasPlan && (
    <OfferDetailsButton
      plan={plan}
      partnerId={details?.id}
      withPadding={false}
      onPressTrackEvent={(event, params) =>
        trackEvent(event, { label: 'partner_page', ...contextValueRef.current, ...params })
      }
    />
  );

  if (!showButton) {
    return (
      offer && (
        <Box pt="small" pb="xxlarge" ph="medium">
          {offer}
        </Box>
      )
    );
  }

  return (
    <>
      <Divider />
      <Box pb="xxlarge" ph="medium">
        {offer && <Box pt="large">{offer}</Box>}
        <Box pt="large" alignItems="center">
          {userHasPlan ? <Button {...button} /> : link}
        </Box>
      </Box>
    </>
  );
}

const owner = { teamOwner: OWNERS.Enjoyment, journey: JOURNEYS.Booking };

/**
 * Buttons at the lower edge of the page: to the classes, and for members without a plan to an
 * offer.
 */
export const ClassScheduleContainer = (props: ClassScheduleProps) => (
  <WhatCanBeDrawn data={props.partner} owner={owner}>
    <ClassSchedule {...props} />
  </WhatCanBeDrawn>
);
