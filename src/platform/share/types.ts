interface ShareContent {
  title?: string;
  message?: string;
  url?: string;
}

interface ShareResult {
  action: 'shared' | 'dismissed';
  /** The text was copied because there is no share sheet. The caller has to tell the member. */
  wasCopied?: true;
}

/** Opens the system's share sheet. */
export type Share = (content: ShareContent) => Promise<ShareResult>;
