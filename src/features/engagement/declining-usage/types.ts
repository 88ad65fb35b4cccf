type Maybe<T> = T | null | undefined;

/** An event that the server defines. It is sent with all of its fields. */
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
