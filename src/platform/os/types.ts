/**
 * The systems that the app's texts and code know. In a browser a setting tells which of them it
 * stands for.
 */
export type OperatingSystem = 'android' | 'ios';
