/*
 * Opens the platform calendar's create and edit dialogs and turns what comes back into one small
 * result type. Both functions of the hook check the permission first, show their dialog only when
 * it is granted, and map the answer through resultOf. A refusal, an unknown answer or an error
 * from the dialog ends as CANCELED, so a caller looks at the status instead of catching errors.
 */
import { usePermission } from '@/components/hooks';
import { type CalendarAnswer, type CalendarEvent, calendar } from '@/platform/calendar';
import { errorReports } from '@/platform/error-reports';
import { PERMISSION_TYPE_CALENDAR } from '@/session/permissions';
import { fieldsOf, messageOf } from '@/shell/helpers';
import { breadcrumbsOf } from '@/shell/reporting';
import type { Fields } from '../../server-records';

type CalendarResult =
  | { status: 'SAVED'; eventId: string }
  | { status: 'CANCELED'; reason?: 'EVENT_NOT_FOUND' }
  | { status: 'DELETED' };

const CANCELED: CalendarResult = { status: 'CANCELED' };

const note = breadcrumbsOf('useCalendarEvents');

/**
 * canDelete is true only for the edit dialog. A DELETED answer to the create dialog is therefore
 * reported and counted as CANCELED, like an action outside the three known ones; a plain CANCELED
 * passes without a report.
 */
function resultOf(answer: CalendarAnswer, canDelete: boolean, asked: Fields): CalendarResult {
  if (answer.action === 'SAVED') return { status: 'SAVED', eventId: answer.eventIdentifier };
  if (answer.action === 'DELETED' && canDelete) return { status: 'DELETED' };
  if (answer.action !== 'CANCELED') {
    errorReports.captureMessage('useCalendarEvents - Invalid event action, handling as CANCELED', {
      extra: { answer, ...asked },
    });
  }
  return CANCELED;
}

function failed(what: string, extra: Fields): CalendarResult {
  errorReports.captureException(
    new Error(`useCalendarEvents - Error on ${what}, handling as CANCELED`),
    { extra },
  );
  return CANCELED;
}

const isNotFound = (error: unknown) =>
  fieldsOf(error).code === 'eventNotFound' || Boolean(messageOf(error)?.includes('not found'));

/**
 * Asks for the calendar permission and opens the calendar's dialogs. Any failure counts as
 * cancelled.
 */
export function useCalendarEvents() {
  const { allowed, request } = usePermission(PERMISSION_TYPE_CALENDAR, 'CalendarEvents');

  async function verifyPermissions() {
    note('Verifying permissions CalendarEvents', { allowed });
    return allowed || request(true);
  }

  function createCalendarEvent(props: CalendarEvent): Promise<CalendarResult> {
    note('Creating calendar event', { props });
    return verifyPermissions()
      .then(async (isAllowed) =>
        isAllowed
          ? resultOf(await calendar.presentEventCreatingDialog(props), false, { props })
          : CANCELED,
      )
      .catch((error) => failed('create calendar Event', { error, props }));
  }

  function editCalendarEvent(eventId: string): Promise<CalendarResult> {
    note('Editing calendar event', { eventId });
    return verifyPermissions()
      .then(async (isAllowed) =>
        isAllowed
          ? resultOf(await calendar.presentEventEditingDialog({ eventId }), true, { eventId })
          : CANCELED,
      )
      .catch((error): CalendarResult => {
        if (!isNotFound(error)) return failed('edit calendar event', { error, eventId });
        note('Event not found, creating a new one', { eventId });
        // The reason sets a missing event apart from a dialog that was closed, so that the caller
        // can decide to create a new one. Nothing is created here, and no exception is reported.
        return { status: 'CANCELED', reason: 'EVENT_NOT_FOUND' };
      });
  }

  return { createCalendarEvent, editCalendarEvent };
}
