/*
 * Builds one journey for each speaker and exports the list. Each run makes the first sign-in fail,
 * reads the banner in the browser's language, waits until it has gone and then signs in again to
 * read the warning about an old system. The expected texts are matched one by one, so a list may
 * mix languages.
 */
import assert from 'node:assert/strict';
import type { Journey } from '../stage';
import { banner, fillIn, signIn } from '../steps';

interface Speaker {
  locale: string;
  failed: string;
  /** What somebody reads whose system is too old. */
  outdated: string[];
}

/** Where a language lacks a text the next one answers, and no placeholder is ever left open. */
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

export default speakers.map(
  ({ locale, failed, outdated }): Journey => ({
    name: `A bad start is told in ${locale}`,
    context: { locale },
    async run(stage) {
      await stage.flags({ min_android_version: '99', min_ios_version: '99' });
      // Only the first sign-in may meet this refusal. The second one below has to get through, or
      // the warning about the old system would not be reached.
      await stage.fault({ match: '/openid-connect/token', status: 400 });
      await signIn(stage, 'sub');
      await banner(stage, failed).waitFor();
      assert.equal(await stage.see('CustomAlertCloseButton').count(), 0, 'it goes by itself');
      await banner(stage).waitFor({ state: 'detached' });

      await stage.see('pre-sign-in-sign-in').click();
      await fillIn(stage, 'sub');
      for (const text of outdated) await stage.seeText(text).waitFor();
      // A text whose placeholder was not filled would still show its opening, a percent sign and a
      // brace.
      assert.equal(await stage.page.getByText(/%\{/).count(), 0);
    },
  }),
);
