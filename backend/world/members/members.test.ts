/*
 * Tests plans, families, favourites and app activations on a fresh `stillWorld()` for each case.
 * Its clock moves only with `wait`, which is why times can be compared exactly. `got` takes the
 * value out of a successful outcome, and `refusal` gives the reason of a refused one. Members are
 * picked by handle and start in different states, so a test's first lines often depend on whether
 * that member already has a plan, a pause or a suspension.
 */
import { upcomingBookings } from '../attendance/booking-status';
import { book } from '../attendance/bookings';
import { partnerOf } from '../catalogue/partners';
import { DAY } from '../local-time';
import { got, must, stillWorld } from '../testing';
import { activateApp, activatedApps } from './activations';
import { familyOf, inviteToFamily, removeFromFamily } from './family';
import { favouritesOf, setFavourite } from './favourites';
import type { Member } from './member';
import {
  cancelPlan,
  choosePlan,
  pausePlan,
  payNow,
  planOf,
  repurchasablePlan,
  resumePlan,
  undoCancellation,
} from './subscription';

describe('plans', () => {
  test('a first plan has its free days, can be left without paying, and be bought again', () => {
    const { world, who, wait, refusal } = stillWorld();
    const mem = who('mem');
    expect(got(choosePlan(world, mem, 'plan-flow'))).toMatchObject({
      status: 'ACTIVE',
      inTrial: true,
    });
    expect(got(cancelPlan(world, mem))).toMatchObject({
      status: 'CANCELLATION_SCHEDULED',
      isUsable: true,
    });
    expect(got(undoCancellation(world, mem)).status).toBe('ACTIVE');

    // The clock hasn't moved since the plan was chosen, so the free days end exactly 7 days from
    // now. Cancelling and undoing must not have shifted that.
    const paidFrom = Date.now() + 7 * DAY;
    expect(planOf(world, mem)?.renewsAt).toBe(paidFrom);
    // At the very moment of renewal the next period already counts: the date is day 7 + 30 = 37,
    // not day 7.
    expect(planOf(world, mem, paidFrom)?.renewsAt).toBe(paidFrom + 30 * DAY);
    got(cancelPlan(world, mem));
    wait(7 * DAY);
    // A plan cancelled in its free days ends with them, before any paid period. It can't be undone
    // any more, only bought again, and then without free days.
    expect(planOf(world, mem)).toBeNull();
    expect(refusal(() => undoCancellation(world, mem))).toBe('no-plan');
    expect(repurchasablePlan(world, mem)?.id).toBe('plan-flow');
    expect(got(choosePlan(world, mem, 'plan-flow'))).toMatchObject({
      status: 'ACTIVE',
      inTrial: false,
    });
  });

  test('a dearer plan starts at once, a cheaper one with the next period', () => {
    const { world, who, wait } = stillWorld();
    const sub = who('sub');
    expect(got(choosePlan(world, sub, 'plan-summit')).planId).toBe('plan-summit');
    // The outcome still names the dearer plan, because the cheaper one is only scheduled until the
    // period is over.
    expect(got(choosePlan(world, sub, 'plan-stride'))).toMatchObject({
      planId: 'plan-summit',
      status: 'DOWNGRADE_SCHEDULED',
    });
    wait(30 * DAY);
    expect(planOf(world, sub)).toMatchObject({ planId: 'plan-stride', status: 'ACTIVE' });
    expect(got(choosePlan(world, sub, 'plan-flow')).planId).toBe('plan-flow');
  });

  test('a pause begins and ends with the clock, or when the member resumes', () => {
    const { world, who, wait } = stillWorld();
    // The pause lasts 7 days and starts in 2, so it runs from day 2 to day 9. The waits below land
    // exactly on both ends.
    expect(got(pausePlan(world, who('sub'), 7, 2))).toMatchObject({
      status: 'PAUSE_SCHEDULED',
      isUsable: true,
    });
    wait(2 * DAY);
    expect(planOf(world, who('sub'))).toMatchObject({ status: 'PAUSED', isUsable: false });
    wait(7 * DAY);
    expect(planOf(world, who('sub'))?.status).toBe('ACTIVE');
    expect(got(resumePlan(world, who('pau'))).status).toBe('ACTIVE');
  });

  test('paid time and free days stand still during a pause, however it ends', () => {
    const { world, who, wait } = stillWorld();
    const [sub, mem, pau] = [who('sub'), who('mem'), who('pau')];
    const daysLeft = (member: Member) => (must(planOf(world, member)).renewsAt - Date.now()) / DAY;
    got(choosePlan(world, mem, 'plan-flow'));
    wait(3 * DAY);
    const paid = daysLeft(sub);
    for (const member of [sub, mem]) got(pausePlan(world, member, 30));
    // `mem` has used 3 of 7 free days, so 4 are left. The pause of 30 days is added at once to
    // both renewal dates.
    expect([daysLeft(sub), daysLeft(mem)]).toEqual([paid + 30, 4 + 30]);
    wait(10 * DAY);
    got(resumePlan(world, sub));
    // Resuming after 10 of 30 days takes the other 20 off again: paid + 30 - 10 - 20 = paid. `mem`
    // stays paused, so only the 10 days that passed are gone from its 34.
    expect([daysLeft(sub), daysLeft(mem)]).toEqual([paid, 4 + 20]);
    expect(planOf(world, mem)).toMatchObject({ status: 'PAUSED', inTrial: true });
    wait(20 * DAY);
    // The pause is over now and the 4 free days are still unused. They run out in the next wait,
    // and the first paid period of 30 days begins.
    expect([planOf(world, mem)?.inTrial, daysLeft(mem)]).toEqual([true, 4]);
    wait(4 * DAY);
    expect([planOf(world, mem)?.inTrial, daysLeft(mem)]).toEqual([false, 30]);

    got(resumePlan(world, pau));
    const left = daysLeft(pau);
    got(pausePlan(world, pau, 30));
    wait(5 * DAY);
    // Cancelling ends the pause at once. The 5 paused days cost no paid time and the 25 remaining
    // ones are dropped, so the plan ends `left` days from now.
    expect(got(cancelPlan(world, pau))).toMatchObject({
      status: 'CANCELLATION_SCHEDULED',
      isUsable: true,
      cancellation: { at: Date.now() + left * DAY },
    });
    wait(left * DAY);
    expect(planOf(world, pau)).toBeNull();
  });

  describe('what a cancellation stops', () => {
    // Prepares one member each with a scheduled downgrade, a scheduled pause and a running pause,
    // then cancels all three plans. The arrays follow the order `sub`, `own`, `pau`. `states`
    // reads the plans afresh on each call, while `before` is the picture taken ahead of the
    // cancellations.
    function cancelled() {
      const still = stillWorld();
      const { world, who } = still;
      const [sub, own, pau] = [who('sub'), who('own'), who('pau')];
      got(choosePlan(world, sub, 'plan-stride'));
      got(pausePlan(world, own, 7, 2));
      const all = [sub, own, pau];
      const states = () =>
        all.map((member) => {
          const { status, planId, renewsAt, pause, downgrade } = must(planOf(world, member));
          return { status, planId, renewsAt, until: pause?.until, downgrade };
        });
      const before = states();
      for (const member of all) got(cancelPlan(world, member));
      const keep = () => all.map((member) => got(undoCancellation(world, member)).status);
      return { ...still, sub, own, pau, before, states, keep };
    }

    test('goes on if it is undone, once or twice', () => {
      const { before, states, keep } = cancelled();
      const statuses = ['DOWNGRADE_SCHEDULED', 'PAUSE_SCHEDULED', 'PAUSED'];
      // The second call undoes nothing, as no cancellation is left, but must still succeed with
      // the same statuses.
      expect([keep(), keep()]).toEqual([statuses, statuses]);
      expect(states()).toEqual(before);
    });

    test('has gone on meanwhile: a pause is shorter then, or over', () => {
      const { world, own, pau, before, states, keep, wait } = cancelled();
      wait(3 * DAY);
      expect(keep()).toEqual(['DOWNGRADE_SCHEDULED', 'PAUSED', 'PAUSED']);
      // Paid time ran on while the plans were cancelled, so the renewal comes earlier by the
      // paused days that were missed. The pause of `own` was due on day 2, so by day 3 it missed
      // one day; `pau` missed all three.
      const missed = [0, DAY, 3 * DAY];
      expect(states().map(({ renewsAt }, n) => must(before[n]).renewsAt - renewsAt)).toEqual(
        missed,
      );

      for (const member of [own, pau]) got(cancelPlan(world, member));
      // It is day 10 now. The pause of `own` kept its end on day 9 and is over, while that of
      // `pau` still runs.
      wait(7 * DAY);
      expect(keep()).toEqual(['DOWNGRADE_SCHEDULED', 'ACTIVE', 'PAUSED']);
    });

    test('is given up for a class that was booked since', () => {
      const { world, pau, keep, slot } = cancelled();
      // The cancelled plan is usable, so a class can be booked in what was paused time. Bringing
      // the pause back would clash with it; `own`, who booked nothing, gets the pause back.
      got(book(world, pau, slot('ironworks-gym', '10:00', 1).id));
      expect(keep()).toEqual(['DOWNGRADE_SCHEDULED', 'PAUSE_SCHEDULED', 'ACTIVE']);
      expect(upcomingBookings(world, pau)).toHaveLength(1);
    });

    test('is no part of a new plan', () => {
      const { world, sub, own, pau, wait } = cancelled();
      // `pau` replaces the plan while its cancellation is still pending, the other two 30 days
      // later. The last wait gives a leftover pause or downgrade time to show up.
      got(choosePlan(world, pau, 'plan-summit'));
      wait(30 * DAY);
      for (const member of [sub, own]) got(choosePlan(world, member, 'plan-peak'));
      wait(30 * DAY);
      for (const member of [sub, own, pau])
        expect(planOf(world, member)).toMatchObject({ status: 'ACTIVE', downgrade: null });
    });
  });

  test('a smaller plan begins with the next payment, also if a pause moves it', () => {
    const { world, who, wait } = stillWorld();
    const sub = who('sub');
    got(choosePlan(world, sub, 'plan-stride'));
    const due = () => must(planOf(world, sub));
    got(pausePlan(world, sub, 30));
    // `due` reads the plan again each time. The downgrade has to move with the renewal in both
    // directions: later by the pause, then earlier when the pause is cut short after a day.
    expect(due().downgrade?.at).toBe(due().renewsAt);
    wait(DAY);
    got(resumePlan(world, sub));
    expect(due().downgrade?.at).toBe(due().renewsAt);
  });

  test('only paying lifts a suspension, and not one for fraud', () => {
    const { world, who, refusal } = stillWorld();
    const sus = who('sus');
    expect(refusal(() => choosePlan(world, sus, 'plan-summit'))).toBe('plan-suspended');
    expect(got(payNow(world, sus)).status).toBe('ACTIVE');
    // Written straight into the subscription, which `payNow` has just made active again, to get a
    // suspension with this reason.
    must(sus.subscription).suspension = { at: 0, reason: 'FRAUD' };
    expect(refusal(() => payNow(world, sus))).toBe('not-allowed');
    expect(refusal(() => cancelPlan(world, sus))).toBe('not-allowed');
  });

  test('what cannot be had is refused', () => {
    const { world, who, refusal } = stillWorld();
    expect(refusal(() => choosePlan(world, who('ine'), 'plan-flow'))).toBe('not-eligible');
    expect(refusal(() => choosePlan(world, who('mem'), 'plan-gold'))).toBe('unknown-plan');
    expect(refusal(() => pausePlan(world, who('mem'), 7))).toBe('no-plan');
    // NaN is false in every comparison, so a check that only looks for periods too short or too
    // long would let it through.
    expect(refusal(() => pausePlan(world, who('sub'), Number.NaN))).toBe('bad-period');
    expect(refusal(() => pausePlan(world, who('nut'), 7))).toBe('not-allowed');
    expect(refusal(() => cancelPlan(world, who('nut')))).toBe('not-allowed');
  });
});

