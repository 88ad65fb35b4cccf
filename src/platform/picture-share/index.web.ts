import { download } from '../download/index.web';
import { fakeDevice } from '../fake-device/index.web';
import { offerToShareSheet } from '../share/index.web';
import type { InstagramShare, SharePicture } from './types';

export type * from './types';

const story = { width: 1080, height: 1920, stickerShare: 0.8 };

/** Downloads the picture if the browser has no share sheet. */
export const sharePicture: SharePicture = async ({ url, type, title, message }) => {
  const picture = await (await fetch(url)).blob();
  const file = new File([picture], `${title || 'Kestova'}.png`, { type });
  const action = await offerToShareSheet({ files: [file], title, text: message });
  if (!action) download(file);
  return { action: action ?? 'shared' };
};

async function load(address: string): Promise<HTMLImageElement> {
  const picture = new Image();
  picture.src = address;
  await picture.decode();
  return picture;
}

function compose(background: HTMLImageElement, sticker: HTMLImageElement): string {
  const { width, height, stickerShare } = story;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const drawCentred = (picture: HTMLImageElement, scale: number) => {
    const [w, h] = [picture.width * scale, picture.height * scale];
    canvas.getContext('2d')?.drawImage(picture, (width - w) / 2, (height - h) / 2, w, h);
  };
  drawCentred(background, Math.max(width / background.width, height / background.height));
  drawCentred(sticker, stickerShare * Math.min(width / sticker.width, height / sticker.height));
  return canvas.toDataURL('image/png');
}

/** Pages can't open Instagram's composer, so the member gets the finished story as a picture. */
export const InstagramShareModule: InstagramShare = {
  isInstagramAvailable: async () => fakeDevice().instagram !== 'missing',
  async shareToInstagram({ stickerAsset, backgroundAsset }) {
    const { instagram } = fakeDevice();
    if (instagram === 'failing') throw new Error('The story could not be handed over');
    if (instagram === 'refused') return false;
    const url = compose(...(await Promise.all([load(backgroundAsset), load(stickerAsset)])));
    return (await sharePicture({ url, type: 'image/png' })).action === 'shared';
  },
};
