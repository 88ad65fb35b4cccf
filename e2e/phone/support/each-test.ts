import { screen } from '@testing-library/react-native';
import constants from '@/session/network/constants';
import { signOut } from './app';
import { shiftDeviceClock } from './clock';
import { cutNetwork } from './network';
import { backend } from './phone';
import { scanScreen, takeComplaints, watchConsole } from './watch';

// A worklet of a sheet refers to the whole framework, and Reanimated reads every entry of a plain
// object, which would load modules that no phone loads. With a prototype it is no plain object.
Object.setPrototypeOf(jest.requireActual('react-native'), {});

// Compiling the whole app for the first test takes long.
jest.setTimeout(240_000);
// Compiling a screen blocks the process, and requests would time out.
constants.DEFAULT_REQUESTS_TIMEOUT = 120_000;
watchConsole();

beforeEach(async () => {
  await signOut();
  await backend.reset();
  shiftDeviceClock(0);
});

afterEach(() => {
  if (!screen.isDetached) scanScreen();
  expect(takeComplaints()).toEqual([]);
});

afterAll(async () => {
  cutNetwork();
  if (!screen.isDetached) await screen.unmountAsync();
});
