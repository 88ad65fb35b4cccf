/*
 * Measures inside the browser how long React takes to show a thousand of the kit's boxes and
 * texts, compared with the framework's own. The effect switches the kind in state, which makes the
 * component render a thousand rows of it, and switches it off again before the next. The result is
 * put on the window, where a driver outside the page can wait for it.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { flushSync } from 'react-dom';
import { Text as BareText, StyleSheet, View } from 'react-native';
import { Box, Text } from '@/design-system/kit';

const ROWS = Array.from({ length: 1000 }, (_, index) => index);
const ROUNDS = 15;

const bare = StyleSheet.create({
  view: { paddingHorizontal: 20, paddingVertical: 4, backgroundColor: '#FFFFFF' },
  text: { fontFamily: 'Inter', fontSize: 14, lineHeight: 20, color: '#4E4870' },
});

type Kind = 'View' | 'Box' | 'BareText' | 'Text';

const kinds: Record<Kind, (row: number) => ReactNode> = {
  View: (row) => <View key={row} style={bare.view} />,
  Box: (row) => <Box key={row} ph="medium" pv="xxxsmall" bg="white" />,
  BareText: (row) => (
    <BareText key={row} style={bare.text}>
      {row}
    </BareText>
  ),
  Text: (row) => (
    <Text.Body2 key={row} color="text.secondary">
      {row}
    </Text.Body2>
  ),
};

function median(times: number[]): number {
  // With 15 rounds this is the eighth value in order. An empty list gives 0.
  return times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0;
}

export interface Cost {
  /** The median time to show a thousand of each, in milliseconds. */
  ms: Record<Kind, number>;
  /** How many times as long the kit's component takes as the framework's own. */
  box: number;
  text: number;
}

declare global {
  interface Window {
    /** Set when the page has measured itself. */
    __COST__?: Cost;
  }
}

/** Shown for `?cost`. Measures, and writes the result to `window.__COST__`. */
export function CostMeter() {
  const [kind, setKind] = useState<Kind>();

  useEffect(() => {
    const measure = () => {
      const taken: Record<Kind, number[]> = { View: [], Box: [], BareText: [], Text: [] };
      const time = (name: Kind) => {
        const start = performance.now();
        // flushSync makes React render and commit before it returns, so the difference covers that
        // work. Painting isn't included.
        flushSync(() => setKind(name));
        taken[name].push(performance.now() - start);
        // Clears the rows outside the measured time, so that the next kind is built from nothing.
        flushSync(() => setKind(undefined));
      };
      // The kinds take turns, so that warming up or a slow moment doesn't fall on one of them
      // alone.
      for (let round = 0; round < ROUNDS; round += 1) {
        time('View');
        time('Box');
        time('BareText');
        time('Text');
      }
      const ms = {
        View: median(taken.View),
        Box: median(taken.Box),
        BareText: median(taken.BareText),
        Text: median(taken.Text),
      };
      // Set once, after the last round, so whoever waits for it gets complete figures.
      window.__COST__ = { ms, box: ms.Box / ms.View, text: ms.Text / ms.BareText };
    };
    // React can't flush synchronously while it is still running effects, so the work moves to a
    // task of its own.
    setTimeout(measure);
  }, []);

  return <View>{kind && ROWS.map(kinds[kind])}</View>;
}
