/** The text of the app knows two systems; in the browser a setting says which of the two is played. */
export type OperatingSystem = 'android' | 'ios';
