/** Keys of the namespace "partners_profile_mfe", after "amenities.". */
// biome-ignore format: a list of words
export const amenities = [
  'showers', 'lockers', 'changing_rooms', 'towels', 'drinking_water', 'wifi', 'air_conditioning',
  'parking', 'bike_parking', 'step_free_access', 'cafe', 'sauna', 'equipment_hire', 'mats',
  'childcare', 'hair_dryers',
] as const;

export type Amenity = (typeof amenities)[number];

export const amenityKey = (amenity: Amenity) => `amenities.${amenity}`;
