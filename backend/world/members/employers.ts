interface Employer {
  id: string;
  name: string;
  about: string;
  /** How many people an employee may bring along. */
  familyPlaces: number;
}

export const employers: Employer[] = [
  { id: 'harbour-rail', name: 'Harbour Rail', about: 'Transport, 3,200 people', familyPlaces: 3 },
  {
    id: 'orchard-software',
    name: 'Orchard Software',
    about: 'Technology, 480 people',
    familyPlaces: 2,
  },
  { id: 'field-and-loom', name: 'Field & Loom', about: 'Textiles, 1,150 people', familyPlaces: 3 },
  {
    id: 'saint-ives-clinic',
    name: 'Saint Ives Clinic',
    about: 'Health care, 760 people',
    familyPlaces: 3,
  },
  {
    id: 'tallow-street-bakers',
    name: 'Tallow Street Bakers',
    about: 'Food, 210 people',
    familyPlaces: 0,
  },
];

export function findEmployer(id: string | null | undefined): Employer | undefined {
  return employers.find((employer) => employer.id === id);
}