describe('families', () => {
  test('an invitation keeps a place, and lets in at once whoever has an account', () => {
    const { world, who, refusal } = stillWorld();
    const invite = (email: string) => inviteToFamily(world, who('sub'), { name: 'Priya', email });
    // The address is trimmed and put in lower case, so the second call returns the very same
    // invitation and takes no further place.
    expect(got(invite(' AUNT@example.test'))).toBe(got(invite('aunt@example.test')));
    expect(refusal(() => invite('own@kestova.test'))).toBe('already-in');
    expect(refusal(() => invite('nobody'))).toBe('bad-email');
    // `ine` has an account but no employer, so the invitation is answered within the call and
    // turns into a membership. With `fam` and the aunt's open invitation, 3 of 3 places are taken.
    got(invite('ine@kestova.test'));
    expect(refusal(() => invite('uncle@example.test'))).toBe('family-full');

    // `familyOf` filters `world.members` and keeps its order, so `ine` comes first despite joining
    // later.
    expect(familyOf(world, who('sub'))).toMatchObject({
      free: 0,
      members: [who('ine'), who('fam')],
    });
    // Joining gave `ine` the holder's employer, and with it the right to choose a plan. It doesn't
    // make `ine` an employee, so inviting others is still refused.
    expect(choosePlan(world, who('ine'), 'plan-flow').ok).toBe(true);
    expect(refusal(() => inviteToFamily(world, who('ine'), { name: 'A', email: 'a@b.test' }))).toBe(
      'not-an-employee',
    );
  });

  test('a family member whom the plan holder removes keeps the plan until the paid period ends', () => {
    const { world, who, wait, refusal } = stillWorld();
    const fam = who('fam');
    // The id is looked up only within the given holder's family, so nobody can remove a member of
    // another one.
    expect(refusal(() => removeFromFamily(world, who('own'), fam.id))).toBe('not-found');
    got(removeFromFamily(world, who('sub'), fam.id));
    expect(must(planOf(world, fam)).isUsable).toBe(true);
    // This cancellation came from the removal and is marked as one that can't be undone. Only
    // joining a family again lifts it.
    expect(refusal(() => undoCancellation(world, fam))).toBe('not-allowed');
    wait(30 * DAY);
    expect(planOf(world, fam)).toBeNull();
    expect(refusal(() => choosePlan(world, fam, 'plan-flow'))).toBe('not-eligible');
  });

  test('the plan of a family member who is invited back in time goes on, unless they cancelled it', () => {
    const { world, who, wait, refusal } = stillWorld();
    const [sub, fam] = [who('sub'), who('fam')];
    // `fam` has an account and no employer after a removal, so the invitation is answered
    // immediately and no login is needed.
    const inviteBack = () => got(inviteToFamily(world, sub, { name: 'Emil', email: fam.email }));
    got(removeFromFamily(world, sub, fam.id));
    inviteBack();
    expect(planOf(world, fam)?.status).toBe('ACTIVE');

    got(choosePlan(world, fam, 'plan-stride'));
    got(removeFromFamily(world, sub, fam.id));
    inviteBack();
    expect(planOf(world, fam)?.status).toBe('DOWNGRADE_SCHEDULED');

    got(cancelPlan(world, fam));
    // `removeFromFamily` leaves an existing cancellation as it is. Being invited back therefore
    // doesn't continue the plan, but lets `fam` undo the cancellation, and the downgrade scheduled
    // earlier is still there.
    got(removeFromFamily(world, sub, fam.id));
    expect(refusal(() => undoCancellation(world, fam))).toBe('not-allowed');
    inviteBack();
    expect(planOf(world, fam)?.status).toBe('CANCELLATION_SCHEDULED');
    expect(got(undoCancellation(world, fam)).status).toBe('DOWNGRADE_SCHEDULED');

    got(removeFromFamily(world, sub, fam.id));
    wait(30 * DAY);
    // The plan has run out by now, so there is nothing to continue. Joining again only makes `fam`
    // eligible for a new one.
    inviteBack();
    expect(planOf(world, fam)).toBeNull();
    expect(choosePlan(world, fam, 'plan-flow').ok).toBe(true);
  });
});

