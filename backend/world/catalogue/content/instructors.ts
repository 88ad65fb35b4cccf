/*
 * Supplies the names of the instructors, written as one text and split by list.
 */
import { list } from '../../words';

/**
 * Every line but the last ends with a comma, so a line break is never all that separates two
 * names.
 */
export const instructors = list(`
  Maya Ellison, Diego Paredes, Saskia Brouwer, Kwame Boateng, Lucía Navarro, Tom Hartley, Aiko Mori,
  Bruno Teixeira, Niamh Keane, Omar Rashid, Carla Benedetti, Jesse Whitlock, Ingrid Solberg,
  Ravi Nair, Joana Pires, Max Oberholzer, Talia Rosen, Sean Mulligan, Esme Fontaine, Luka Babić,
  Dana Kowalski, Andre Wallace, Mina Cho, Paolo Greco, Farah Aziz, Connor Blake, Renée Dubois,
  Tariq Hussain, Alba Serrano, Nils Bergman, Simone Baptiste, Joel Abara, Katya Orlova, Will Prentice,
  Marisol Vega, Henrik Lund, Adaeze Nwosu, Rory Sinclair, Lena Fischer, Mateo Rojas
`);
