import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNivra } from '@/design-system/kit';
import { BottomSheet, type BottomSheetHandle, BottomSheetHost } from '@/platform/bottom-sheet';

export interface GlobalBottomSheetHandle {
  expand(): void;
  close(): void;
}

export interface GlobalBottomSheetProps {
  ref?: Ref<GlobalBottomSheetHandle>;
  content?: ReactNode;
  /** Without it nothing but `close` takes the sheet away, and it shows no drag indicator. */
  isDismissible?: boolean;
  backdropColor?: string;
  testID?: string;
  onDismiss?: () => void;
}

/** A sheet above all screens, for code that stands on none of them. It brings its own host. */
export function GlobalBottomSheet({
  ref,
  content,
  isDismissible = true,
  backdropColor,
  testID = 'GlobalBottomSheet',
  onDismiss,
}: GlobalBottomSheetProps) {
  const { colors, radii } = useNivra();
  const sheet = useRef<BottomSheetHandle>(null);

  useImperativeHandle(
    ref,
    () => ({
      expand: () => sheet.current?.present(),
      close: () => sheet.current?.dismiss(),
    }),
    [],
  );

  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      <BottomSheetHost>
        <BottomSheet
          ref={sheet}
          marginTop={0}
          background={{
            backgroundColor: colors.white,
            borderTopLeftRadius: radii.regular,
            borderTopRightRadius: radii.regular,
          }}
          backdropColor={backdropColor ?? colors.stamina}
          indicatorColor={isDismissible ? colors.light : undefined}
          isDismissible={isDismissible}
          testID={testID}
          onDismiss={onDismiss}
        >
          {content}
        </BottomSheet>
      </BottomSheetHost>
    </View>
  );
}
