/*
 * Draws the feedback screen with made-up route parameters and checks its controls, the back key,
 * its tracking and its farewell call. The back button module is replaced by a set of listeners,
 * which `isBackTaken` runs as a real press would.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { loadNamespaces } from '@/shell/i18n';
import { service } from '@/shell/reporting';
import FeedbackScreen from './feedback-screen';

/**
 * Jest lifts `jest.mock` above the declarations and lets its factory use outer variables only if
 * their names begin with `mock`. The set is read when a listener is added, by which time it
 * exists.
 */
const mockBackKey = new Set<() => boolean>();

jest.mock('@/platform/back-button', () => ({
  onBackPress: (listener: () => boolean) => {
    mockBackKey.add(listener);
    return () => mockBackKey.delete(listener);
  },
}));

/**
 * Asks the newest listener first and stops at the first that returns `true`. This really runs the
 * handlers, so it counts as a press.
 */
const isBackTaken = () => [...mockBackKey].reverse().some((press) => press());

beforeAll(() => loadNamespaces('attendance'));

type Route = ComponentProps<typeof FeedbackScreen>['route'];

async function show(given: Partial<Route['params']> = {}) {
  const params: Route['params'] = {
    type: 'attention',
    title: 'Not today',
    description: 'The gym is closed.',
    buttonLabel: 'Find another',
    onButtonPress: jest.fn(),
    ...given,
  };
  const element = <FeedbackScreen route={{ key: 'feedback', name: 'Feedback', params }} />;
  const shown = render(element);
  // Lets promises started while mounting settle inside `act`, before anything is checked.
  await act(async () => {});
  return { ...shown, params, showAgain: () => shown.rerender(element) };
}

it('says what happened and runs the handler of each control', async () => {
  const handlers = { onClose: jest.fn(), onButtonTextPress: jest.fn() };
  const { params } = await show({ ...handlers, buttonTextLabel: 'Go back' });
  expect(screen.getByText('The gym is closed.')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Find another'));
  fireEvent.press(screen.getByText('Go back'));
  fireEvent.press(screen.getByLabelText('Close window'));
  expect(isBackTaken()).toBe(true);
  expect(params.onButtonPress).toHaveBeenCalledTimes(1);
  expect(handlers.onButtonTextPress).toHaveBeenCalledTimes(1);
  // One call comes from the close button, the other from the back key pressed by `isBackTaken`.
  expect(handlers.onClose).toHaveBeenCalledTimes(2);
});

it('leaves the back key alone and shows one button when that is all it was given', async () => {
  await show({ buttonTextLabel: '', description: '' });
  expect(screen.getAllByRole('button')).toHaveLength(1);
  expect(isBackTaken()).toBe(false);
});

it('tracks its view once and tells when it is gone', async () => {
  const send = jest.spyOn(service, 'send').mockReturnValue(true);
  const onUnmount = jest.fn();
  const { showAgain, unmount } = await show({ trackEvent: { name: 'PVNoInternet' }, onUnmount });
  showAgain();
  expect(send.mock.calls.map(([name]) => name)).toEqual(['PVNoInternet']);
  expect(onUnmount).not.toHaveBeenCalled();
  unmount();
  expect(onUnmount).toHaveBeenCalledTimes(1);
});
