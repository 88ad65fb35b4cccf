import type { GatewayContext } from '../../gateways/context';
import type { Slot } from '../../world/catalogue/types';
import { hourText, textsOf } from '../base';

export const t = textsOf('attendance');

export const todayFromTo = (context: GatewayContext, key: string, from: number, until: number) =>
  t(key, { startTime: hourText(context, from), endTime: hourText(context, until) });

export const kindOf = ({ gymClass: { virtual } }: Slot) => ({
  isVirtual: virtual,
  label: t(virtual ? 'fast_checkin.virtual_online' : 'fast_checkin.virtual_in_person'),
});
