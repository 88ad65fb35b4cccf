import { type ComponentType, useEffect, useState } from 'react';
import Svg from 'react-native-svg';
import type { IllustrationProps } from './IllustrationProps';

type Illustration = ComponentType<IllustrationProps>;

/** `prepare` has the drawing there before a screen shows it. */
export type LateIllustration = Illustration & { prepare: () => Promise<unknown> };

type Source = {
  readonly load: () => Promise<{ default: Illustration }>;
  readonly frame: { readonly width: number; readonly height: number };
  drawing?: Illustration;
};

async function fetchDrawing(source: Source) {
  const module = await source.load();
  source.drawing = module.default;
  return module.default;
}

function Picture({ source, given }: { source: Source; given: IllustrationProps }) {
  const [Drawing, setDrawing] = useState(() => source.drawing);

  useEffect(() => {
    if (Drawing) return;
    let shown = true;
    fetchDrawing(source).then(
      (drawing) => {
        if (shown) setDrawing(() => drawing);
      },
      // Without its picture a screen still works, and the next one to show it tries again.
      () => undefined,
    );
    return () => {
      shown = false;
    };
  }, [source, Drawing]);

  if (Drawing) return <Drawing {...given} />;
  const { width, height } = source.frame;
  return <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} {...given} />;
}

/**
 * An illustration that fetches its drawing when a screen first shows it, and holds its place until
 * then. The bundler puts whatever two screens import into the part that every start loads, so
 * drawings must not be imported plainly.
 */
export function drawnWhenShown(
  load: Source['load'],
  frame: Source['frame'] = { width: 312, height: 312 },
): LateIllustration {
  const source: Source = { load, frame };
  return Object.assign((given: IllustrationProps) => <Picture source={source} given={given} />, {
    prepare: () => fetchDrawing(source),
  });
}
