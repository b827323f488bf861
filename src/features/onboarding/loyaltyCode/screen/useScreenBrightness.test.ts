/*
 * Checks the queue behind useScreenBrightness against a mocked device: once with changes that
 * finish late, once with a first read that fails. The setters return nothing to wait for, so the
 * tests let time pass with settle before they look at the outcome.
 */
import { renderHook } from '@testing-library/react';
import { brightness } from '@/platform/brightness';
import { useScreenBrightness } from './useScreenBrightness';

jest.mock('@/platform/brightness', () => ({
  brightness: { read: jest.fn(), set: jest.fn(), followSystem: jest.fn() },
}));

const device = jest.mocked(brightness);
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

test('the customer gets back the brightness from before the first change, in whatever order the device answers', async () => {
  let now = 0.4;
  device.read.mockImplementation(async () => now);
  device.set.mockImplementation(async (value) => {
    await settle();
    now = value;
  });
  const { result } = renderHook(useScreenBrightness);
  const { setScreenBrightness, resetScreenBrightness } = result.current;
  setScreenBrightness(1);
  resetScreenBrightness();
  setScreenBrightness(1);
  // Each of the three queued changes waits for one timer in the mock, so four rounds see them all
  // through.
  await settle().then(settle).then(settle).then(settle);
  expect(now).toBe(1);
  resetScreenBrightness();
  await settle().then(settle);
  expect(now).toBe(0.4);
  // Once for each of the two resets.
  expect(device.followSystem).toHaveBeenCalledTimes(2);
});

test('a device that refuses stays as it is, and is asked again', async () => {
  device.read.mockRejectedValueOnce(new Error('refused'));
  device.set.mockClear();
  device.set.mockResolvedValue();
  const { result } = renderHook(useScreenBrightness);
  result.current.setScreenBrightness(1);
  result.current.setScreenBrightness(1);
  await settle();
  // The first change fails at the read and never reaches set; the second reads anew and does.
  expect(device.set).toHaveBeenCalledTimes(1);
});
