/** @jest-environment node */
import { dropToken, getToken, initImperva } from './antiBot';

const challengeUrl = 'https://gateway.example/challenge';
let isAway = false;
let asked = 0;

beforeEach(async () => {
  jest.useFakeTimers();
  asked = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    asked += 1;
    if (isAway) throw new TypeError('Network request failed');
    return Response.json({ token: `token ${asked}` });
  });
  await initImperva({ challengeUrl, isPlayed: true });
});
afterEach(() => jest.useRealTimers());

test('one token serves all requests of a minute, and no longer than the gateway takes it', async () => {
  expect(await Promise.all([getToken(), getToken()])).toEqual(['token 1', 'token 1']);
  jest.advanceTimersByTime(59_000);
  expect(await getToken()).toBe('token 1');
  jest.advanceTimersByTime(1_000);
  expect(await getToken()).toBe('token 2');
  dropToken();
  expect(await getToken()).toBe('token 3');
});

test('a failure is not kept', async () => {
  isAway = true;
  await expect(getToken()).rejects.toThrow('Network request failed');
  isAway = false;
  expect(await getToken()).toBe('token 2');
});

test('without the vendor’s adapter nobody is asked', async () => {
  await initImperva({ challengeUrl, isPlayed: false });
  expect(await getToken()).toBe('');
  expect(asked).toBe(0);
});
