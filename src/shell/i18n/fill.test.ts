import { fillText } from './fill';

it.each([
  [
    'it',
    'In pausa dal {{a}} al {{b}}.',
    '8 marzo',
    '11 aprile',
    "In pausa dall'8 marzo all'11 aprile.",
  ],
  ['it', 'Il {{a}} e il {{b}}', '08/03', '11/03', "L'08/03 e l'11/03"],
  ['it', 'più del {{a}}% e del {{b}}%', 85, 18, "più dell'85% e del 18%"],
  ['it', 'il {{a}}, il {{b}}', '1 marzo', '110', 'il 1 marzo, il 110'],
  ['it', 'dalle {{a}} alle {{b}}', '1:00', '11:00', "dall'1:00 alle 11:00"],
  ['es', 'del {{a}} al {{b}}', '8', '11 de marzo', 'del 8 al 11 de marzo'],
  [
    'es-MX',
    'De las {{a}} a las {{b}}.',
    '1:00 p.m.',
    '10:30 p.m.',
    'De la 1:00 p.m. a las 10:30 p.m.',
  ],
  ['pt-BR', 'Das {{a}} às {{b}}', '0:30', '1:30', 'Das 0:30 à 1:30'],
  [
    'fr-CA',
    'dès que {{a}}, à propos de {{b}}',
    'Ironworks',
    'Élan',
    "dès qu'Ironworks, à propos d'Élan",
  ],
  ['fr-CA', 'près de {{a}}, de {{b}}', 'Café de Olla', 'Linden', 'près de Café de Olla, de Linden'],
  ['en-CA', 'Starts at {{a}}. {{b}}...', '12:30 p.m.', 'Wait', 'Starts at 12:30 p.m. Wait...'],
])('%s: %s', (language, text, a, b, said) => {
  expect(fillText(text, { a, b }, language)).toBe(said);
});
