export interface ShareContent {
  title?: string;
  message?: string;
  url?: string;
}

/** Opens the system's share sheet. */
export type Share = (content: ShareContent) => Promise<{ action: 'shared' | 'dismissed' }>;
