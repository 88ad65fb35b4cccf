/*
 * Shows two windows one after the other through the manager and the real host. The host merges
 * options, so the first window's `onRequestClose` would serve the second too if the manager didn't
 * blank it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { GlobalOverlayManager, GlobalOverlayUI } from '.';

test('a window is not closed by the back key because the one before it was', () => {
  const close = jest.fn(() => GlobalOverlayManager.close());
  render(<GlobalOverlayUI ref={GlobalOverlayManager.ref} />);
  act(() => {
    GlobalOverlayManager.showModal({ content: <Text>News</Text>, onRequestClose: close });
  });
  // The event climbs from the text to the window that handles it.
  fireEvent(screen.getByText('News'), 'requestClose');
  expect(close).toHaveBeenCalledTimes(1);

  act(() => {
    GlobalOverlayManager.showModal({ content: <Text>Signing out</Text> });
  });
  fireEvent(screen.getByText('Signing out'), 'requestClose');
  // Still the one call from the first window.
  expect(close).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Signing out')).toBeOnTheScreen();
});
