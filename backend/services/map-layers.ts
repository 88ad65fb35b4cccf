/*
 * Builds the MapLibre layers that paint one source named `town`. Small builders turn a kind, a
 * colour and a few sizes into fill, line and symbol layers, which pick their features by the
 * `kind` property. MapLibre paints the finished list in order, so moving an entry changes what
 * covers what.
 */
import type {
  ExpressionSpecification,
  LayerSpecification,
  SymbolLayerSpecification,
} from 'maplibre-gl';

/**
 * The kind must match one that map.ts gives its features. A layer with an unknown kind is valid
 * but draws nothing.
 */
const ofKind = (kind: string) => {
  const filter: ExpressionSpecification = ['==', ['get', 'kind'], kind];
  return { source: 'town', filter };
};

/**
 * The kind is also the layer's id, and ids must be unique in a style, so a kind can have one fill.
 * `road` takes its id separately, because avenues are drawn twice: a wide edge under a narrower
 * surface.
 */
function fill(kind: string, colour: string): LayerSpecification {
  return { id: kind, type: 'fill', ...ofKind(kind), paint: { 'fill-color': colour } };
}

/** A street's layers. The widths are those at zoom levels 11 and 17. */
function road(
  id: string,
  kind: string,
  colour: string,
  far: number,
  near: number,
): LayerSpecification {
  // Growth is exponential between the two zooms and stops outside them. A street at zoom 14 is 0.5
  // + 16.5 × (1.7³ − 1) / (1.7⁶ − 1), or about 3.3 pixels wide.
  return {
    id,
    type: 'line',
    ...ofKind(kind),
    layout: { 'line-join': 'round', 'line-cap': 'round' },
    paint: {
      'line-color': colour,
      'line-width': ['interpolate', ['exponential', 1.7], ['zoom'], 11, far, 17, near],
    },
  };
}

function names(
  kind: string,
  minzoom: number,
  colour: string,
  layout: SymbolLayerSpecification['layout'],
): LayerSpecification {
  // `layout` is spread last, so a caller's value wins: street names get size 10.5 instead of 11.
  return {
    id: `${kind}-label`,
    type: 'symbol',
    ...ofKind(kind),
    minzoom,
    layout: { 'text-field': ['get', 'name'], 'text-font': ['Inter'], 'text-size': 11, ...layout },
    paint: { 'text-color': colour, 'text-halo-color': '#fffdfa', 'text-halo-width': 1.2 },
  };
}

/**
 * Lets a name follow its line. Parks and districts go without it, because their labels are points.
 */
const alongIt = { 'symbol-placement': 'line' } as const;

/** The map's layers from the ground up, in light colours that let the pins stand out. */
export const mapLayers: LayerSpecification[] = [
  { id: 'country', type: 'background', paint: { 'background-color': '#e9edd9' } },
  fill('built', '#f4ede4'),
  fill('park', '#cde6bf'),
  road('street', 'street', '#ffffff', 0.5, 17),
  fill('water', '#b9dfe8'),
  road('avenue-edge', 'avenue', '#e4d9cb', 2.6, 34),
  road('avenue', 'avenue', '#ffffff', 1.6, 30),
  road('ring-road-edge', 'ring-road', '#ecd5a4', 4.5, 48),
  road('ring-road', 'ring-road', '#fdeec6', 3, 42),
  names('street', 14.3, '#6f6a66', { ...alongIt, 'text-size': 10.5, 'symbol-spacing': 150 }),
  names('avenue', 12.5, '#5f5a56', alongIt),
  names('ring-road', 12.5, '#7a6330', alongIt),
  names('river', 12, '#33697a', { ...alongIt, 'symbol-spacing': 420, 'text-letter-spacing': 0.1 }),
  names('park-name', 13.4, '#3c6b3a', { 'text-max-width': 6 }),
  names('district', 11, '#756a8a', {
    'text-transform': 'uppercase',
    'text-letter-spacing': 0.1,
    'text-max-width': 7,
    'text-padding': 14,
  }),
];
