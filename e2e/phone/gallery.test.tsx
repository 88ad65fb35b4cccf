/*
 * Renders components without a whole screen around them: each gallery section, then a deliberately
 * wrong tree, a sheet without its host and a view that makes room for the keyboard. The second
 * test proves the scan for complaints itself, on which the worth of the others' silence depends.
 */
import { act, fireEvent, renderAsync, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { DeviceEventEmitter, Modal, Platform, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Providers } from '@/app/providers';
import { AboveKeyboard } from '@/platform/above-keyboard';
import { BottomSheet } from '@/platform/bottom-sheet';
import { sections } from '../gallery/sections';
import { phone, takeComplaints } from './support';

test.each(Object.entries(sections))('a phone takes the section %s', async (name, Section) => {
  // Removes what the previous section left; before the first render there is nothing to remove.
  if (!screen.isDetached) await screen.unmountAsync();
  await renderAsync(
    <Providers>
      <Suspense>
        <View testID={name}>
          <Section />
        </View>
      </Suspense>
    </Providers>,
  );
  // The view lies inside Suspense, so it appears only when the section has loaded. It must then
  // have drawn something.
  expect((await phone.see(name)).children).not.toEqual([]);
});

test('the scan finds what a phone refuses', async () => {
  // The type object lets values through that the style types would refuse. As an object is truthy,
  // `style && 0` leaves a bare 0 in the view.
  const style: object = { bottom: 'zero', fontSize: '14px', color: 'ink', whiteSpace: 'nowrap' };
  await renderAsync(
    <View testID="wrong">
      <Text style={style}>Fine</Text>
      {style && 0}
      <Modal aria-label="one">
        <Modal aria-label="in it" />
      </Modal>
      <Modal aria-label="two" />
    </View>,
  );
  await phone.see('wrong');
  // A modal inside another draws no complaint; only the two side by side do, and only on iOS.
  expect(takeComplaints()).toEqual([
    'View at "wrong" holds "0" outside a Text',
    'Text at "wrong" has the style bottom: zero',
    'Text at "wrong" has the style fontSize: 14px',
    'Text at "wrong" has the style color: ink',
    'Text at "wrong" has the style whiteSpace: nowrap',
    ...(Platform.OS === 'ios' ? ['Modals are open side by side: one, two'] : []),
  ]);
  // Takes the faulty tree off the screen before the next test.
  await screen.rerenderAsync(<View />);
});

test('a sheet without its host throws here as it does on a phone', async () => {
  const look = {
    marginTop: 0,
    background: {},
    backdropColor: 'black',
    indicatorColor: 'black',
  };
  // toMatch accepts only strings, so what is thrown here is a plain string and not an Error.
  await expect(renderAsync(<BottomSheet {...look}>{null}</BottomSheet>)).rejects.toMatch(
    /BottomSheetModalInternalContext/,
  );
  await renderAsync(<View />);
});

test('a button above the keyboard moves back down when the keyboard closes', async () => {
  const frame = { x: 0, y: 0, width: 390, height: 844 };
  const insets = { top: 0, right: 0, bottom: 0, left: 0 };
  await renderAsync(
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <AboveKeyboard testID="room" />
    </SafeAreaProvider>,
  );
  // On Android it may stand lower than its parent tells: here in a sheet that still slides in.
  const layout = Platform.select({ ios: frame, default: { ...frame, height: 644 } });
  // Places the parent's top at 600 with a height of 644, so its bottom would be at 1244, below the
  // window's 844.
  const tellPlace = (tell: (...place: number[]) => void) => tell(0, 600, 390, 644);
  screen.getByTestId('room').parent?.instance.measureInWindow.mockImplementation(tellPlace);
  const room = () => StyleSheet.flatten(screen.getByTestId('room').props.style).paddingBottom;
  const move = (to: 'Show' | 'Hide', screenY: number) =>
    act(async () => {
      // iOS announces the movement beforehand, Android reports it afterwards, so the event's name
      // differs.
      const name = Platform.select({ ios: `keyboardWill${to}`, default: `keyboardDid${to}` });
      DeviceEventEmitter.emit(name, { duration: 0, endCoordinates: { screenY } });
    });
  // Nothing is laid out in a test, so the size has to be told by hand before the keyboard comes.
  await act(async () =>
    fireEvent(screen.getByTestId('room'), 'layout', { nativeEvent: { layout }, persist() {} }),
  );

  await move('Show', 544);
  // The window ends at 844 and the keyboard begins at 544, which leaves 300 to clear. Trusting the
  // measured place would give 1244 - 544 = 700.
  expect(room()).toBe(300);
  // Android reports the height between the system's bars.
  await move('Hide', 772);
  // Reckoned like an open keyboard, 844 - 772 would leave a gap of 72, so hiding has to reset the
  // room to 0.
  expect(room()).toBe(0);
});
