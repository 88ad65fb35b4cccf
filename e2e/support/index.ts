export { expect } from '@playwright/test';
export type { App } from './app';
export { type Control, type LogEntry, type MemberName, until } from './control';
export { swipe } from './finger';
export { test } from './fixtures';
export { meanwhile } from './meanwhile';
export { deviceRequests, playDevice, takeScreenshot } from './played-device';
export { readCalendarFile, scanCode } from './read-back';
export { fillIn, signInOnPage } from './sign-in-page';
