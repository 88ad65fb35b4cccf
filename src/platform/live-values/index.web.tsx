import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { inline } from 'react-native-web/dist/exports/StyleSheet/compiler';
import { preprocess } from 'react-native-web/dist/exports/StyleSheet/preprocess';
import setValueForStyles from 'react-native-web/dist/modules/setValueForStyles';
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

/** Negative, so that the ids don't collide with those of Reanimated's own listeners. */
let lastId = 0;

function listen<Value>(value: LiveValue<Value> | undefined, listener: () => void) {
  lastId -= 1;
  const id = lastId;
  value?.addListener(id, listener);
  return () => value?.removeListener(id);
}

export const useLiveValue: LiveValues['useLiveValue'] = (initial) =>
  useState(() => createLiveValue(initial))[0];

const toCss = (style: object) => inline(preprocess(style));

/** Sets the style directly on the element, so that scrolling renders no component. */
export const LiveView: LiveValues['LiveView'] = ({ follows, styleAt, ...others }) => {
  const view = useRef<View>(null);

  useLayoutEffect(() => {
    const node: unknown = view.current;
    if (!(node instanceof HTMLElement)) return;
    let painted: object = {};
    const paint = () => {
      const style = styleAt(follows?.get());
      if (JSON.stringify(style) === JSON.stringify(painted)) return;
      painted = style;
      setValueForStyles(node, toCss(style));
    };
    // Gives the element a layer of its own, so that the browser doesn't paint the page again when
    // it moves or fades.
    if (follows) node.style.willChange = 'opacity';
    paint();
    const stop = listen(follows, paint);
    return () => {
      stop();
      const cleared = Object.keys(toCss(painted)).map((name) => [name, null]);
      setValueForStyles(node, Object.fromEntries(cleared));
    };
  });

  return <View {...others} ref={view} />;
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
