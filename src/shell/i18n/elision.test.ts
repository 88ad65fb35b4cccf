import { elide } from './elision';

it.each([
  ['it', 'In pausa dal 8 marzo al 11 aprile.', "In pausa dall'8 marzo all'11 aprile."],
  ['it-IT', 'Il 08/03 e il 11/03', "L'08/03 e l'11/03"],
  ['it', 'più del 85% e del 18%', "più dell'85% e del 18%"],
  ['it', 'il 1 marzo, il 110, Central 8', 'il 1 marzo, il 110, Central 8'],
  ['es', 'del 8 al 11 de marzo', 'del 8 al 11 de marzo'],
])('%s: %s', (language, written, said) => {
  expect(elide(written, language)).toBe(said);
});
