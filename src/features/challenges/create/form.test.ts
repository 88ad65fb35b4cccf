/*
 * Checks the period rules and the goal that is sent, on a form whose today is fixed so that the
 * results don't depend on the day of the run.
 */
import { addDays } from 'date-fns/addDays';
import { endOfDay } from 'date-fns/endOfDay';
import { INDIVIDUAL_CHALLENGES_DEFAULTS } from '@/shell/constants';
import {
  type ChallengeForm,
  goalTypes,
  initialForm,
  periodFault,
  toInput,
  withChanges,
} from './form';

const settings = INDIVIDUAL_CHALLENGES_DEFAULTS;
/** The clocks of Europe change within the proposed period. */
const today = new Date(2031, 2, 20);
const form = initialForm(settings, today);
const custom = (endDate: Date) => ({ duration: 'custom', endDate }) as const;

// A start may lie 30 days ahead, and a period may last 30 days with both ends counted: start + 29
// passes and start + 30 is too long. In the last row the start moves to 9 April, past the end on 4
// April.
test.each<[string, Partial<ChallengeForm>, string | undefined]>([
  ['the last possible start', { startDate: addDays(today, 30) }, undefined],
  ['a day later', { startDate: addDays(today, 31) }, 'start_out_of_range'],
  ['yesterday', { startDate: addDays(today, -1) }, 'start_out_of_range'],
  ['one day', custom(endOfDay(form.startDate)), undefined],
  ['30 days', custom(addDays(form.startDate, 29)), undefined],
  ['31 days', custom(addDays(form.startDate, 30)), 'too_long'],
  [
    'a start moved past the end',
    { ...custom(form.endDate), startDate: addDays(today, 20) },
    'end_before_start',
  ],
])('the period: %s', (_, fields, fault) => {
  expect(periodFault(withChanges(form, fields), 30, today)).toBe(fault);
});

test.each([
  [goalTypes.solo, 'solo', 75_000],
  [goalTypes.group_with_goal, 'group', 5000],
  [goalTypes.group_no_goal, 'group', 0],
])('the goal that is sent follows from the field, for %s', (chosen, type, goal) => {
  // The goal entered for solo survives the change of type. Solo multiplies it by the 15 days from
  // 21 March to 4 April, 5000 * 15 = 75,000; a group sends it as the total, or 0 without a goal.
  const solo = withChanges(form, { type: goalTypes.solo, dailyGoal: 5000 });
  expect(toInput(withChanges(solo, { type: chosen }), settings)).toMatchObject({
    type,
    goal,
    startDate: '2031-03-21',
    endDate: '2031-04-04',
  });
});
