/*
 * Runs the same story for each speaker: the token request is refused, the banner tells it in the
 * browser's language and goes by itself, and a second sign-in leads to the warning about an old
 * system. Flags and fault are set before the app is first used.
 */
import { expect, fillIn, signInOnPage, test } from '../../support';

interface Speaker {
  locale: string;
  failed: string;
  /** Texts for members whose system is too old. */
  outdated: string[];
}

/**
 * Members with different languages. A missing text is shown in the next best language, and
 * placeholders are always filled.
 */
const speakers: Speaker[] = [
  {
    locale: 'it-IT',
    failed: 'Qualcosa non va',
    outdated: [
      'Il tuo dispositivo non è aggiornato',
      'L’ultima versione di Kestova richiede Android 99 o versioni successive.',
      'Ok, ho capito',
      'Prova la versione web',
    ],
  },
  {
    locale: 'pt-PT',
    failed: 'Ocorreu um erro',
    outdated: [
      'Your device is out of date',
      'A versão mais recente do Kestova requer Android 99 ou mais recente.',
      'Ok, got it',
      'Try the web version',
    ],
  },
  {
    locale: 'fr-FR',
    failed: "Une erreur s'est produite",
    outdated: ['Your device is out of date', 'Ok, got it', 'Try the web version'],
  },
];

for (const { locale, failed, outdated } of speakers) {
  // The locale can be set only for a whole group, so each speaker gets a group with a single test.
  test.describe(() => {
    test.use({ locale });

    test(`A bad start is told in ${locale}`, async ({ app, backend, page }) => {
      await backend.flags({ min_android_version: '99', min_ios_version: '99' });
      await backend.fault({ match: '/openid-connect/token', status: 400 });
      await signInOnPage(app, 'sub');
      await expect(app.banner(failed)).toBeVisible();
      await expect(app.see('CustomAlertCloseButton'), 'it goes by itself').toHaveCount(0);
      // The banner has to be gone before the second sign-in, so that its text cannot be mistaken
      // for a new failure.
      await expect(app.banner()).toHaveCount(0);

      await app.see('pre-sign-in-sign-in').click();
      await fillIn(app, 'sub');
      for (const text of outdated) await expect(app.seeText(text)).toBeVisible();
      await expect(page.getByText(/%\{/)).toHaveCount(0);
    });
  });
}
