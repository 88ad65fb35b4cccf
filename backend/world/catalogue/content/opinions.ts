/*
 * Supplies ready-made review texts with their scores, and the sentences that sum them up. The
 * scored texts are split by how widely they apply: one table names no sport or equipment, one
 * speaks about a coach, and one is keyed by room and may go into details such as racks, springs or
 * lanes. The summaries follow the same split, with one sentence per room and a few general ones to
 * go after it. It is all constant data without logic, and the import is needed for types alone.
 * Because the room tables are records over Room, a new kind of room does not compile until it has
 * both opinions and a summary.
 */
import type { Room } from '../../../pictures/names';

/**
 * The labels exist for the type checker only, so values are read by position: in [3, 'Depends a
 * lot on who is working that day.'] index 0 is the score and index 1 the text. The score is a
 * plain number, and only the rows themselves keep it a whole number from 1 to 5. Within each list
 * the rows run from the highest score to the lowest. Scores of 1 and 2 occur only in the general
 * table; trainers go no lower than 4 and rooms no lower than 3. The arrays are mutable and shared
 * by all importers, so copy one before sorting or shuffling it in place.
 */
type Opinion = [score: number, text: string];

// biome-ignore format: a table
export const ofAnyPlace: Opinion[] = [
  [5, 'I was nervous walking in and forgot about it within five minutes.'],
  [5, 'Spotless, even at the end of the day.'],
  [5, 'Checked in on the pavement and was changed three minutes later. This is how it should work.'],
  [5, 'They remembered my name on my second visit, and my bad knee on the third.'],
  [5, 'Came once because it was raining and near the office. That was in spring and I have not missed a week.'],
  [5, 'Proper hot showers with real pressure. It matters.'],
  [5, 'All ages, all shapes, nobody showing off.'],
  [5, 'Left my watch in the changing room and they had it waiting in an envelope the next day.'],
  [5, 'Best hour of my week.'],
  [5, 'I have tried most places on this side of the river and this is the one I keep coming back to.'],
  [5, 'Brought my dad, who is 71. They looked after him without making a fuss, and he wants to go again.'],
  [5, 'You can tell that the people who work here like it here.'],
  [5, 'Mornings are wonderfully calm.'],
  [5, 'First time back after having a baby. Kind, practical advice and no pressure at all.'],
  [5, 'Worth the extra stop on the tram.'],
  [5, 'No sales talk, no forms to dodge, just a hello and a good session.'],
  [5, 'Three of us come from work on Thursdays now. Much better than the pub, mostly.'],
  [5, 'I sleep better on the days I come here.'],
  [5, 'Even nicer than in the photos.'],
  [5, 'Mentioned a loose hook in the changing room and it was fixed before I left.'],
  [4, 'Really good, just crowded between six and seven.'],
  [4, 'Lovely staff. The lockers are a squeeze if you have a laptop and a winter coat.'],
  [4, 'Took me a while to find the entrance, but no complaints once inside.'],
  [4, 'Would be five stars with one more shower.'],
  [4, 'Does what I need and does it well.'],
  [4, 'Great atmosphere. Come by bike or on foot, the traffic around here is hopeless.'],
  [4, 'A little worn in places, but clean and well run.'],
  [4, 'Good first visit. A sign or two for newcomers would help.'],
  [4, 'Very happy overall. I only wish there were more going on at weekends.'],
  [3, 'Fine at lunchtime, too full for me after work.'],
  [3, 'Good session, but the changing room was cold and the floor was wet.'],
  [3, 'Depends a lot on who is working that day.'],
  [2, 'Nobody at the desk for ten minutes, which was a quarter of my break.'],
  [1, 'No hot water on two visits in a row. I hope it has been mended since.'],
];

// biome-ignore format: a table
export const ofTrainers: Opinion[] = [
  [5, 'Noticed in the first ten minutes what three years of videos had not taught me.'],
  [5, 'Always prepared, always on time, and remembers everything I said last week.'],
  [5, 'Pushes exactly as hard as I can take and not a bit more.'],
  [5, 'My back has stopped hurting. I did not think that was on offer.'],
  [5, 'Explains the reason for everything, so I can carry on by myself between sessions.'],
  [5, 'I have never stuck with anything for six months before.'],
  [4, 'Excellent coaching. The evening slots go quickly.'],
  [4, 'Tough but friendly. Expect homework.'],
];

