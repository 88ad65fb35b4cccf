/*
 * Walks from the plans to a confirmed check-in without a plan at the start, then takes a member
 * through booking and check-in in five languages on a small screen. `textsOf` reads the tables of
 * a language, `patternsOf` makes regular expressions of its texts, and `flawsOn` holds the visible
 * page against both. `look` does this at each stop of the walk, and passes once no flaw is left.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { RAW_KEY } from '../../screens/flaws';
import { type App, expect, test } from '../../support';
import { cutTexts } from '../../support/cut-texts';
import { arrive, MORNING, nextClass } from '../booking/classes';
import { planPage } from '../plans/pages';

test.use({ showcase: true });

test('A member goes from no plan to a confirmed check-in, by pressing only', async ({
  app,
  page,
}) => {
  await app.setTime(MORNING);
  await app.signIn('mem');
  const plans = planPage(page);
  await plans.getByRole('link', { name: 'See Stride' }).click();
  await plans.getByRole('button', { name: 'Start 7 free days' }).click();
  await plans.getByRole('link', { name: 'Find something to do' }).click();
  await app
    .see('AddFamilyMemberNotification_Content')
    .getByRole('button', { name: 'Close' })
    .click();
  await app.press('Check-in');
  await app.see('button-partner').click();
  await app.press('Choose Gym floor');
  await app.see('check-in-button').click();
  await expect(app.see('check-in-steps-CONFIRMED')).toBeVisible();
});

/** The texts of the app, and the service's names of products and apps. */
function textsOf(language: string): Map<string, string> {
  const folder = `src/resources/translations/namespaced/${language}`;
  const files = readdirSync(folder)
    .filter((name) => name.endsWith('.json'))
    .map((name) => `${folder}/${name}`);
  // The file's name becomes the prefix: `class_slot_details.action.book` in `booking.json` is
  // found as `booking:class_slot_details.action.book`. The catalogue is read last, so it would win
  // over an equal key.
  return new Map(
    [...files, `backend/site/texts/${language}/catalogue.json`].flatMap((file) => {
      const table: Record<string, string> = JSON.parse(readFileSync(file, 'utf8'));
      return Object.entries(table).map(
        ([key, text]) => [`${basename(file, '.json')}:${key}`, text] as const,
      );
    }),
  );
}

/**
 * Patterns of the app's own texts, which must not be cut off. Names and stories of partners may be.
 */
function patternsOf(texts: Iterable<string>): RegExp[] {
  // Each placeholder may stand for 1 to 30 characters: `Hello {{name}}!` becomes `^Hello
  // .{1,30}!$`. Texts without three letters in a row outside their placeholders are dropped, since
  // their patterns would fit almost anything. The escaping keeps a full stop or question mark from
  // acting as a pattern.
  return [...texts]
    .map((text) => text.split(/\{\{\w+\}\}/))
    .filter((pieces) => /\p{L}{3}/u.test(pieces.join(' ')))
    .map((pieces) => pieces.map((piece) => piece.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')))
    .map((pieces) => new RegExp(`^${pieces.join('.{1,30}')}$`));
}

/** Raw keys, English texts, and own texts that don't fit. */
async function flawsOn({ page }: App, english: ReadonlySet<string>, own: readonly RegExp[]) {
  const lines = (await page.locator('body').innerText()).split('\n').map((line) => line.trim());
  const cutOff = (await cutTexts(page))
    .filter((text) => own.some((pattern) => pattern.test(text)))
    .map((text) => `cut off: ${text}`);
  // A line counts as English only if it equals a text as a whole, so a partner's name with an
  // English word in it is no flaw.
  return [...lines.filter((line) => RAW_KEY.test(line) || english.has(line)), ...cutOff];
}

for (const [locale, language] of [
  ['de-DE', 'de'],
  ['es-ES', 'es'],
  ['fr-CA', 'fr-CA'],
  ['it-IT', 'it'],
  ['pt-BR', 'pt'],
] as const) {
  // `test.use` holds for the block around it, so each language gets a block of its own.
  test.describe(() => {
    test.use({ locale, viewport: { width: 320, height: 568 } });

    test(`All texts up to the check-in are in ${locale}, and fit a small screen`, async ({
      app,
      backend,
      page,
    }) => {
      test.slow();
      const own = textsOf(language);
      const translated = new Set(own.values());
      // Words that are the same in both languages say nothing about a missing translation, so they
      // are taken out.
      const english = new Set([...textsOf('en').values()].filter((text) => !translated.has(text)));
      // Left out, because a story contains this partner's name.
      const patterns = patternsOf([...translated].filter((text) => text !== 'Linden Yoga Loft'));
      const text = (key: string) => own.get(key) ?? key;
      async function look(shown: ReturnType<App['see']>) {
        await expect(shown).toBeVisible();
        // Tried until it passes, because a label may still be opening.
        await expect.poll(() => flawsOn(app, english, patterns)).toEqual([]);
      }

      // The 300 seconds leave the check-in pending while `look` examines it. The six minutes that
      // pass at the end go beyond these five.
      await backend.member('sub', { inAppMessages: [], streamSeconds: { checkin: 300 } });
      await arrive(app);
      await look(app.see('button-partner'));
      await app.see('button-partner').click();
      await look(app.seeText(text('catalogue:product.gym-floor')));
      await page.goBack();
      await app.see('TabItem2').click();
      await look(app.seeText(text('profile:section.class_schedule.title')));
      await app.see('TabItem1').click();
      await look(app.seeText(text('explore_ux:widgets.near_you.title')));
      await page
        .getByRole('button', { name: /^Ironworks Gym/ })
        .first()
        .click();
      await backend.screen('PartnerPage');
      await look(app.seeText(text('partner_page:class_schedule.button.label')));
      await app.press(text('partner_page:class_schedule.button.label'));
      // Found by the id of the class, so the card needs no translated text.
      const card = app.see(
        `result-item-${nextClass('ironworks-gym', ({ startsAt }) => startsAt > MORNING.getTime()).id}`,
      );
      await look(card);
      await card.click();
      await look(app.seeText(text('booking:class_slot_details.action.book')));
      await app.press(text('booking:class_slot_details.action.book'));
      await look(app.seeText(text('booking:class_slot_details.tag.reserved.label')));
      await app.press(text('booking:class_slot_details.action.check_in'));
      await look(app.see('check-in-steps-PENDING'));
      await app.passMinutes(6);
      await look(app.see('check-in-steps-CONFIRMED'));
    });
  });
}
