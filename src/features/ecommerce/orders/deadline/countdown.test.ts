import { getSecondsLeft, isCountdownShown, toMinutes } from './countdown';

const NOW = Date.parse('2026-03-05T13:30:00Z');

test.each([
  ['no deadline', null, 0, false],
  ['no date', 'soon', 0, false],
  ['a deadline that has passed', '2026-03-05T13:29:00Z', 0, false],
  ['half an hour and a second', '2026-03-05T14:00:01Z', 31, false],
  ['29 minutes and a second', '2026-03-05T13:59:01Z', 30, false],
  ['29 minutes', '2026-03-05T15:59:00+02:00', 29, true],
  ['a second', '2026-03-05T13:30:01.900Z', 1, true],
])('%s', (_name, deadline, minutes, isShown) => {
  const left = toMinutes(getSecondsLeft(deadline, NOW));
  expect([left, isCountdownShown(left)]).toEqual([minutes, isShown]);
});
