import { useEffect, useState } from 'react';
import type { IllustrationProps } from '@/resources/illustrations';

type Illustrations = typeof import('@/resources/illustrations');

export type PictureName = keyof Illustrations;

let illustrations: Illustrations | undefined;

async function loadIllustrations() {
  illustrations = await import('@/resources/illustrations');
  return illustrations;
}

/** Loads a drawing ahead, for a screen that may show without a connection. */
export const preparePicture = async (name: PictureName) =>
  (illustrations ?? (await loadIllustrations()))[name].prepare();

/** A drawing that is loaded when it is first shown; without a connection its place stays empty. */
export function LatePicture({ name, ...others }: IllustrationProps & { name: PictureName }) {
  const [loaded, setLoaded] = useState(illustrations);

  useEffect(() => {
    if (loaded) return;
    loadIllustrations().then(setLoaded, () => {});
  }, [loaded]);

  const Drawing = loaded?.[name];
  return Drawing ? <Drawing {...others} /> : null;
}
