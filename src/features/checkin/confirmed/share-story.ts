/*
 * Sends a sticker and a background to Instagram, or opens the store page for this system if the
 * app is not available. Each event name starts with `eventPrefix`, as in `checkin_shared`.
 */
import { openExternal } from '@/components/links';
import { os } from '@/platform/os';
import { InstagramShareModule } from '@/platform/picture-share';
import config from '@/shell/config';
import { trackEvent } from '@/shell/reporting';

/** `sticker` is a PNG in Base64 and `background` the address of a picture. Never rejects. */
export async function shareStoryInstagram(
  sticker: string,
  background: string,
  eventPrefix: string,
) {
  try {
    if (!(await InstagramShareModule.isInstagramAvailable())) {
      openExternal(config.instagramStoreLinks[os]);
      trackEvent(`${eventPrefix}_share_no_instagram`);
      return;
    }
    const isShared = await InstagramShareModule.shareToInstagram({
      stickerAsset: `data:image/png;base64,${sticker}`,
      backgroundAsset: background,
    });
    // A false result is no error: it sends neither the shared nor the error event.
    if (isShared) trackEvent(`${eventPrefix}_shared`);
  } catch {
    trackEvent(`${eventPrefix}_share_error`);
  }
}
