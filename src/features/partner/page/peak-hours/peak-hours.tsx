/*
 * Loads a partner's opening hours and attendance and shows them as a carousel with one page for
 * each day. `PeakHours` runs the query, finds today among the days and mounts `Week` only when all
 * of that is present. `Week` holds the selected index, which the dropdown, the carousel's name,
 * the dots and the pages follow. `PeakHoursItem` then draws the graph or a text for a closed day.
 */
import { useRef, useState } from 'react';
import { UnreadOnPhones } from '@/components/accessibility';
import { Carousel, type CarouselHandle, Dots } from '@/components/carousel';
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { Box, Dropdown, Text, useNivra } from '@/design-system/kit';
import { errorReports } from '@/platform/error-reports';
import { useQuery } from '@/session/graphql';
import { gymToday } from '@/shell/dates';
import { useTranslation } from '@/shell/i18n';
import { PartnerPeakHoursDocument, type PartnerPeakHoursQuery } from '../documents.generated';
import { hoursOf, WEEKDAYS } from './chart-rules';
import { PeakHoursGraph } from './peak-hours-graph';

/**
 * These types follow the generated query, so a change to the selected fields shows up here as a
 * type error.
 */
type Partner = NonNullable<PartnerPeakHoursQuery['partner']>;
type Day = NonNullable<Partner['openingHours']>[number];
type Attendance = NonNullable<Partner['peakHours']>;

/**
 * A minimum and not a fixed height: the short text of a closed day is centred in it, while a graph
 * may grow taller.
 */
const PAGE_HEIGHT = 144;

/**
 * A day counts as closed when it has no ranges, whatever the attendance data says. An open day
 * that is missing from the breakdown gets an empty list from `hoursOf`, and so a graph with axes
 * but no bars.
 */
function PeakHoursItem({
  day,
  peakHours,
  isSelected,
}: {
  day: Day;
  peakHours: Attendance;
  isSelected: boolean;
}) {
  const { t } = useTranslation('partner_page');
  return (
    <Box
      // The carousel has the selected day's name, and draws the next days beside it.
      aria-hidden={!isSelected}
      minHeight={PAGE_HEIGHT}
      alignItems="center"
      justifyContent="center"
    >
      {day.hoursRange.length > 0 ? (
        <PeakHoursGraph
          dayBreakdown={hoursOf(peakHours.breakdown, day.dayOfWeek)}
          highestAttendance={peakHours.highestAttendance}
          isGraphSelected={isSelected}
        />
      ) : (
        <Text.Caption fontSize="small" color="text.secondary" textAlign="center" ph="xlarge">
          {t('peak_hours.graph.closed', { dayOfWeek: day.formattedDayOfWeek })}
        </Text.Caption>
      )}
    </Box>
  );
}

function Week({ days, today, peakHours }: { days: Day[]; today: number; peakHours: Attendance }) {
  const { t } = useTranslation('partner_page');
  const { spacing } = useNivra();
  const carousel = useRef<CarouselHandle>(null);
  // Changes only when the carousel reports a snap. The dropdown doesn't set it but asks the
  // carousel to move, so that both ways of choosing a day end in the same place. The initial value
  // is read once per mount, which is why a new `today` needs a new key.
  const [selected, setSelected] = useState(today);
  // The carousel moves by position and not by weekday, so each option carries its index along for
  // `onChange`.
  const options = days.map(({ dayOfWeek, formattedDayOfWeek }, index) => ({
    index,
    label: formattedDayOfWeek,
    value: dayOfWeek,
    selected: index === selected,
  }));

  return (
    <UnreadOnPhones style={{ paddingTop: spacing.xxlarge, paddingBottom: spacing.xlarge }}>
      <Box ph="medium" alignItems="flex-start">
        <Text.Body2 bold mb="medium">
          {t('peak_hours.title')}
        </Text.Body2>
        <Dropdown
          accessibilityLabel={t('peak_hours.title')}
          options={options}
          onChange={({ index }) => carousel.current?.snapToItem(index)}
          b={0}
          pl={0}
          minWidth={180}
          justifyContent="flex-start"
          testID="peak-hours-day"
        />
      </Box>
      <Box mb="medium">
        <Carousel
          ref={carousel}
          role="group"
          aria-label={days[selected]?.formattedDayOfWeek}
          data={days}
          extraData={selected}
          keyExtractor={({ dayOfWeek }) => dayOfWeek}
          firstItem={today}
          initialNumToRender={1}
          maxToRenderPerBatch={days.length}
          windowSize={3}
          onSnapToItem={setSelected}
          renderItem={({ item, index }) => (
            <PeakHoursItem day={item} peakHours={peakHours} isSelected={index === selected} />
          )}
        />
      </Box>
      <Dots length={days.length} current={selected} color="mediumNew" />
    </UnreadOnPhones>
  );
}

/**
 * With `cache-and-network` a cached answer is shown at once and the network answer follows. `Week`
 * therefore may render twice, and is mounted anew only if the days differ.
 */
function useGetPartnerPeakHours(id: string) {
  return useQuery(PartnerPeakHoursDocument, {
    variables: { filters: { id } },
    fetchPolicy: 'cache-and-network',
    // The member sees no message for a failure: it is reported here, and `PeakHours` renders
    // nothing.
    onError: (error) => errorReports.captureException(error),
  });
}

/**
 * Opening hours name their weekday, so the day number is turned into a name first: 1 becomes
 * "monday". `getUTCDay` gives 0 to 6 and doesn't apply the device's time zone. The result is -1
 * when today isn't listed, also for an empty list.
 */
const todayIn = (days: Day[]) =>
  days.findIndex(({ dayOfWeek }) => dayOfWeek === WEEKDAYS[new Date(gymToday()).getUTCDay()]);

/** A chart of how busy the partner usually is, for each day. */
export function PeakHours({ partnerId }: { partnerId: string }) {
  const { data, error } = useGetPartnerPeakHours(partnerId);
  const days = data?.partner?.openingHours ?? [];
  const peakHours = data?.partner?.peakHours;
  const today = todayIn(days);
  // A negative index can't be given to the carousel as its first item, so the section is left out.
  // This also covers the time before the first data arrives.
  if (error || !peakHours || today < 0) return null;
  // Mounted anew for other data, which selects today. With equal data the selected day stays.
  return (
    <WhatCanBeDrawn data={data}>
      <Week key={JSON.stringify(days)} days={days} today={today} peakHours={peakHours} />
    </WhatCanBeDrawn>
  );
}
