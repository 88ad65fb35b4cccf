import { type ComponentType, useEffect, useState } from 'react';
import Svg from 'react-native-svg';
import type { IllustrationProps } from './IllustrationProps';

type Illustration = ComponentType<IllustrationProps>;

/** `prepare` loads the drawing before a screen shows it. */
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
      // Without its drawing the screen still works. The next screen that shows it tries again.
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
 * An illustration whose drawing is loaded when it is first shown; an empty frame of its size stands
 * there until then. Imported directly, a drawing that two screens use would be loaded with every
 * start.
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
