import type { ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps, ViewProps, ViewStyle } from 'react-native';

/**
 * A value that changes at every frame and is followed without drawing the screen again. The motion
 * kit's shared values are live values too.
 */
export interface LiveValue<Value> {
  value: Value;
  get(): Value;
  set(value: Value): void;
  addListener(id: number, listener: (value: Value) => void): void;
  removeListener(id: number): void;
}

export type LiveViewProps<Value> = ViewProps & {
  follows: LiveValue<Value> | undefined;
  /**
   * The part of the style that depends on the value. Phones run it on the interface thread, so it
   * has to start with 'worklet', as has every function that it calls.
   */
  styleAt: (value: Value | undefined) => ViewStyle;
};

export interface LiveValues {
  useLiveValue<Value>(initial: Value): LiveValue<Value>;
  LiveView<Value>(props: LiveViewProps<Value>): ReactNode;
  /** A scroll view that writes its vertical offset into `offset`. */
  LiveScrollView(
    props: Omit<ScrollViewProps, 'onScroll'> & { ref?: Ref<ScrollView>; offset: LiveValue<number> },
  ): ReactNode;
  /**
   * Calls back with what `read` makes of the value, each time that changes. `read` is a function
   * like `styleAt`.
   */
  useLiveReaction<Value, Result extends number | boolean>(
    value: LiveValue<Value> | undefined,
    read: (value: Value) => Result,
    onChange: (result: Result) => void,
  ): void;
}
