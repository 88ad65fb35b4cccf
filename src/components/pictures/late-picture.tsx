import { useEffect, useState } from 'react';
import { useOnReconnect } from '@/components/hooks';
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

/**
 * A drawing that is loaded when it is first shown; without a connection its place stays empty until
 * there is one.
 */
export function LatePicture({ name, ...others }: IllustrationProps & { name: PictureName }) {
  const [loaded, setLoaded] = useState(illustrations);
  const [connection, setConnection] = useState(0);
  useOnReconnect(() => setConnection(connection + 1));

  useEffect(() => {
    if (loaded) return;
    loadIllustrations().then(setLoaded, () => {});
  }, [loaded, connection]);

  const Drawing = loaded?.[name];
  // Drawn anew, it asks for its own file again.
  return Drawing ? <Drawing key={connection} {...others} /> : null;
}
