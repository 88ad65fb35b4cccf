/*
 * Tells the app for which days it should send steps, and saves the steps it sends.
 */
import { badInput } from '../../gateways/errors';
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { saveSteps, stepDaysWanted } from '../../world/challenges/steps';
import { startOfDay } from '../../world/clock';
import { addDays } from '../../world/local-time';
import { isoTime } from '../base';

export const healthData: Resolvers = {
  Query: {
    healthDataDateRange(_, __, { world, member }) {
      const days = stepDaysWanted(world, member);
      // The end is the start of the day after the last one, so a range whose first and last day
      // are the same still spans that whole day.
      return (
        days && {
          startDate: isoTime(startOfDay(world, days.firstDay)),
          endDate: isoTime(startOfDay(world, addDays(days.lastDay, 1))),
        }
      );
    },
  },
  Mutation: {
    saveHealthData(_, { input }, { world, member }) {
      // The condition itself does the saving; refused steps become an input error.
      if (!saveSteps(world, member, input.steps).ok) throw badInput('These steps cannot be right.');
      return { userId: member.id };
    },
  },
};
