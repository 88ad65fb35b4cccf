/*
 * Checks which stored position a fingerprint carries as positions follow one another.
 */
import { composeAttendanceFingerprint } from './fingerprint';

test('a fingerprint reports the last genuine position before its own', async () => {
  // The order matters: the first position is stored after its own print, and the mocked one never
  // replaces it.
  const steps = [
    [{ latitude: 10.5, longitude: 20.25, mocked: false }, ['null', 'null', 'false']],
    [{ latitude: 1, longitude: 2, mocked: true }, ['10.5', '20.25', 'true']],
    [undefined, ['10.5', '20.25', 'undefined']],
  ] as const;
  for (const [position, expected] of steps) {
    const print = await composeAttendanceFingerprint(position);
    expect([print.last_valid_latitude, print.last_valid_longitute, print.mocked_location]).toEqual(
      expected,
    );
  }
});