test('a favourite is kept once, and taken back only for who takes it back', () => {
  const { world, who, refusal } = stillWorld();
  const gym = { kind: 'PARTNER', id: partnerOf('ironworks-gym').id } as const;
  // `mem` likes the gym twice to show that no second entry appears; `nut` likes it too, so that
  // taking it back could wrongly hit the entry of `mem`.
  for (const name of ['mem', 'mem', 'nut'] as const) got(setFavourite(world, who(name), gym, true));
  got(setFavourite(world, who('nut'), gym, false));
  expect(favouritesOf(world, who('mem'), 'PARTNER')).toMatchObject([gym]);
  expect(favouritesOf(world, who('nut'), 'PARTNER')).toEqual([]);
  // A partner's id is looked up among the apps here and finds none.
  expect(refusal(() => setFavourite(world, who('mem'), { ...gym, kind: 'APP' }, true))).toBe(
    'not-found',
  );
});

test('an app is activated once, with a plan that includes it', () => {
  const { world, who, refusal } = stillWorld();
  got(activateApp(world, who('sub'), 'activate-lowlamp'));
  got(activateApp(world, who('sub'), 'activate-lowlamp'));
  // `stillpond` was active before the test. The newest comes first, and the repeated activation
  // added no second `lowlamp`.
  expect(activatedApps(world, who('sub')).map(({ slug }) => slug)).toEqual([
    'lowlamp',
    'stillpond',
  ]);
  expect(refusal(() => activateApp(world, who('sub'), 'activate-open-chair'))).toBe('not-in-plan');
  expect(refusal(() => activateApp(world, who('pau'), 'activate-lowlamp'))).toBe('plan-paused');
  // This is the app's slug and not its activation key.
  expect(refusal(() => activateApp(world, who('sub'), 'lowlamp'))).toBe('not-found');
});
