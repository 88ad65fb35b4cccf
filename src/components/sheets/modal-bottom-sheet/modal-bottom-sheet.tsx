import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCover } from '@/components/prompts';
import { type BoxProps, resolveColor, type TextProps, useNivra } from '@/design-system/kit';
import type { ThemedProps } from '@/design-system/theme';
import { AboveKeyboard } from '@/platform/above-keyboard';
import { GestureRoot } from '@/platform/gestures';
import { Modal, type ModalProps, useIsScreenInFront } from '@/platform/modal';
import { SlidingPanel } from '@/platform/sliding-panel';
import { Header } from './header';
import { Indicator, type IndicatorProps } from './indicator';
import { getHeight, type SheetSize } from './sizes';
import { usePanelPhase } from './use-panel-phase';

export interface ModalBottomSheetProps extends Omit<ModalProps, 'visible'> {
  isVisible?: boolean;
  /** The member asks to close; turn `isVisible` off in it. */
  onClose?: () => void;
  size?: SheetSize;
  headerTitle?: string;
  onPressLeftIcon?: () => void;
  onPressRightIcon?: () => void;
  headerTitleStyle?: TextProps;
  headerTitleContainerStyle?: BoxProps;
  indicatorContainerStyle?: BoxProps;
  indicatorContainerProps?: IndicatorProps['touchableProps'];
  lineIndicatorStyle?: IndicatorProps['lineStyle'];
  /** A colour's name or value, or an accessor of the theme. */
  modalContainerBgColor?: string | ((props: ThemedProps) => string);
  /** Names the grab line, which is the sheet's close button for a screen reader. */
  accessibilityLabel?: string;
  enableAccessibilityIndicator?: boolean;
  enabledKeyboardAvoidingView?: boolean;
  withoutSafeAreaView?: boolean;
  children?: ReactNode;
}

export function ModalBottomSheet({
  isVisible = false,
  onClose,
  size = 'regular',
  headerTitle = '',
  onPressLeftIcon,
  onPressRightIcon,
  headerTitleStyle,
  headerTitleContainerStyle,
  indicatorContainerStyle,
  indicatorContainerProps,
  lineIndicatorStyle,
  modalContainerBgColor,
  accessibilityLabel = '',
  enableAccessibilityIndicator = true,
  enabledKeyboardAvoidingView = false,
  withoutSafeAreaView = false,
  children,
  ...others
}: ModalBottomSheetProps) {
  const theme = useNivra();
  const { isUp, isWindowShown, settle } = usePanelPhase(isVisible, useIsScreenInFront());
  useCover(isWindowShown);
  const hasHeader = Boolean(headerTitle || onPressLeftIcon || onPressRightIcon);
  const background =
    typeof modalContainerBgColor === 'function'
      ? modalContainerBgColor({ theme: { nivra: theme } })
      : modalContainerBgColor;

  const grip = (
    <>
      <Indicator
        label={accessibilityLabel}
        isAccessible={enableAccessibilityIndicator}
        onPress={onClose}
        containerStyle={indicatorContainerStyle}
        touchableProps={indicatorContainerProps}
        lineStyle={lineIndicatorStyle}
      />
      {hasHeader && (
        <Header
          title={headerTitle}
          onPressLeftIcon={onPressLeftIcon}
          onPressRightIcon={onPressRightIcon}
          titleStyle={headerTitleStyle}
          titleContainerStyle={headerTitleContainerStyle}
        />
      )}
    </>
  );

  const window = (
    <Modal
      transparent
      statusBarTranslucent
      animationType="none"
      visible={isWindowShown}
      accessible={false}
      aria-label={headerTitle || accessibilityLabel || undefined}
      onRequestClose={() => isVisible && onClose?.()}
      {...others}
    >
      <AboveKeyboard enabled={enabledKeyboardAvoidingView} style={styles.fill}>
        <GestureRoot>
          <SlidingPanel
            isOpen={isUp}
            height={getHeight(size)}
            backdropColor={theme.colors.stamina}
            style={{
              backgroundColor: resolveColor(theme, background || 'white'),
              borderTopLeftRadius: theme.spacing.small,
              borderTopRightRadius: theme.spacing.small,
            }}
            grip={grip}
            onLeave={onClose}
            onDraggedOut={onClose}
            onClosed={settle}
          >
            <View style={styles.fill}>{children}</View>
          </SlidingPanel>
        </GestureRoot>
      </AboveKeyboard>
    </Modal>
  );

  return withoutSafeAreaView ? (
    window
  ) : (
    <View testID="ModalBottomSheet_SafeAreaView" style={styles.frame}>
      {window}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, frame: { display: 'contents' } });
