import { findPartner } from '../../../backend/world/catalogue/partners';
import { type App, expect, type MemberName } from '../../support';

/** A Wednesday morning, when all named partners are open and there are no peak hours. */
export const MORNING = '2031-03-12T10:00:00+01:00';
const DESK_MINUTES = 5;

export function partnerAt(slug: string) {
  const partner = findPartner(slug);
  const product = partner?.products.find(({ access }) => access === 'walk-in');
  if (!partner || !product) throw new Error(`Nobody walks in at "${slug}"`);
  return { id: partner.id, name: partner.name, product: { id: product.id, name: product.name } };
}

/** Opens a screen as a notification would. */
export function openScreen(app: App, screen: string, params: object = {}) {
  return app.tapPush({ screen, params: JSON.stringify(params) });
}

interface Arrival {
  as?: MemberName;
  time?: string;
  deskMinutes?: number;
}

/** Signs in and opens the check-in tab. The desk answers only when the journey moves the clock. */
export async function arrive(
  app: App,
  { as = 'sub', time = MORNING, deskMinutes = DESK_MINUTES }: Arrival = {},
) {
  await app.setTime(time);
  await app.backend.member(as, { streamSeconds: { checkin: deskMinutes * 60 } });
  await app.signIn(as);
  await expect(app.see('TabItem2')).toBeVisible();
}

export async function standAtDoor(app: App, slug = 'ironworks-gym', arrival?: Arrival) {
  await arrive(app, arrival);
  const partner = partnerAt(slug);
  const logo = app.backend.origin + findPartner(slug)?.logo;
  await openScreen(app, 'CheckInSteps', {
    origin: 'booking_in_spotlight',
    partner: { ...partner, logo },
  });
  await expect(app.see('check-in-button')).toBeVisible();
}

export async function requestCheckIn(app: App) {
  await app.see('check-in-button').click();
  await expect(app.see('check-in-steps-PENDING')).toBeVisible();
}

export async function letDeskConfirm(app: App) {
  await app.passMinutes(DESK_MINUTES + 1);
  await expect(app.see('check-in-steps-CONFIRMED')).toBeVisible();
}

/** Presses until the text shows, because the button ignores presses within a second. */
export async function pressAgainUntil(app: App, text: string) {
  await expect(async () => {
    await app
      .see('check-in-button')
      .click({ timeout: 5000 })
      .catch(() => undefined);
    await expect(app.seeText(text)).toBeVisible({ timeout: 1000 });
  }).toPass();
}
