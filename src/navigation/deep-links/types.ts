export interface LinkContext {
  /** The registered prefix of the address. */
  scheme: string;
  /** The rest of the address, beginning with the last character of that prefix. */
  path: string;
  match: RegExpExecArray;
}

/** What one kind of link does. */
export interface PathHandler {
  path: RegExp;
  callback: (link: LinkContext) => unknown;
}
