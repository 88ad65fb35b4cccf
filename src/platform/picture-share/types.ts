import type { Share } from '../share';

interface SharedPicture {
  /** From `toAddress` of a `PictureArea`. */
  url: string;
  type: 'image/png';
  title?: string;
  message?: string;
}

/** Opens the system's share sheet. */
export type SharePicture = (picture: SharedPicture) => ReturnType<Share>;

/** Either may reject. */
export interface InstagramShare {
  isInstagramAvailable(): Promise<boolean>;
  /** Takes the addresses of two pictures; true when the story composer has them. */
  shareToInstagram(story: { stickerAsset: string; backgroundAsset: string }): Promise<boolean>;
}
