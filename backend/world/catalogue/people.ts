/*
 * Keeps two lists of invented names and pairs those of the first with portraits. A colleague is
 * identified only by position, which selects both the name and the picture.
 */
import { pictures } from '../../pictures/names';
import { nth } from '../random';
import { list } from '../words';

/**
 * Order matters: a name inserted in the middle gives those after it another index and thereby
 * another portrait. New names at the end leave the others as they are.
 */
const colleagueNames = list(`
  Amara Okafor, Jonas Lindqvist, Priya Raman, Tomás Herrera, Hannah Whitfield, Kenji Morita,
  Leila Haddad, Marcus Bell, Inês Carvalho, Oskar Nowak, Chloé Marchand, Daniel Osei, Mei Tanaka,
  Rafael Duarte, Sofia Petrova, Callum Reid, Noor Siddiqui, Matteo Ricci, Greta Hoffmann, Idris Kamara,
  Elena Vasquez, Theo Brandt, Yasmin Farouk, Owen Gallagher, Anika Sharma, Lucas Ferreira, Freya Dahl,
  Samuel Adeyemi, Camille Roux, Viktor Horvat, Naomi Clarke, Emre Yıldız, Isabel Montoya, Felix Wagner,
  Zainab Bello, Patrick Doyle, Hana Kovač, Andrés Molina, Ruth Abebe, Jin Park
`);

/**
 * Plain names without portraits, so their order has no effect on the colleagues.
 */
export const instructors = list(`
  Maya Ellison, Diego Paredes, Saskia Brouwer, Kwame Boateng, Lucía Navarro, Tom Hartley, Aiko Mori,
  Bruno Teixeira, Niamh Keane, Omar Rashid, Carla Benedetti, Jesse Whitlock, Ingrid Solberg,
  Ravi Nair, Joana Pires, Max Oberholzer, Talia Rosen, Sean Mulligan, Esme Fontaine, Luka Babić,
  Dana Kowalski, Andre Wallace, Mina Cho, Paolo Greco, Farah Aziz, Connor Blake, Renée Dubois,
  Tariq Hussain, Alba Serrano, Nils Bergman, Simone Baptiste, Joel Abara, Katya Orlova, Will Prentice,
  Marisol Vega, Henrik Lund, Adaeze Nwosu, Rory Sinclair, Lena Fischer, Mateo Rojas
`);

export interface Colleague {
  name: string;
  portrait: string;
}

/** People of the member's company, for challenges and rankings. */
export const colleagues: Colleague[] = colleagueNames.map((name, index) => ({
  name,
  portrait: pictures.portrait(index),
}));

/**
 * Takes a position in the list, not an id, so the result for a given index changes when names are
 * reordered.
 */
export const colleague = (index: number) => nth(colleagues, index);
