/*
 * Checks that an English mark becomes one that finds the English or the German text, while a test
 * id stays as it is.
 */
import type { Mark } from '../e2e/screens';
import { inLanguage } from '../e2e/screens/in-language';

// The German text for a label with a name in it accepts any name, and a text without a translation
// is matched as it stands.
test.each<[Mark, Mark]>([
  ['Book class', /^Book class$|^Kurs buchen$/],
  ['Choose Gym floor', /^Choose Gym floor$|^.+ wählen$/],
  ['Ironworks Gym', /^Ironworks Gym$/],
  [{ inPage: 'Where do you work?' }, { inPage: /^Where do you work\?$|^Wo arbeitest du\?$/ }],
  [{ id: 'button-partner' }, { id: 'button-partner' }],
])('%p is found in German', (mark, found) => {
  expect(inLanguage('de-AT')(mark)).toEqual(found);
});
