import { getDueWelcome, WELCOME_FEATURES } from './dueWelcome';

const [delivery, favorites, codes] = WELCOME_FEATURES;
const seenAt = new Date(2026, 2, 2, 10);
const almostAWeekLater = new Date(2026, 2, 9, 9, 59);
const aWeekLater = new Date(2026, 2, 9, 10);

test.each([
  ['never seen', null, [], aWeekLater, 'general'],
  ['a minute less than a week', seenAt, [], almostAWeekLater, []],
  ['a week', seenAt, [], aWeekLater, [delivery, favorites, codes]],
  ['a week, after a restart', seenAt.toISOString(), [favorites], aWeekLater, [delivery, codes]],
  ['all seen', seenAt, [codes, delivery, favorites], aWeekLater, []],
  ['the clock was set back', aWeekLater, [], seenAt, []],
])('%s', (_, generalSeenAt, seenIds, now, due) => {
  const seen = {
    pektoGenericWelcomeCarouselSeenAt: generalSeenAt,
    pektoFeatureWelcomeCarouselSeenIds: seenIds,
  };
  expect(getDueWelcome(seen, now)).toEqual(due);
});
