import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetModal,
  BottomSheetModalProvider,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { onBackPress } from '../back-button';
import { BACKDROP_OPACITY } from '../sliding-panel';
import type { BottomSheets } from './types';

export type * from './types';

const Handle = (props: BottomSheetHandleProps) => (
  <View accessibilityElementsHidden importantForAccessibility="no-hide-descendants">
    <BottomSheetHandle {...props} />
  </View>
);

export const BottomSheetHost: BottomSheets['BottomSheetHost'] = BottomSheetModalProvider;

export const BottomSheet: BottomSheets['BottomSheet'] = ({
  ref,
  marginTop,
  background,
  backdropColor,
  indicatorColor,
  isDismissible = true,
  testID,
  onDismiss,
  children,
}) => {
  const sheet = useRef<BottomSheetModal>(null);
  const [isOpen, setIsOpen] = useState(false);

  useImperativeHandle(ref, () => ({
    present: () => sheet.current?.present(),
    dismiss: () => sheet.current?.dismiss(),
  }));

  useEffect(() => {
    if (!isOpen) return;
    return onBackPress(() => {
      if (isDismissible) sheet.current?.dismiss();
      return true;
    });
  }, [isOpen, isDismissible]);

  const renderBackdrop = ({ style, ...props }: BottomSheetBackdropProps) => (
    <BottomSheetBackdrop
      {...props}
      accessible={false}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      opacity={BACKDROP_OPACITY}
      pressBehavior={isDismissible ? 'close' : 'none'}
      style={[style, { backgroundColor: backdropColor }]}
    />
  );

  return (
    <BottomSheetModal
      ref={sheet}
      accessible={false}
      enableDynamicSizing
      enablePanDownToClose={isDismissible}
      enableHandlePanningGesture={isDismissible}
      enableContentPanningGesture={isDismissible}
      backdropComponent={renderBackdrop}
      handleComponent={indicatorColor ? Handle : null}
      handleIndicatorStyle={{ backgroundColor: indicatorColor }}
      backgroundStyle={background}
      style={{ marginTop }}
      onChange={(index) => setIsOpen(index >= 0)}
      onDismiss={onDismiss}
    >
      <BottomSheetScrollView bounces={false} showsVerticalScrollIndicator={false} testID={testID}>
        {children}
      </BottomSheetScrollView>
    </BottomSheetModal>
  );
};
