import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetModal,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { onBackPress } from '../back-button';
import { arrive, comeToRest, Pressable, Question } from '../press-guard';
import { BACKDROP_OPACITY } from '../sliding-panel';
import { CountOpenSheets } from './host';
import type { BottomSheets } from './types';

export { BottomSheetHost } from './host';
export type * from './types';

const Handle = (props: BottomSheetHandleProps) => (
  <View accessibilityElementsHidden importantForAccessibility="no-hide-descendants">
    <BottomSheetHandle {...props} />
  </View>
);

export const BottomSheet: BottomSheets['BottomSheet'] = ({
  ref,
  marginTop,
  background,
  backdropColor,
  indicatorColor,
  testID,
  onDismiss,
  children,
}) => {
  const sheet = useRef<BottomSheetModal>(null);
  const navigation = use(NavigationContext);
  const countOpen = use(CountOpenSheets);
  const [isOpen, setIsOpen] = useState(false);

  const [isPresented, setPresented] = useState(false);

  useImperativeHandle(ref, () => ({
    present() {
      setPresented(true);
      arrive();
      sheet.current?.present();
    },
    dismiss() {
      // After dismissing a sheet that isn't open, the library waits for a closing animation that
      // never runs.
      if (isPresented) sheet.current?.dismiss();
      setPresented(false);
    },
  }));

  useEffect(() => {
    if (!isPresented) return;
    countOpen((open) => open + 1);
    return () => countOpen((open) => open - 1);
  }, [isPresented, countOpen]);

  useEffect(() => {
    if (!isOpen) return;
    return onBackPress(() => {
      // The key belongs to the screen in front, which may have been opened from this sheet.
      if (navigation && !navigation.isFocused()) return false;
      sheet.current?.dismiss();
      return true;
    });
  }, [isOpen, navigation]);

  const renderBackdrop = ({ style, ...props }: BottomSheetBackdropProps) => (
    <BottomSheetBackdrop
      {...props}
      accessible={false}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      opacity={BACKDROP_OPACITY}
      style={[style, { backgroundColor: backdropColor }]}
      // Its own press listens through the gesture library, which knows nothing of the guard.
      pressBehavior="none"
    >
      <Pressable
        accessible={false}
        onPress={() => sheet.current?.dismiss()}
        style={StyleSheet.absoluteFill}
      />
    </BottomSheetBackdrop>
  );

  return (
    <BottomSheetModal
      ref={sheet}
      accessible={false}
      enableDynamicSizing
      backdropComponent={renderBackdrop}
      handleComponent={Handle}
      handleIndicatorStyle={{ backgroundColor: indicatorColor }}
      backgroundStyle={background}
      style={{ marginTop }}
      // Called when the sheet begins to open or close, and `onChange` when it has come to rest: a second
      // press must not hit what lies under it.
      onAnimate={arrive}
      onChange={(index) => {
        comeToRest();
        setIsOpen(index >= 0);
      }}
      onDismiss={() => {
        setPresented(false);
        onDismiss?.();
      }}
    >
      <BottomSheetScrollView bounces={false} showsVerticalScrollIndicator={false} testID={testID}>
        <Question>{children}</Question>
      </BottomSheetScrollView>
    </BottomSheetModal>
  );
};
