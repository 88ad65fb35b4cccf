import { type ComponentType, useEffect, useState } from 'react';
import Svg from 'react-native-svg';
import type { IllustrationProps } from './IllustrationProps';

type Illustration = ComponentType<IllustrationProps>;

type Source = {
  readonly load: () => Promise<{ default: Illustration }>;
  readonly frame: { readonly width: number; readonly height: number };
  drawing?: Illustration;
};

function Picture({ source, given }: { source: Source; given: IllustrationProps }) {
  const [Drawing, setDrawing] = useState(() => source.drawing);

  useEffect(() => {
    if (Drawing) return;
    let shown = true;
    source.load().then(
      (module) => {
        source.drawing = module.default;
        if (shown) setDrawing(() => module.default);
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
): Illustration {
  const source: Source = { load, frame };
  return (given) => <Picture source={source} given={given} />;
}
