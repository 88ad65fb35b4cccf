import { screen } from '@testing-library/react-native';
import constants from '@/session/network/constants';
import { signOut } from './app';
import { shiftDeviceClock } from './clock';
import { cutNetwork } from './network';
import { backend } from './phone';
import { scanScreen, takeComplaints, watchConsole } from './watch';

// Under Jest a sheet's worklets hold the whole framework, and Reanimated reads every entry of a plain
// object, which would load modules that no phone does.
Object.setPrototypeOf(jest.requireActual('react-native'), {});

// The first test of a file waits for the whole app to be compiled.
jest.setTimeout(240_000);
// While a screen is compiled the app stands still, and would take its answers for lost.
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
