/*
 * Serves a MapLibre style with the whole town inside it as GeoJSON. A request reads the present
 * centre, and the finished JSON text is looked up under that centre or built from the town's
 * layout. Spots of the layout become longitudes and latitudes on the way, and the `kind` of each
 * feature decides which of the layers in map-layers.ts draw it.
 */
import { Hono } from 'hono';
import type { StyleSpecification } from 'maplibre-gl';
import { memo } from '../world/memo';
import { nth } from '../world/random';
import { between, type Position, positionOf, type Spot, wrapLongitude } from '../world/town/geo';
import { layout, RIVER_WIDTH, type Street } from '../world/town/layout';
import { RIVER_NAME } from '../world/town/names';
import { mapLayers } from './map-layers';

type Feature = GeoJSON.Feature<GeoJSON.Geometry, { kind: string; name?: string }>;

function townFeatures(centre: Position): Feature[] {
  // With the centre at 179.999, a point at -179.999 differs by -359.998, which wraps to 0.002 and
  // gives 180.001.
  const point = (spot: Spot) => {
    const { latitude, longitude } = positionOf(spot, centre);
    // Longitudes may exceed 180, so that a street across the date line doesn't run around the
    // earth.
    const unbroken = centre.longitude + wrapLongitude(longitude - centre.longitude);
    // GeoJSON wants the longitude first. Six decimals are about a tenth of a metre, and keep the
    // text short.
    return [unbroken, latitude].map((degrees) => Number(degrees.toFixed(6)));
  };
  // An undefined name disappears in `JSON.stringify`, so areas are sent without one.
  const feature = (kind: string, geometry: GeoJSON.Geometry, name?: string): Feature => ({
    type: 'Feature',
    properties: { kind, name },
    geometry,
  });
  const label = (kind: string, spot: Spot, name: string) =>
    feature(kind, { type: 'Point', coordinates: point(spot) }, name);
  const line = (kind: string, spots: Spot[], name: string) =>
    feature(kind, { type: 'LineString', coordinates: spots.map(point) }, name);
  // A GeoJSON ring must end where it began, so the first spot is added again. Callers pass open
  // outlines.
  const area = (kind: string, outline: Spot[]) =>
    feature(kind, { type: 'Polygon', coordinates: [[...outline, nth(outline, 0)].map(point)] });
  // A street may consist of separate stretches. One MultiLineString keeps them a single feature
  // with a single name.
  const road = (kind: string, { name, stretches }: Street) =>
    feature(
      kind,
      { type: 'MultiLineString', coordinates: stretches.map((s) => s.map(point)) },
      name,
    );

  const { districts, avenues, ringRoad, river } = layout();
  // Shifts the river's middle line by half its width along y. The water's outline follows one bank
  // forwards and the other backwards; without the reversal its sides would cross.
  const bank = (side: number) => river.map(({ x, y }) => ({ x, y: y + (side * RIVER_WIDTH) / 2 }));
  return [
    ...districts.flatMap(({ name, middle, outline, park, streets }) => [
      area('built', outline),
      label('district', middle, name),
      area('park', park.outline),
      label('park-name', between(nth(park.outline, 0), nth(park.outline, 2), 0.5), park.name),
      ...streets.map((street) => road('street', street)),
    ]),
    ...avenues.map((avenue) => road('avenue', avenue)),
    line('ring-road', ringRoad, 'Ring Road'),
    area('water', [...bank(-1), ...bank(1).reverse()]),
    line('river', river, RIVER_NAME),
  ];
}

/** The map's style. Without glyph files, labels use the page's own font. */
function mapStyle(centre: Position): StyleSpecification {
  return {
    version: 8,
    sources: {
      town: {
        type: 'geojson',
        data: { type: 'FeatureCollection', features: townFeatures(centre) },
      },
    },
    layers: mapLayers,
  };
}

const styles = memo<string>(2);

/** The town's street map, for the browser. */
export function mapRoutes(townCentre: () => Position): Hono {
  return new Hono().get('/style.json', (c) => {
    // Read once for each request, so that the key and the style belong to the same centre even if
    // the town is moved later.
    const centre = townCentre();
    const key = `${centre.latitude},${centre.longitude}`;
    return c.body(
      styles(key, () => JSON.stringify(mapStyle(centre))),
      200,
      // Not cached, because the town moves when it is placed or reset.
      { 'content-type': 'application/json', 'cache-control': 'no-cache' },
    );
  });
}
