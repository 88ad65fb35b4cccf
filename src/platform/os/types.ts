/** The text of the app knows two systems; in the browser a setting says which of the two it stands in for. */
export type OperatingSystem = 'android' | 'ios';
