import type { PictureName } from '@/components/pictures';
import { type IconDrawing, icons } from '@/design-system/assets';
import type { Color } from '@/design-system/kit';

interface Look {
  icon: IconDrawing;
  /** The icon's colour. */
  strong: Color;
  /** The colour behind the picture. */
  soft: Color;
  picture: PictureName;
}

const success: Look = {
  icon: icons.Success,
  strong: 'hope',
  soft: 'success',
  picture: 'FinishLine',
};

const looks: Partial<Record<string, Look>> = {
  success,
  attention: {
    icon: icons.Attention,
    strong: 'verve',
    soft: 'attention',
    picture: 'Shoe',
  },
  informative: {
    icon: icons.Information,
    strong: 'relax',
    soft: 'neutral',
    picture: 'CheckList',
  },
};

/** The server may send types that the app doesn't know; these are shown like a success. */
export const lookOf = (type: string | undefined): Look =>
  (type !== undefined && Object.hasOwn(looks, type) && looks[type]) || success;
