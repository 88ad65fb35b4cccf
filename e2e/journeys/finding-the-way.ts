import assert from 'node:assert/strict';
import type { Journey, MemberName, Stage } from '../stage';
import { screen, signIn } from '../steps';

const uuid = '7d9f1f2e-0c55-4a6e-9a2b-3f1f6f0c9a11';

const firstScreens: { member: MemberName; who: string; first: string }[] = [
  { member: 'mem', who: 'A member without a plan starts with the plans', first: 'FindAPlan' },
  { member: 'ine', who: 'Somebody without a company starts with the plans', first: 'FindAPlan' },
  { member: 'nut', who: 'A member with apps only starts with the apps', first: 'AppsList' },
  { member: 'old', who: 'A member of the older service is told so', first: 'Feedback' },
];

async function restart(stage: Stage, link?: string) {
  await stage.open(link);
  await stage.page.waitForTimeout(500);
}

export default [
  ...firstScreens.map(({ member, who, first }) => ({
    name: who,
    async run(stage: Stage) {
      await stage.flags({ enable_nutrition_exclusive_flow: 'true' });
      await signIn(stage, member);
      await screen(stage, first);
      if (first !== 'FindAPlan') return;
      await stage.follow('vantora://explore');
      // Explore belongs to members of a company; for anybody else the link ends quietly.
      if (member === 'mem') await screen(stage, 'Explore');
      else await stage.page.waitForTimeout(2000);
      await screen(stage, member === 'mem' ? 'Explore' : 'FindAPlan');
    },
  })),
  {
    name: 'Links lead through the open app and open the closed one',
    async run(stage) {
      await signIn(stage, 'sub');
      await stage.see('TabContainer').waitFor();
      const links = {
        [`vantora://badge-details?id=${uuid}`]: 'BadgeDetails',
        'vantora://vantora/settings': 'Settings',
        'vantora://home?initialRoute=profile': 'Profile',
        'vantora://partner/12': 'PartnerPage',
        'vantora://profile': 'Profile',
        'vantora://app': 'Attendance',
      };
      for (const [link, name] of Object.entries(links)) {
        await stage.follow(link);
        await screen(stage, name);
      }
      // The last one starts the app anew, which must not follow it a second time.
      await stage.page.waitForTimeout(1500);
      const views = await stage.log('view');
      assert.equal(views.filter(({ name }) => name === 'Claim').length, 2);
      await restart(stage, 'vantora://partner/12');
      await screen(stage, 'PartnerPage');
      await stage.page.getByRole('button', { name: 'Back' }).last().click();
      await screen(stage, 'Attendance');
      await restart(stage, 'vantora://home?initialRoute=Profile');
      await screen(stage, 'Profile');
    },
  },
  {
    name: 'A red dot marks news behind the profile tab until it was seen',
    async run(stage) {
      await stage.member('sub', { familyMemberEntryPoint: true });
      await signIn(stage, 'sub');
      await stage.see('notification-badge').waitFor();
      await stage.see('TabItem2').click();
      await stage.see('notification-badge').waitFor({ state: 'detached' });
      const clicked = await stage.event('tab_bar_clicked');
      assert.equal(clicked.label, 'profile');
      assert.equal(clicked.current_page, 'check_in');
      await restart(stage);
      await stage.see('TabContainer').waitFor();
      assert.equal(await stage.see('notification-badge').count(), 0);
    },
  },
  {
    name: 'An app that is too old asks for an update and offers nothing else',
    async run(stage) {
      await stage.flags({ min_app_version: '2' });
      // Whether the first start hears of the minimum in time is a matter of luck.
      const answer = stage.page.waitForResponse(/remote-config/);
      await stage.open();
      await (await answer).finished();
      await stage.page.waitForTimeout(500);
      await stage.open();
      await stage.seeText('Update needed').waitFor();
      assert.equal(await stage.page.getByRole('button').count(), 1);
    },
  },
  {
    name: 'A system that is too old gets a warning and a way on',
    async run(stage) {
      await stage.flags({ min_android_version: '99', min_ios_version: '99' });
      await signIn(stage, 'sub');
      await stage.seeText(/requires .+ 99 or newer/).waitFor();
      await stage.seeText('Ok, got it').click();
      await stage.see('TabContainer').waitFor();
    },
  },
] satisfies Journey[];
