/*
 * Turns a record's attendance and restriction group into pairs of translated text and icon, and
 * draws such pairs as one caption of at most two lines. The pairs are built apart from the
 * drawing, so a card can see that the list is empty and leave the caption out. The spoken label
 * joins the texts with commas, without icons or gaps.
 */
import { type ElementType, Fragment } from 'react';
import { icons } from '@/design-system/assets';
import { Box, Text } from '@/design-system/kit';
import type { Namespace, Translate } from '@/shell/i18n';
import { TinyTextIcon } from './tiny-text-icon';
import type { ResultRecord } from './types';

export interface Attendance {
  description: string;
  icon: ElementType;
}

const getAttendancesConfig = (): [group: string, key: string, Namespace, ElementType][] => [
  ['standard', 'attendance.standard_access', 'class_schedule', icons.DumbbellFilled],
  ['private', 'attendance.private_sessions', 'class_schedule', icons.UserFilled],
  ['premium', 'filters.classes.exclusive', 'explore_ux', icons.StarFilled],
];

export function includeRestrictionGroupsToAttendances(
  t: Translate,
  { attendance, virtual, restrictionGroup }: ResultRecord,
): Attendance[] {
  // The group is compared in lower case, so "Premium" finds the star and
  // `filters.classes.exclusive`; a missing or unknown group gives an empty list.
  const groups = getAttendancesConfig()
    .filter(([group]) => group === restrictionGroup?.toLowerCase())
    .map(([, key, ns, icon]) => ({ description: t(key, { ns }), icon }));
  // The attendance itself stands before the group; without one only the group remains.
  if (!attendance) return groups;
  const icon = virtual ? icons.PlayFilled : icons.BuildingFilled;
  return [{ description: t(attendance, { ns: 'explore_ux' }), icon }, ...groups];
}

/**
 * Margins have no effect inside a text, so the gaps are a space and a wide space. The first one
 * keeps the icon in the line of its word.
 */
const withGaps = (text: string) => `\u00a0${text}\u2003`;

export function Attendances({ attendances }: { attendances: readonly Attendance[] }) {
  return (
    <Box
      accessible
      accessibilityLabel={attendances.map(({ description }) => description).join(', ')}
    >
      <Text.Caption color="deep" numberOfLines={2}>
        {attendances.map(({ description, icon }) => (
          <Fragment key={description}>
            <TinyTextIcon as={icon} fill="deep" />
            {withGaps(description)}
          </Fragment>
        ))}
      </Text.Caption>
    </Box>
  );
}
