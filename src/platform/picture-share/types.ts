import type { Share } from '../share';

interface SharedPicture {
  /** The result of `toAddress` of a `PictureArea`. */
  url: string;
  type: 'image/png';
  title?: string;
  message?: string;
}

/** Opens the system's share sheet. */
export type SharePicture = (picture: SharedPicture) => ReturnType<Share>;

/** Both functions may reject. */
export interface InstagramShare {
  isInstagramAvailable(): Promise<boolean>;
  /** Takes the addresses of two pictures. Resolves to true when Instagram has opened with them. */
  shareToInstagram(story: { stickerAsset: string; backgroundAsset: string }): Promise<boolean>;
}