// biome-ignore format: a table
export const ofRooms: Record<Room, Opinion[]> = {
  weights: [
    [5, 'Enough racks that I have never had to wait, and people put their plates back.'],
    [5, 'A coach fixed my deadlift in two sentences. Twenty kilos up since.'],
    [5, 'Straight bars, good knurling, dumbbells in the right order. Bliss.'],
    [5, 'As a woman lifting alone I feel completely at ease here.'],
    [5, 'Failed a bench press and two strangers were there before I could ask.'],
    [5, 'The music is at a volume where you can still hear your own.'],
    [5, 'Joined a class on a whim and could hardly climb the stairs next day. Recommended.'],
    [5, 'Someone took the time to show me every machine and wrote the seat heights down for me.'],
    [4, 'Great free weights. A second cable station would not go amiss.'],
    [4, 'Gets warm on summer afternoons, otherwise hard to fault.'],
    [4, 'Solid kit. Monday is bench day for the whole town, apparently.'],
    [3, 'Good equipment, but the light dumbbells are always out somewhere.'],
  ],
  functional: [
    [5, 'Never the same workout twice, and there is always a version I can do.'],
    [5, 'Got my first pull-up here at 44. The whole room cheered.'],
    [5, 'The coaches care more about form than about the clock.'],
    [4, 'Brilliant sessions, though I will never love the sled.'],
    [3, 'Fun, but the briefing is quick if you do not know the names of the moves.'],
  ],
  treadmill: [
    [5, 'Took two minutes off my 5K in one winter.'],
    [5, 'I hate treadmills and somehow I like this.'],
    [5, 'Finally learned to row with my legs.'],
    [4, 'Good machines, well kept. Take one near a fan.'],
    [3, 'The intervals were hard to follow from the back row.'],
  ],
  yoga: [
    [5, 'Clear instructions, so I never had to crane my neck to see what was going on.'],
    [5, 'Arrived furious about work, left unable to remember why.'],
    [5, 'I cannot touch my toes and nobody has ever made me feel that I should.'],
    [5, 'The light in that room is reason enough to go.'],
    [4, 'Beautiful classes. The mats are close together when it is full.'],
    [3, 'Slower than I expected from the description.'],
  ],
  pilates: [
    [5, 'Found muscles that I did not know I had been issued with.'],
    [5, 'So few people that it is nearly a private lesson.'],
    [5, 'My physio sent me and now asks what I have been doing.'],
    [4, 'Excellent teaching, but book well ahead.'],
    [3, 'Spent much of my first class working out the springs.'],
  ],
  cycling: [
    [5, 'Forty-five minutes felt like fifteen. What a playlist.'],
    [5, 'They set the bike up properly and my knees have never been happier.'],
    [5, 'Dark enough that nobody can see you suffer.'],
    [4, 'Great ride. It is loud, so take the earplugs they offer.'],
    [3, 'Good class, long queue for the showers afterwards.'],
  ],
  boxing: [
    [5, 'Real technique from day one, not aerobics in gloves.'],
    [5, 'The friendliest people I have ever been taught to hit.'],
    [5, 'Nothing clears my head like the last round on the pads.'],
    [4, 'Top coaching. Buy your own gloves sooner rather than later.'],
    [3, 'The warm-up alone finished me. Could be gentler on first-timers.'],
  ],
  pool: [
    [5, 'Had a lane to myself at two in the afternoon.'],
    [5, 'Clear water, just the right temperature for lengths.'],
    [5, 'Four sessions of the stroke clinic and I can breathe on both sides.'],
    [5, 'The lifeguards keep the lanes sorted by speed, politely.'],
    [5, 'Aqua Fit is much harder than it looks, and much funnier.'],
    [4, 'Lovely swim. The hair dryers are more of a suggestion.'],
    [4, 'Noisy when the children’s lessons are on, peaceful otherwise.'],
    [3, 'Six to a lane before work is too many.'],
  ],
  court: [
    [5, 'Turned up alone and had three new people to play with by the end.'],
    [5, 'Well-kept courts and a coach with endless patience for my backhand.'],
    [5, 'Had not held a racket since school. Hooked again.'],
    [4, 'Good games, though levels in the group can be far apart.'],
  ],
  spa: [
    [5, 'Fell asleep in the resting room. Highest praise I have.'],
    [5, 'The massage undid a month of laptop.'],
    [5, 'Properly hot, properly cold, properly quiet.'],
    [4, 'Wonderful on a weekday. Saturdays are chattier.'],
    [3, 'Relaxing once I had found a free lounger.'],
  ],
  climbing: [
    [5, 'Clever setting at every grade, even the easiest.'],
    [5, 'Strangers cheer you up the wall. Came for an hour, stayed for three.'],
    [5, 'I am afraid of heights and they were great about it.'],
    [4, 'Great walls. The hire shoes have seen things.'],
  ],
  dance: [
    [5, 'Laughed for an hour and only noticed afterwards that it was exercise.'],
    [5, 'Steps are broken down until everybody has them.'],
    [5, 'Danced at my sister’s wedding without being asked twice.'],
    [4, 'Such fun. The room gets warm, so dress lightly.'],
  ],
};

/**
 * Summaries of reviews for each kind of room. Each is followed by a sentence that fits any partner.
 */
// biome-ignore format: a table
export const praise: Record<Room, string> = {
  weights: 'Members like the well-kept free weights, the short waits for a rack and coaches who help without hovering.',
  functional: 'Varied workouts and careful coaching come up again and again, as does the team spirit.',
  treadmill: 'Runners and rowers say that they have become faster here, and that the machines are well looked after.',
  yoga: 'Members describe a calm room and clear, unhurried teaching that makes beginners feel at home.',
  pilates: 'Small classes and precise corrections stand out, and several members report fewer aches.',
  cycling: 'Riders praise the music, the energy and the care taken over setting up each bike.',
  boxing: 'Members value being taught real technique in a club that is friendlier than they expected.',
  pool: 'Swimmers mention clear water, orderly lanes and classes that improve their stroke.',
  court: 'Players find it easy to come alone, and praise the courts and the patient coaching.',
  spa: 'Guests come for the quiet and the heat, and single out the massages.',
  climbing: 'Climbers enjoy inventive routes at every grade and an encouraging crowd.',
  dance: 'Members say that classes are above all fun, with steps explained until everybody has them.',
};

export const reservations = [
  'The staff are often called welcoming. Some find it crowded after work.',
  'Many mention how clean it is, though a few would like roomier changing rooms.',
  'Newcomers feel well looked after. Mornings are said to be the calmest time.',
];
