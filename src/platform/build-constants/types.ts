/** Settings with which the app was built. One that the build leaves unset is absent. */
export type BuildConstants = Readonly<Partial<Record<string, string>>>;
