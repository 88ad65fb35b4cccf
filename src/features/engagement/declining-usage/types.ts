type Maybe<T> = T | null | undefined;

/** The server names each event; all of its fields go with it. */
type PressEvent = { action?: Maybe<string> };

export interface DecliningUsageDetails {
  partnerId?: string;
  details?: Maybe<{ header?: Maybe<{ title?: Maybe<string>; logo?: Maybe<string> }> }>;
  /** Keys of "user_engagement". */
  translations?: Maybe<Partial<Record<'heading' | 'title' | 'primaryButtons', Maybe<string>>>>;
  events?: Maybe<{
    pageView?: Maybe<{ pv?: Maybe<string> }>;
    clickLogo?: Maybe<PressEvent>;
    clickDetails?: Maybe<PressEvent>;
    close?: Maybe<PressEvent>;
  }>;
}
