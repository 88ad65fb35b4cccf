import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { isCalm } from '@/platform/press-guard/guard';
import { controlOf, until } from '../../support/control';
import { realNow, shiftDeviceClock } from './clock';
import { nodeFetch } from './network';
import { scanScreen } from './watch';

export const backend = controlOf(backendOrigin, nodeFetch);

const textsOnScreen = () =>
  screen.queryAllByText(/./).map(({ children }) => children.filter((c) => typeof c === 'string'));

/**
 * Waits until `query` finds something. Each try also scans the screen, so that loading states are
 * scanned too.
 */
export async function find<T>(what: string, query: () => T | undefined | false): Promise<T> {
  try {
    return await until(what, async () => {
      scanScreen();
      return query();
    });
  } catch (error) {
    throw new Error(`${error}\nThe screen says: ${textsOnScreen().flat().join(' | ')}`);
  }
}

const see = (testId: string) => find(`"${testId}"`, () => screen.queryAllByTestId(testId).at(-1));
const seeText = (text: string | RegExp) =>
  find(`the text "${text}"`, () => screen.queryAllByText(text, { exact: false }).at(-1));

/** A finger; without a place the press would be that of a keyboard. */
const FINGER = { nativeEvent: { pageX: 1, pageY: 1 } };

/** Presses what `look` finds, once it and all around it has stood still. */
export async function pressFound(what: string, look: () => ReactTestInstance | undefined) {
  await find(`${what} to stand still`, () => look() && isCalm());
  // Awaited, because a press may load further code, which arrives only inside an awaited `act`.
  await act(async () => fireEvent.press(await find(what, look), FINGER));
}

/** The actions of a person with the phone. Each waits for what it needs. */
export const phone = {
  see,
  seeText,
  gone: (testId: string) =>
    find(`"${testId}" to go`, () => screen.queryAllByTestId(testId).length === 0),

  /** Presses the element with this test id, label or text. */
  async press(name: string | RegExp) {
    const queries = [screen.queryAllByTestId, screen.queryAllByLabelText, screen.queryAllByText];
    await pressFound(`"${name}"`, () => queries.flatMap((all) => all(name).slice(-1))[0]);
  },

  /** Sets the clocks of the device and of the back end. Both continue from there. */
  async setTime(time: number) {
    const minutes = Math.round((time - realNow()) / 60_000);
    await backend.clock(minutes);
    shiftDeviceClock(minutes * 60_000);
  },

  /** Opens a link into the running app. */
  follow: (link: string) => act(() => Linking.openURL(link)),
};
