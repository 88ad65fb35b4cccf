interface ShareContent {
  title?: string;
  message?: string;
  url?: string;
}

interface ShareResult {
  action: 'shared' | 'dismissed';
  /** No sheet opened, so nothing has told the member yet that the text is on the clipboard. */
  wasCopied?: true;
}

/** Opens the system's share sheet. */
export type Share = (content: ShareContent) => Promise<ShareResult>;
