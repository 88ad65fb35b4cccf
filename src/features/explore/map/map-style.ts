/*
 * Holds the rules that give the map its look: a base colour for everything, then rules for single
 * kinds of feature. Small helpers build the rules that recur, and the list is handed to the map as
 * it is. A rule without a feature type applies to all features, so the general rules have to stand
 * before the special ones.
 */
import type { MapStyleRule } from '@/platform/map';

/**
 * This is a styler and not a whole rule, so it belongs inside a `stylers` list.
 */
const hidden = { visibility: 'off' };
/**
 * Stylers are applied in their order, so those in `more` adjust the grey: `{ saturation: 5 }` for
 * 'poi.medical' works on the colour set before it.
 */
const greyIcon = (featureType: string, ...more: object[]): MapStyleRule => ({
  featureType,
  elementType: 'labels.icon',
  stylers: [{ color: '#919199' }, ...more],
});
/**
 * Colours the area alone. Outlines and labels need rules of their own, as the road has.
 */
const filled = (featureType: string, color: string): MapStyleRule => ({
  featureType,
  elementType: 'geometry.fill',
  stylers: [{ color }],
});

/**
 * Plain colours and no names of other places, so that partners stand out. Later rules replace
 * earlier ones.
 */
export const mapStyle: MapStyleRule[] = [
  { stylers: [{ color: '#f7f2ee' }] },
  {
    elementType: 'geometry.fill',
    stylers: [{ color: '#ffffff' }, { saturation: 5 }, { lightness: 35 }],
  },
  { elementType: 'labels.text.fill', stylers: [{ color: '#6c6f6e' }] },
  { elementType: 'labels.text.stroke', stylers: [{ color: '#ffffff' }, { visibility: 'on' }] },
  { featureType: 'administrative.land_parcel', elementType: 'labels', stylers: [hidden] },
  { featureType: 'poi', stylers: [hidden] },
  { featureType: 'poi', elementType: 'labels.text', stylers: [hidden] },
  greyIcon('poi.attraction'),
  greyIcon('poi.government'),
  greyIcon('poi.medical', { saturation: 5 }),
  { featureType: 'poi.park', stylers: [{ visibility: 'simplified' }] },
  filled('poi.park', '#b5e1d0'),
  greyIcon('poi.park'),
  greyIcon('poi.place_of_worship'),
  greyIcon('poi.school'),
  greyIcon('poi.sports_complex'),
  filled('road', '#ede9e4'),
  { featureType: 'road', elementType: 'geometry.stroke', stylers: [{ color: '#ffffff' }] },
  { featureType: 'road', elementType: 'labels.icon', stylers: [hidden] },
  { featureType: 'road', elementType: 'labels.text.fill', stylers: [{ color: '#7d7d87' }] },
  filled('road.highway', '#ffffff'),
  { featureType: 'transit', stylers: [hidden] },
  greyIcon('transit.station.airport'),
  filled('water', '#b3e3e9'),
];
