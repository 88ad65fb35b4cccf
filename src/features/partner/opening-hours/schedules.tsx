/*
 * Renders the opening days as rows with the weekday on the left and a status or the hours on the
 * right. Each row is a single element for screen readers, with one label made of its place,
 * weekday and hours. Rows are keyed by their weekday and periods by their hours, so neither may
 * repeat within its list.
 */
import { keyedWordsOf, TranslationText } from '@/components/texts';
import { Box, Text } from '@/design-system/kit';
import { type Translate, useTranslation } from '@/shell/i18n';
import { BULLET } from '../shared/pieces';
import { placeText, SpokenList } from '../shared/spoken-list';
import type { PartnerScheduleDayFragment as Day } from './documents.generated';

/**
 * A day with a status, without a schedule or with a null range gives an empty list, so callers can
 * map over the result without checks.
 */
const periodsOf = ({ schedule }: Day) =>
  (schedule?.__typename === 'OpeningHoursRange' && schedule.range) || [];

/**
 * Puts into words what the row shows, because the row's own label replaces the texts inside it.
 */
function getAccessibilityLabel(t: Translate, day: Day) {
  const name = keyedWordsOf(t, day.weekday);
  // Any role but OPEN is spoken as closed, while the visible status label needs the role CLOSED.
  if (day.role !== 'OPEN') {
    return t('accessibility.opening_hours.schedule.closed', { week_day: name });
  }
  const periods = periodsOf(day).map(({ openHour, closeHour }) =>
    t('accessibility.opening_hours.schedule.open', { hour_open: openHour, hour_close: closeHour }),
  );
  // A day with two periods, such as 9 to 12 and 14 to 18, has both read in one sentence. An open
  // day without periods leaves only the name, and trim removes the space after it.
  return `${name} ${periods.join(' and ')}`.trim();
}

/** The opening hours of the next days. The first row is today. */
export function Schedules({ content }: { content: readonly Day[] }) {
  const { t } = useTranslation('partner_page');
  return (
    <SpokenList
      items={content}
      keyOf={(day) => JSON.stringify(day.weekday)}
      mh="medium"
      mv="xlarge"
    >
      {(day, index) => {
        // Sets today's row apart, its weekday as well as its status or hours.
        const bold = index === 0;
        return (
          <Box
            accessible
            accessibilityRole="text"
            accessibilityLabel={`${placeText(t, index, content.length)}. ${getAccessibilityLabel(t, day)}`}
            flexDirection="row"
            justifyContent="space-between"
            gap="xxsmall"
          >
            <TranslationText bold={bold} label={day.weekday} namespace="partner_page" />
            <Box alignItems="flex-end" flexShrink={1} mb="xsmall">
              {day.role === 'CLOSED' && day.schedule?.__typename === 'OpeningHourStatus' && (
                <TranslationText
                  bold={bold}
                  label={day.schedule.label}
                  namespace="partner_page"
                  color="feedback.attention.dark"
                />
              )}
              {periodsOf(day).map(({ openHour, closeHour }) => (
                <Text.Body1 key={`${openHour}-${closeHour}`} bold={bold}>
                  {[openHour, closeHour].join(` ${BULLET} `)}
                </Text.Body1>
              ))}
            </Box>
          </Box>
        );
      }}
    </SpokenList>
  );
}
