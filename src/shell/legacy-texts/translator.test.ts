/*
 * Follows lookups of legacy texts from pt-BR through pt to English, with small tables in place of
 * the app's own. A key that one table lacks goes on to the next, and each stage fills placeholders
 * by its own rules. The module chooses its locale while it is first evaluated, so the languages
 * must be mocked before the import inside the test.
 */
import { collected } from '@/platform/collector/testing';
import { locales } from '@/platform/locales';

const tables = {
  'pt-BR': { own: 'Olá {{name}} e %{name}', empty: '' },
  pt: { one: '%{days} dias, %{hours} horas', plain: 'Faltam {{days}} dias', hollow: '' },
  en: { both: `{{days}} days, \${days} nights, %{days}`, hollow: 'Full' },
};

jest.mock('@/resources/translations', () => ({
  getTranslationKeys: () => Object.keys(tables),
  getTranslations: () => tables,
}));

test('a text comes from the own language, its base language or English, each with its own rules', async () => {
  jest.spyOn(locales, 'getLocales').mockReturnValue([
    { languageTag: 'ja-JP', languageCode: 'ja', countryCode: 'JP' },
    { languageTag: 'pt-BR', languageCode: 'pt', countryCode: 'BR' },
  ]);
  const { LegacyI18n } = await import('.');
  const read = (key: string, options?: Record<string, unknown>) => LegacyI18n.t(key, options);
  expect(LegacyI18n.locale).toBe('pt-BR');
  expect(read('own', { name: 'Ana' })).toBe('Olá Ana e Ana');
  expect(read('empty')).toBe('');
  expect(read('one', { days: 3, hours: 2 })).toBe('3 dias, %{hours} horas');
  // In the base language's text 0 leaves the placeholder standing, while the English one below is
  // filled with "0".
  expect(read('one', { days: 0 })).toBe('%{days} dias, %{hours} horas');
  expect(read('plain', { days: 3 })).toBe('Faltam {{days}} dias');
  expect(read('both', { days: 0 })).toBe('0 days, 0 nights, %{days}');
  // The empty pt text is passed over, unlike the empty pt-BR text above, which is returned as it
  // is.
  expect(read('hollow')).toBe('Full');
  expect(collected).toEqual([]);
  expect(read('nowhere')).toBeNull();
  expect(collected).toMatchObject([
    { name: 'missed_translation_fallback', params: { key: 'nowhere', locale: 'en' } },
  ]);
});
