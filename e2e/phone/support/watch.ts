import { format } from 'node:util';
import { screen } from '@testing-library/react-native';
import { scan } from './scan';

/** Some routes are a stack around the screen of their own name, and some are given handlers. */
const INTENDED =
  /^(Found screens with the same name nested inside one another|Non-serializable values were found)/;

/** A sheet asks for its native view, and here there is none. */
const UNPLAYED = /^Couldn't find the scrollable node handle id/;

const complaints = new Set<string>();

/** Notes what a phone would refuse of all that is mounted now. */
export function scanScreen() {
  for (const refusal of scan(screen.toJSON())) complaints.add(refusal);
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
      if (!INTENDED.test(text) && !UNPLAYED.test(text)) complaints.add(text.slice(0, 1500));
    };
  }
}
