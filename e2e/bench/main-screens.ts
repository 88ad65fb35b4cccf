import type { Locator, Page } from '@playwright/test';

/** An element that shows that the screen is ready, with this text inside. */
export interface Content {
  selector: string;
  text: string;
}

export interface Stop {
  control: (page: Page) => Locator;
  content: Content;
}

const shown = (locator: Locator) => locator.filter({ visible: true }).first();

/**
 * For each screen the element that is pressed to open it, and one that only the service's answer
 * can draw.
 */
export const stops = {
  Explore: {
    control: (page) => page.getByTestId('TabItem1'),
    content: { selector: '[data-testid="widgets-list"]', text: 'Ironworks Gym' },
  },
  'partner page': {
    control: (page) => shown(page.getByTestId('widgets-list').getByText('Ironworks Gym')),
    content: { selector: '[data-testid="PartnerPage_ScrollView"]', text: 'Foundry Lane' },
  },
  schedule: {
    control: (page) => shown(page.getByText('View schedule')),
    content: {
      selector: '[data-testid="class-schedule-list"] [data-testid^="result-item-"]',
      text: 'left',
    },
  },
  slot: {
    control: (page) => shown(page.getByTestId('class-schedule-list').getByText(/spots? left/)),
    content: { selector: '[data-testid="class-slot-details"]', text: 'Book class' },
  },
  profile: {
    control: (page) => page.getByTestId('TabItem2'),
    content: { selector: '[data-testid="profile-sections"]', text: 'Check-ins' },
  },
} satisfies Record<string, Stop>;

/**
 * The script loader wraps inner functions in a call of this helper, also in code that runs in the
 * page.
 */
export const allowInnerFunctions = (page: Page) =>
  page.addInitScript('globalThis.__name = (named) => named');
