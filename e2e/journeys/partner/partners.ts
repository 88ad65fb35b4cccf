/*
 * Gives the partner tests their common ground: partners taken from the backend's own catalogue,
 * links to them, an error answer, and helpers for outgoing addresses and scrolling.
 */
import type { Page } from '@playwright/test';
import { partnerOf } from '../../../backend/world/catalogue/partners';

export const ironworks = partnerOf('ironworks-gym');
export const linden = partnerOf('linden-yoga-loft');

export const linkTo = ({ id }: { id: string }) => `vantora://partner/${id}`;

const text = (key: string) => ({ __typename: 'Translation', key, params: null });

/** An error after which trying again helps. */
export const passingError = {
  __typename: 'PartnerError',
  type: 'PARTNER_UNAVAILABLE',
  title: text('feedback.generic_error.title'),
  subtitle: text('feedback.generic_error.message'),
  action: text('feedback.generic_error.try_again'),
};

/** Collects the addresses that the app opens outside itself, without opening them. */
export async function catchOpenedLinks(page: Page): Promise<string[]> {
  const opened: string[] = [];
  // Takes the place of window.open and stays in place when the page navigates. The returned array
  // fills up later, so callers must read it after the press.
  await page.exposeFunction('open', (url: string) => void opened.push(url));
  return opened;
}

export const scrollTo = (page: Page, top: number, testId = 'PartnerPage_ScrollView') =>
  page.getByTestId(testId).evaluate((view, y) => {
    view.scrollTop = y;
  }, top);
