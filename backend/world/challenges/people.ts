/*
 * Supplies the people behind a challenge's entries: real members, looked up by id, and a fixed
 * crowd of made-up neighbours. A challenge stores just where its crowd begins in that list and how
 * many it takes, and `participantsOf` joins both kinds.
 */
import { findMember, fullName } from '../members/member';
import { lazy } from '../memo';
import { uuidOf } from '../random';
import type { World } from '../world';
import type { Challenge, Person } from './types';

// Both lengths are prime, so walking the two lists side by side meets every pair once.
// biome-ignore format: a list of words
const FIRST_NAMES = [
  'Aisha', 'Ben', 'Camila', 'Daniel', 'Elena', 'Farid', 'Greta', 'Hugo', 'Inês', 'Jamal', 'Keiko',
  'Luca', 'Marta', 'Nikhil', 'Olivia', 'Pablo', 'Rosa', 'Samuel', 'Tessa', 'Umar', 'Valeria',
  'Wei', 'Yasmin', 'Zoltán', 'Alice', 'Bruno', 'Chloe', 'Diego', 'Esther', 'Felix', 'Hana', 'Ivan',
  'Julia', 'Kofi', 'Leila', 'Marco', 'Naomi', 'Oscar', 'Paula', 'Rafael', 'Sofia',
];

// biome-ignore format: a list of words
const LAST_NAMES = [
  'Moreno', 'Fischer', 'Nakamura', 'Bennett', 'Costa', 'Haddad', 'Novak', 'Osei', 'Larsen', 'Patel',
  'Romano', 'Dubois', 'Kim', 'Walsh', 'Silva', 'Yilmaz', 'Kowalski', 'Mensah', 'Ortega', 'Berg',
  'Chen', 'Murphy', 'Almeida', 'Rahman', 'Vogel', 'Santos', 'Hughes', 'Popescu', 'Navarro', 'Ito',
  'Brandt', 'Adeyemi', 'Ferrari', 'Sharma', 'Castillo', 'Jansen', 'Reid',
];

/**
 * 41 × 37 = 1517 pairs. Number 41 takes first name 0 again, but last name 4, so the pair is new.
 * If a list changes, the lengths must still share no factor, or names repeat.
 */
const NEIGHBOUR_COUNT = FIRST_NAMES.length * LAST_NAMES.length;

/** Made-up people for the leaderboards. They have no account. */
export const neighbours = lazy((): Person[] =>
  Array.from({ length: NEIGHBOUR_COUNT }, (_, n) => ({
    id: uuidOf(`neighbour/${n}`),
    name: `${FIRST_NAMES[n % FIRST_NAMES.length]} ${LAST_NAMES[n % LAST_NAMES.length]}`,
    portrait: n + 9,
  })),
);

/**
 * Members come first; the neighbours are searched if no member has the id.
 */
export function findPerson(world: World, id: string): Person | undefined {
  const member = findMember(world, id);
  if (!member) return neighbours().find((neighbour) => neighbour.id === id);
  return { id, name: fullName(member), portrait: member.portrait };
}

export function participantsOf(world: World, { crowd, participants }: Challenge): Person[] {
  // A crowd with `first` 100 and `count` 25 is neighbours 100 to 124.
  return [
    ...participants.flatMap(({ personId }) => findPerson(world, personId) ?? []),
    ...neighbours().slice(crowd.first, crowd.first + crowd.count),
  ];
}

export function participantCount({ crowd, participants }: Challenge): number {
  return crowd.count + participants.length;
}
