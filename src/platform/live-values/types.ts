import type { ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps, ViewProps, ViewStyle } from 'react-native';

/**
 * A value that may change in every frame without rendering a component. Reanimated's shared values
 * are live values too.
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
   * The part of the style that depends on the value. On phones it runs on the interface thread, so
   * it and every function that it calls must begin with 'worklet'.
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
   * Calls `onChange` when the result of `read` changes. `read` runs on the interface thread, like
   * `styleAt`.
   */
  useLiveReaction<Value, Result extends number | boolean>(
    value: LiveValue<Value> | undefined,
    read: (value: Value) => Result,
    onChange: (result: Result) => void,
  ): void;
}
