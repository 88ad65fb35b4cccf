/*
 * Plays the behaviour of the photo viewer, a lone photo and a waiting button as journeys on a
 * given stage. A run fails by throwing, either from a wait that times out or from an assertion.
 */
import assert from 'node:assert/strict';
import { swipe } from '../finger';
import type { Journey, Stage } from '../stage';

const show = ({ page, origin }: Stage, section: string) =>
  page.goto(`${origin}/?section=${section}`);

/** What components do when they are used, as far as no screen of the app shows it. */
export default [
  {
    name: 'A pressed photo opens large, and a swipe leads to the next',
    async run(stage) {
      const { page } = stage;
      await show(stage, 'Photos');
      await stage.seeText('1/7').waitFor();
      await page.getByRole('button', { name: '5/7' }).first().click();
      await stage.seeText('5/7').waitFor();
      // count() doesn't wait, so it has to follow the wait for the opened photo.
      assert.equal(await stage.see('dots-container').getByTestId('dot-item').count(), 7);

      const dots = await stage.see('dots-container').boundingBox();
      assert.ok(dots);
      // Swipes above the dots, to the left: with dots 100 pixels wide the finger goes from 90 to
      // 20.
      const y = dots.y - 150;
      await swipe(page, { x: dots.x + dots.width * 0.9, y }, { x: dots.x + dots.width * 0.2, y });
      await stage.seeText('6/7').waitFor();
    },
  },
  {
    name: 'A single photo is not counted',
    async run(stage) {
      await show(stage, 'OnePhoto');
      // Without this wait, the count of 0 below would also hold for a page that hasn't drawn
      // anything yet.
      await stage.page.getByRole('img', { name: '1/1' }).first().waitFor();
      assert.equal(await stage.see('dots-container').count(), 0);
    },
  },
  {
    name: 'A button that waits says so and cannot be pressed again',
    async run(stage) {
      await show(stage, 'Waiting');
      const action = stage.see('action');
      // Taken before the press, to prove at the end that the button keeps its place and size while
      // it waits.
      const before = await action.boundingBox();
      await action.getByRole('button', { name: 'Activate' }).click();
      await action.getByRole('progressbar', { name: 'Loading' }).click();
      // The counts below look once and at once, so the waiting state must have been reached.
      await stage.see('loading').waitFor();
      assert.equal(await action.getByText('Activate').count(), 0);
      assert.equal(await action.getByRole('button').count(), 0);
      assert.deepEqual(await action.boundingBox(), before, 'nothing moves');
    },
  },
] satisfies Journey[];
