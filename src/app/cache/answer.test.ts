import { allOf, type Answer, type Condition, isNo, isYes, toAnswer } from './answer';

const retry = jest.fn();
const yes: Answer<boolean> = { is: 'some', value: true };
const no: Answer<boolean> = { is: 'some', value: false };
const unknown: Answer<boolean> = { is: 'unknown' };
const failed: Answer<boolean> = { is: 'failed', retry };

test.each<[Condition[], Answer<boolean>]>([
  [[true, yes], yes],
  [[true, unknown], unknown],
  [[unknown, failed], failed],
  // Whatever the others turn out to be.
  [[failed, false], no],
  [[unknown, no, failed], no],
])('all of %j: %j', (conditions, answer) => expect(allOf(...conditions)).toEqual(answer));

test.each([
  [
    { data: 'a', isError: true },
    { is: 'some', value: 'a' },
  ],
  [{ data: false }, { is: 'some', value: false }],
  [{ data: [] }, { is: 'none' }],
  [{ data: null }, { is: 'none' }],
  [{ isError: true }, { is: 'failed', retry }],
  [{ isPaused: true }, { is: 'failed', retry, isPaused: true }],
  [{ isLoading: true }, { is: 'unknown' }],
  // Nobody asks, since there is nothing to ask for.
  [{}, { is: 'none' }],
])('%j is the answer %j', (query, answer) => {
  const all = { data: undefined, isError: false, isLoading: false, refetch: retry, ...query };
  expect(toAnswer(all as never)).toEqual(answer);
});

test('what is unknown is neither yes nor no', () => {
  expect([unknown, failed].map((each) => isYes(each) || isNo(each))).toEqual([false, false]);
});
