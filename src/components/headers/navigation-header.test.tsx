/*
 * Renders the whole header and checks what stands on its left, that the back key reaches
 * `onPress`, and when the actions give way to the overflow button. `show` replaces the
 * registration of back listeners so that a test can press the key, and `createOffset` makes a live
 * value by hand that plays the scrolling page.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { icons } from '@/design-system/assets';
import type { LiveValue } from '@/platform/live-values';
import { loadNamespaces } from '@/shell/i18n';
import { NavigationHeader, type NavigationHeaderProps } from './navigation-header';

// The browser's reactions run in any renderer; the phone's need the interface thread.
jest.mock('@/platform/live-values', () => ({
  ...jest.requireActual('../../platform/live-values/index.web'),
  LiveView: jest.requireActual('react-native').View,
}));
jest.mock('@/components/sheets', () => ({ DynamicBottomSheetModal: () => null }));

// The last test compares translated text, so the texts must be there before the first render.
beforeAll(() => loadNamespaces('code_cross'));

function show(props: NavigationHeaderProps) {
  // `remove` does nothing here, so outdated listeners stay in the list and the latest one counts.
  // With no listener at all `pressBackKey` gives undefined, which fails the check for true.
  const listeners: (() => boolean | null | undefined)[] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_name, listener) => {
    listeners.push(listener);
    return { remove: () => {} };
  });
  // The spy has to be in place by now, because rendering makes the header register its listener.
  render(<NavigationHeader {...props} />);
  return { pressBackKey: () => listeners.at(-1)?.() };
}

function createOffset(): LiveValue<number> {
  const listeners = new Set<(value: number) => void>();
  const offset: LiveValue<number> = {
    value: 0,
    get: () => offset.value,
    // The value is stored before the listeners are told, so one that reads `get()` already sees
    // the new offset.
    set(value) {
      offset.value = value;
      for (const listener of listeners) listener(value);
    },
    addListener: (_id, listener) => listeners.add(listener),
    removeListener: () => {},
  };
  return offset;
}

const close = { id: 'close', icon: icons.Close, onPress: () => {} };

// The cases fix the order of precedence: a visible logo wins over icons, a hidden one does not,
// and an empty list differs from a missing one.
test.each([
  ['the way back', {}, ['navigation-header-back']],
  ['nothing', { leftIcons: [] }, []],
  ['its own icons', { leftIcons: [close] }, ['close']],
  [
    'the logo',
    { leftIcons: [close], kestovaIcon: { visible: true } },
    ['navigation-header-component-kestova-icon'],
  ],
  ['its own icons', { leftIcons: [close], kestovaIcon: { visible: false } }, ['close']],
])('shows %s on the left, and the back key works all the same', (_name, props, ids) => {
  // `onPress` is given in each case, so the back key is handled even beside the logo.
  const onPress = jest.fn();
  const { pressBackKey } = show({ ...props, onPress });
  const all = ['navigation-header-back', 'close', 'navigation-header-component-kestova-icon'];
  expect(all.filter((id) => screen.queryAllByTestId(id).length > 0)).toEqual(ids);
  expect(pressBackKey()).toBe(true);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('hands the actions over to the overflow button while the page scrolls', () => {
  const offset = createOffset();
  const onShare = jest.fn();
  show({
    rightIcons: [
      { id: 'share', icon: icons.ShareIos, title: 'Share', onPress: onShare },
      { id: 'favorite', icon: icons.Favorite, title: 'Add to favorites', onPress: () => {} },
    ],
    rightIconsCollapsible: true,
    scrollYSharedValue: offset,
  });
  const names = () =>
    screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel);

  // No title range is given, so the actions give way over offsets 0 to 20. Offset 5 is a progress
  // of 0.25, below the limit of 0.3, and the action can still be pressed.
  act(() => offset.set(5));
  fireEvent.press(screen.getByLabelText('Share'));
  expect(onShare).toHaveBeenCalledTimes(1);

  // 6 / 20 is exactly 0.3, which already counts as collapsed. The overflow button's label joins
  // the titles of the actions.
  act(() => offset.set(6));
  expect(names()).toEqual(['Back to the previous screen', 'Share, Add to favorites']);
});
