/*
 * Checks through the backend's own queries who may manage a challenge, that the list of open
 * challenges stays filled, and how the profile groups them. Each test talks to a backend started
 * just before it and closed after it, and compares whole answers or the world's state.
 */
import { startBackend } from '../../testing';
import { seededChallenges } from '../../world/seed/challenges';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeEach(async () => {
  backend = await startBackend();
});
afterEach(() => backend.close());

const challengeId = `challengeId: "${seededChallenges.owned}"`;

test('only its owner manages a challenge, and only participants see private scores', async () => {
  const { challenges } = await backend.world();
  // The second request's person serves as the target of the calls below.
  const asking = challenges.find(({ id }) => id === seededChallenges.owned)?.requests[1]?.personId;
  const answer = `input: { ${challengeId}, userId: "${asking}" }`;
  // These five report a refusal as data, a `ChallengeFail`, so one expected value fits them all
  // once the alias `it` evens out the field names.
  for (const [kind, field] of [
    ['query', `listChallengeRequests(input: { ${challengeId}, offset: 0, limit: 9 })`],
    ['mutation', `acceptJoinRequest(${answer})`],
    ['mutation', `deleteJoinRequest(${answer})`],
    ['mutation', `exportLeaderboard(input: { ${challengeId} })`],
    ['mutation', `deleteChallenge(input: { ${challengeId} })`],
  ]) {
    const refusal = await backend.ask(
      'pau',
      `${kind} { it: ${field} { ... on ChallengeFail { exception } } }`,
    );
    expect(refusal).toEqual({ data: { it: { exception: 'NOT_OWNER' } } });
  }
  // These two have no failure type in their result, so the refusal arrives as a GraphQL error. The
  // second names another person's id, which is refused before any joining is tried.
  for (const document of [
    `{ challengeUserRanking(${challengeId}) { rankings { userName } } }`,
    `mutation { joinInChallenge(${challengeId}, eligibilityId: "${asking}") { userId } }`,
  ]) {
    expect(await backend.ask('pau', document)).toHaveProperty(
      'errors.0.extensions.code',
      'FORBIDDEN',
    );
  }
  // Catches a call that answers with a refusal but changes a challenge all the same.
  expect((await backend.world()).challenges).toEqual(challenges);
});

test('years later there are still challenges to join, one round of each', async () => {
  // The offset is in minutes: 1000 days are 1,440,000 of them.
  await backend.send('PATCH', '/control/clock', { offsetMinutes: 1000 * 24 * 60 });
  const open = `{ list: listEligibleChallenges(filters: { status: ["available"] }) {
    ... on ListEligibleChallengesSuccess { eligibleChallenges { challengeId } }
  } }`;
  const answer = await backend.ask('sub', open);
  expect(answer).toHaveProperty('data.list.eligibleChallenges.length', 5);
  // Asking twice must not add or swap rounds.
  expect(await backend.ask('sub', open)).toEqual(answer);
});

test('the profile shows a member who only asked to join neither as taking part nor as free to join', async () => {
  const card = '{ challengeId }';
  const document = `query ($settings: JSONObject) { profilePerformance { sections {
    ... on ListEligibleChallengesProfilePerformance {
      sectionData(maxChallengesSize: 99, challengesSettings: $settings) {
        ... on ListEligibleChallengesSuccess {
          eligibleChallenges { challengeId status { value } }
          highlightedChallenge ${card} participatingChallenges ${card} nextMovesChallenges ${card}
        }
      }
    }
  } } }`;
  const settings = { enableHighlightedChallenge: true, enableChallengeProfileSections: true };
  const answer = JSON.stringify(await backend.ask('pau', document, { settings }));
  // Splitting at the id gives two pieces exactly when it occurs once. That one place must be the
  // eligible list, where `status` follows the id, so the three other lists cannot contain it.
  const places = answer.split(seededChallenges.owned);
  expect(places).toHaveLength(2);
  expect(places[1]).toMatch(/^","status":{"value":"pendingApproval"}/);
});
