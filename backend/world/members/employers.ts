/**
 * Holds the fixed list of employers and finds one by its id. A null or undefined id matches none,
 * so callers can pass a member's `employerId` unchecked. `familyPlaces` limits members and open
 * invitations together in `familyOf`; with 0, an employee has no free place to invite anybody.
 */
interface Employer {
  id: string;
  name: string;
  trade: 'transport' | 'technology' | 'textiles' | 'health_care' | 'food';
  staff: number;
  /** How many family members an employee can add. */
  familyPlaces: number;
}

export const employers: Employer[] = [
  { id: 'harbour-rail', name: 'Harbour Rail', trade: 'transport', staff: 3200, familyPlaces: 3 },
  {
    id: 'orchard-software',
    name: 'Orchard Software',
    trade: 'technology',
    staff: 480,
    familyPlaces: 2,
  },
  { id: 'field-and-loom', name: 'Field & Loom', trade: 'textiles', staff: 1150, familyPlaces: 3 },
  {
    id: 'saint-ives-clinic',
    name: 'Saint Ives Clinic',
    trade: 'health_care',
    staff: 760,
    familyPlaces: 3,
  },
  {
    id: 'tallow-street-bakers',
    name: 'Tallow Street Bakers',
    trade: 'food',
    staff: 210,
    familyPlaces: 0,
  },
];

export function findEmployer(id: string | null | undefined): Employer | undefined {
  return employers.find((employer) => employer.id === id);
}
