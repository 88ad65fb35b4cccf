/*
 * Checks the family names built from weight and style, and the errors for unknown ones.
 */
import { normalizeFontFamily } from './normalize-font-family';

it.each([
  ['regular', 'normal', 'Open Sans'],
  ['regular', 'italic', 'Open Sans Italic'],
  ['semiBold', 'normal', 'Open Sans Semibold'],
  ['extraBold', 'italic', 'Open Sans Extrabold Italic'],
])('names the family of %s and %s', (weight, style, family) => {
  expect(normalizeFontFamily('Open Sans', weight, style)).toBe(family);
});

// Names are case-sensitive, so "Bold" fails although "bold" is valid. "toString" exists on plain
// objects by inheritance, so it shows that only own keys count.
it('refuses names that no font has', () => {
  expect(() => normalizeFontFamily('Open Sans', 'Bold', 'normal')).toThrow(
    'fontWeight "Bold" undefined in fonts, valid options: ["light","regular","semiBold","bold","extraBold"]',
  );
  expect(() => normalizeFontFamily('Open Sans', 'bold', 'toString')).toThrow(
    'fontStyle "toString" undefined in fonts. valid options: ["normal","italic"]',
  );
});
