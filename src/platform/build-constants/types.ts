/** What a build of the app is made with. A constant that a build leaves unset is absent. */
export type BuildConstants = Readonly<Partial<Record<string, string>>>;
