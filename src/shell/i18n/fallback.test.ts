import { init, loadNamespace } from './texts';
import { translate } from './translate';

const tables: Record<string, Record<string, string>> = {
  en: { title: 'Choose', button: 'Book', hint: 'Later' },
  es: { title: 'Elige', button: 'Reservar' },
  'es-AR': { title: 'Elegí' },
};

it.each([
  ['es-AR', ['Elegí', 'Reservar', 'Later']],
  ['es', ['Elige', 'Reservar', 'Later']],
  ['fr-CA', ['Choose', 'Book', 'Later']],
])('fills what %s lacks from its base language, then from English', async (language, texts) => {
  init({
    namespaces: ['booking'],
    staging: false,
    language,
    fallbackLoader: {
      getNamespaceFallback: async (tag) => tables[tag] ?? null,
    },
    cache: { get: () => null, set: () => {} },
    enableOTAUpdate: false,
    track: { sendEvent: () => {} },
  });
  await loadNamespace('booking');

  expect(['title', 'button', 'hint'].map((key) => translate(['booking'], key))).toEqual(texts);
});
