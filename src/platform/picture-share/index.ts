import SystemShare, { Social } from 'react-native-share';
import { buildConstants } from '../build-constants';
import { links } from '../links';
import { os } from '../os';
import type { InstagramShare, SharePicture } from './types';

export type * from './types';

/** Writes to the app's own cache, which on Android needs no storage permission. */
const useInternalStorage = true;

/** The picture's file name. Only Android adds the ending. */
function fileNameOf(title = 'Kestova') {
  const name = title.replace(/[/\\:]/g, ' ');
  return os === 'ios' ? `${name}.png` : name;
}

export const sharePicture: SharePicture = async (picture) => {
  const { success } = await SystemShare.open({
    ...picture,
    filename: fileNameOf(picture.title),
    failOnCancel: false,
    useInternalStorage,
  });
  return { action: success ? 'shared' : 'dismissed' };
};

export const InstagramShareModule: InstagramShare = {
  async isInstagramAvailable() {
    if (os === 'ios') return links.canOpen('instagram-stories://share');
    return (await SystemShare.isPackageInstalled('com.instagram.android')).isInstalled;
  },
  async shareToInstagram({ stickerAsset, backgroundAsset }) {
    const { success } = await SystemShare.shareSingle({
      social: Social.InstagramStories,
      appId: buildConstants.META_APP_ID ?? '',
      stickerImage: stickerAsset,
      backgroundImage: backgroundAsset,
      useInternalStorage,
    });
    // On iOS the kit doesn't pass on the result, which is always a success.
    return os === 'ios' || success;
  },
};
