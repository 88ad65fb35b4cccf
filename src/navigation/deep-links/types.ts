export interface LinkContext {
  /** The registered prefix with which the address begins. */
  scheme: string;
  /** The address from the last character of that prefix onward. */
  path: string;
  match: RegExpExecArray;
}

/** What one kind of link does. */
export interface PathHandler {
  path: RegExp;
  callback: (link: LinkContext) => unknown;
}
