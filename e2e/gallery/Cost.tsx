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

const kinds: Record<string, (row: number) => ReactNode> = {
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
  return times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0;
}

/** Milliseconds to show a thousand of each, as the page's `data-cost`. */
export function Cost() {
  const [kind, setKind] = useState<string>();

  useEffect(() => {
    const times = Object.fromEntries(Object.keys(kinds).map((name) => [name, [] as number[]]));
    const measure = () => {
      for (let round = 0; round < ROUNDS; round += 1) {
        for (const [name, taken] of Object.entries(times)) {
          const start = performance.now();
          flushSync(() => setKind(name));
          taken.push(performance.now() - start);
          flushSync(() => setKind(undefined));
        }
      }
      const costs = Object.entries(times).map(([name, taken]) => [name, median(taken)]);
      document.body.dataset.cost = JSON.stringify(Object.fromEntries(costs));
    };
    setTimeout(measure);
  }, []);

  return <View>{kind && ROWS.map(kinds[kind] ?? (() => null))}</View>;
}
