import { format } from 'node:util';
import { screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { outerModals, scan, strayWindows } from './scan';

/**
 * Warnings that are expected: some routes contain a stack with the same name, and some get
 * functions as parameters.
 */
const INTENDED =
  /^(Found screens with the same name nested inside one another|Non-serializable values were found)/;

/** Expected without a native view. */
const UNPLAYED = /^Couldn't find the scrollable node handle id/;

/** Expected, because the cache stores no refusals on purpose. */
const UNSTORED =
  /go\.apollo\.dev.*%22message%22%3A93%2C.*__typename%5C%22%3A%20%5C%22\w+(Fail|Error)%5C/;

const complaints = new Set<string>();

/** Notes the faults of everything that is mounted now. */
export function scanScreen() {
  const tree = screen.toJSON();
  for (const refusal of scan(tree)) complaints.add(refusal);
  if (Platform.OS !== 'ios') return;
  for (const stray of strayWindows(tree)) complaints.add(stray);
  const modals = outerModals(tree).map(({ props }) => props['aria-label'] ?? props.testID ?? '?');
  if (modals.length > 1) complaints.add(`Modals are open side by side: ${modals.join(', ')}`);
}

/**
 * Returns the faults since the last call, and clears them. A test fails if there are any at its
 * end.
 */
export function takeComplaints(): string[] {
  const taken = [...complaints];
  complaints.clear();
  return taken;
}

/** Notes errors and warnings that React and React Native only write to the console. */
export function watchConsole() {
  for (const level of ['error', 'warn'] as const) {
    console[level] = (...said) => {
      const text = format(...said);
      if ([INTENDED, UNPLAYED, UNSTORED].some((known) => known.test(text))) return;
      complaints.add(text.slice(0, 1500));
    };
  }
}
