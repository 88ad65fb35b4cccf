/*
 * Looks up the description of a class and how to prepare for it, for both gateways. Both use
 * `classOf`, so they agree on which classes exist, but they differ when there is none: the newer
 * gateway returns a `ClassError` as data, and the older one throws an error.
 */
import type { Resolvers as BffResolvers } from '../../gateways/bff.generated';
import { customError } from '../../gateways/errors';
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { findClass } from '../../world/catalogue/partners';
import { textsOf } from '../base';

const t = textsOf('class_page');

/**
 * A class counts only together with its own partner. An unknown id and a class of another partner
 * both give undefined, so callers treat them alike.
 */
function classOf({ classId, partnerId }: { classId: number; partnerId: string }) {
  const gymClass = findClass(classId);
  return gymClass?.partnerId === partnerId ? gymClass : undefined;
}

export const classDetails: Resolvers = {
  Query: {
    classDetails(_, asked) {
      const gymClass = classOf(asked);
      if (!gymClass) {
        // The type name tells the two possible results apart, so each of them must carry its own.
        return {
          __typename: 'ClassError',
          type: 'NOT_FOUND',
          title: t('class_details.not_found.title'),
          subtitle: t('class_details.not_found.subtitle'),
          action: t('class_details.not_found.action'),
        };
      }
      // The heading is a key for the app to translate, while the description is the class's own
      // text and goes out as it is.
      return {
        __typename: 'ClassDetails',
        description: gymClass.description,
        howToPrepare: {
          sessionTitle: t('class_details.how_to_prepare'),
          description: gymClass.howToPrepare,
        },
      };
    },
  },
};

/** The older gateway's class details, whose texts are words in English and not keys. */
export const olderClassDetails: BffResolvers = {
  Query: {
    classDetails(_, asked) {
      const gymClass = classOf(asked);
      if (!gymClass) {
        // The button and message are finished English sentences, because this gateway's texts
        // aren't looked up as keys.
        throw customError('There is no such class.', {
          code: {
            title: 'We can’t find this class',
            message: 'It may have left the timetable. There are plenty of others nearby.',
            button: 'Find another class',
          },
        });
      }
      return {
        description: gymClass.description,
        howToPrepare: { sessionTitle: 'How to prepare', description: gymClass.howToPrepare },
      };
    },
  },
};
