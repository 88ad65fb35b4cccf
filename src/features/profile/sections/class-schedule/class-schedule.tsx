/*
 * Shows the member's classes as a strip of cards on the profile. The server sends typed cards, and
 * the type decides the corner icon, the dimming and where a press leads: to the booking, to a
 * class search or nowhere. Event names and params come with the data as well, so a press is
 * tracked with whatever the card carries. The section sits inside WhatCanBeDrawn, with an owner
 * and journey attached.
 */
import type { ReactNode } from 'react';
import { JOURNEYS, OWNERS, WhatCanBeDrawn } from '@/components/error-boundary';
import { keyedWordsOf } from '@/components/texts';
import { Box, EventCard } from '@/design-system/kit';
import { useNavigateToClassSlotDetails } from '@/features/checkin';
import { OriginType } from '@/features/explore';
import { useTranslation } from '@/shell/i18n';
import { openExplore } from '@/shell/navigation-service';
import { trackGiven } from '@/shell/reporting';
import { type SectionProps, type Success, stringToLabel } from '../../shared/section';
import { SectionHeaderTitle } from '../../shared/section-header';
import { Strip } from '../../shared/strip';
import { ProfileSectionTraces, useProfileTrace } from '../../traces';
import { usePageView } from '../../tracking';
import { CompletedIcon, NoShowIcon } from './corner-icons';
import type { ClassScheduleFragmentFragment as Fragment } from './documents.generated';

type Card = Success<Fragment>['cards'][number];

/**
 * Every field is optional, and a missing one has a meaning: no icon, full opacity, or a press that
 * is tracked but leads nowhere.
 */
interface CardKind {
  icon?: ReactNode;
  isDimmed?: boolean;
  onPress?: () => void;
}

/**
 * Turns the server's card type into a CardKind. It is a hook because the labels and the booking
 * navigation come from hooks, so it must be called unconditionally for each card.
 */
function useGetEventCardProps({ type, uniqueAttendanceIdentifier, exploreRedirect }: Card) {
  const { t } = useTranslation('profile');
  const { navigateToClassSlotDetails } = useNavigateToClassSlotDetails();

  const openBooking = () =>
    navigateToClassSlotDetails({
      params: {
        uniqueAttendanceIdentifier: uniqueAttendanceIdentifier ?? undefined,
        origin: 'Profile',
      },
    });

  // Searches within the dates given by the card. Without an exploreRedirect the date is undefined
  // and the search opens with no range.
  function findClasses() {
    const date = exploreRedirect
      ? { startDate: exploreRedirect.startDate, endDate: exploreRedirect.endDate }
      : undefined;
    openExplore({ entity: 'class', origin: 'profile', renderMode: OriginType.LIST, date });
  }

  // Completed and no-show cards have an icon but no onPress, since their class is over; reserved
  // and pending cards open the booking. Partial makes a lookup possibly undefined, which the
  // fallback below relies on.
  const kinds: Partial<Record<string, CardKind>> = {
    CompletedClassScheduleCard: {
      icon: <CompletedIcon label={t('section.class_schedule.status.completed')} />,
    },
    ReservedClassScheduleCard: { onPress: openBooking },
    NoShowClassScheduleCard: {
      icon: <NoShowIcon label={t('section.class_schedule.status.no_show')} />,
    },
    PendingClassScheduleCard: { isDimmed: true, onPress: openBooking },
  };
  // A type not listed above, including one the server adds later, becomes a plain card that leads
  // to the class search.
  return kinds[type] ?? { onPress: findClasses };
}

function ClassScheduleItem({ item }: { item: Card }) {
  const { t } = useTranslation('profile');
  const { icon, isDimmed, onPress }: CardKind = useGetEventCardProps(item);

  // Shared by the card and its link, so both report the same event before anything navigates.
  function press() {
    trackGiven(item.events?.clickstream);
    onPress?.();
  }

  return (
    <Box opacity={isDimmed ? 0.4 : 1}>
      <EventCard
        testID={item.type}
        small={item.small}
        event={!item.small && (item.details ?? false)}
        date={item.date}
        onPress={press}
        link={keyedWordsOf(t, item.link?.label)}
        onLinkPress={press}
      />
      {icon}
    </Box>
  );
}

function Section({ sectionData, position, title }: SectionProps<Fragment>) {
  // If the answer isn't a success, the title is still drawn and the strip gets undefined data.
  const schedule = sectionData.__typename === 'ClassScheduleSuccess' ? sectionData : undefined;
  // Used twice: as the page view, and as the base of the scroll event, which keeps its params and
  // replaces only the name. Without a pageview the scroll passes undefined to trackGiven.
  const pageview = schedule?.events?.pageview;
  usePageView(pageview);
  useProfileTrace({ trace: ProfileSectionTraces.CLASS_SCHEDULE });

  return (
    <Box pb="xlarge">
      <SectionHeaderTitle title={stringToLabel(title)} position={position} />
      <Strip
        testID="profile-class-schedule"
        gap="zero"
        data={schedule?.cards}
        // Two classes may be on the same day.
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <ClassScheduleItem item={item} />}
        onScrollBeginDrag={() =>
          trackGiven(pageview && { ...pageview, name: 'profile_schedule_scrolled' })
        }
      />
    </Box>
  );
}

const owner = { teamOwner: OWNERS.CheckInBooking, journey: JOURNEYS.ProfileClassSchedule };

/**
 * Section is a component of its own so that its hooks and drawing run beneath WhatCanBeDrawn and
 * not beside it.
 */
export const ClassSchedule = (props: SectionProps<Fragment>) => (
  <WhatCanBeDrawn data={props.sectionData} owner={owner}>
    <Section {...props} />
  </WhatCanBeDrawn>
);
