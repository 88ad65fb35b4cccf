import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { ScrollView, View } from 'react-native';
import type { LiveValue, LiveValues } from './types';

export type * from './types';

function createLiveValue<Value>(initial: Value): LiveValue<Value> {
  const listeners = new Map<number, (value: Value) => void>();
  let current = initial;
  const set = (value: Value) => {
    current = value;
    for (const listener of listeners.values()) listener(value);
  };
  return {
    get value() {
      return current;
    },
    set value(value) {
      set(value);
    },
    get: () => current,
    set,
    addListener: (id, listener) => listeners.set(id, listener),
    removeListener: (id) => listeners.delete(id),
  };
}

/** Below nought, where the motion kit's own listeners on its shared values have no numbers. */
let lastId = 0;

function listen<Value>(value: LiveValue<Value> | undefined, listener: () => void) {
  lastId -= 1;
  const id = lastId;
  value?.addListener(id, listener);
  return () => value?.removeListener(id);
}

export const useLiveValue: LiveValues['useLiveValue'] = (initial) =>
  useState(() => createLiveValue(initial))[0];

export const LiveView: LiveValues['LiveView'] = ({ follows, styleAt, style, ...others }) => {
  const value = useSyncExternalStore(
    (listener) => listen(follows, listener),
    () => follows?.get(),
  );
  return <View {...others} style={[style, styleAt(value)]} />;
};

export const LiveScrollView: LiveValues['LiveScrollView'] = ({ offset, ...others }) => (
  <ScrollView
    scrollEventThrottle={16}
    {...others}
    onScroll={({ nativeEvent }) => offset.set(nativeEvent.contentOffset.y)}
  />
);

export const useLiveReaction: LiveValues['useLiveReaction'] = (value, read, onChange) => {
  const report = useEffectEvent(onChange);
  const readNow = useEffectEvent(read);
  useEffect(() => {
    if (!value) return;
    let before: ReturnType<typeof read> | undefined;
    const look = () => {
      const now = readNow(value.get());
      if (now === before) return;
      before = now;
      report(now);
    };
    look();
    return listen(value, look);
  }, [value]);
};
