import { format } from 'node:util';
import { screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { outerModals, scan } from './scan';

/** Some routes are a stack around the screen of their own name, and some are given handlers. */
const INTENDED =
  /^(Found screens with the same name nested inside one another|Non-serializable values were found)/;

/** A sheet asks for its native view, and here there is none. */
const UNPLAYED = /^Couldn't find the scrollable node handle id/;

/** The cache stores no refusal, on purpose, and in development the client remarks on that. */
const UNSTORED =
  /go\.apollo\.dev.*%22message%22%3A93%2C.*__typename%5C%22%3A%20%5C%22\w+(Fail|Error)%5C/;

const complaints = new Set<string>();

/** Notes what a phone would refuse of all that is mounted now. */
export function scanScreen() {
  const tree = screen.toJSON();
  for (const refusal of scan(tree)) complaints.add(refusal);
  if (Platform.OS !== 'ios') return;
  const modals = outerModals(tree).map(({ props }) => props['aria-label'] ?? props.testID ?? '?');
  if (modals.length > 1) complaints.add(`Modals are open side by side: ${modals.join(', ')}`);
}

/** Takes what has gone wrong unseen so far. Whatever a test leaves here fails it. */
export function takeComplaints(): string[] {
  const taken = [...complaints];
  complaints.clear();
  return taken;
}

/** React and React Native tell of caught errors and of misuse on the console only. */
export function watchConsole() {
  for (const level of ['error', 'warn'] as const) {
    console[level] = (...said) => {
      const text = format(...said);
      if ([INTENDED, UNPLAYED, UNSTORED].some((known) => known.test(text))) return;
      complaints.add(text.slice(0, 1500));
    };
  }
}
