/*
 * Checks the state of an attachment while it is edited, and the rule for the day of a purchase.
 * The attachment tests run the hook alone and look at two things: the file to show, and the
 * `input` that would be sent on saving. The rule is tried with a fixed clock.
 */
import { act, renderHook } from '@testing-library/react';
import { purchaseDayRule } from './purchaseRules';
import { useAttachment } from './useAttachment';

const stored = { url: 'https://files/1', type: 'image/png', name: 'old.png' };
/**
 * The same file as `stored`, with only the query part of its address made anew, as after a
 * refetch.
 */
const refetched = { url: 'https://files/1?again', type: 'image/png', name: 'old.png' };
const picked = { uri: 'blob:1', name: 'new.jpeg', type: 'image/jpeg' };

test('a picked photo stays, whatever is heard of the stored one', () => {
  const { result, rerender } = renderHook(useAttachment, { initialProps: stored });
  expect(result.current).toMatchObject({ isChanged: false, file: { name: 'old.png' } });
  // Untouched: not to be mentioned.
  expect(result.current.input).toEqual({ isFileDelete: false });

  act(() => result.current.remove());
  expect(result.current.file).toBeUndefined();
  expect(result.current.input).toEqual({
    file: null,
    isFileDelete: true,
    formerUrl: stored.url,
  });

  act(() => result.current.pick(picked));
  // The stored file arrives again after the customer has picked another. The pick must survive
  // this, or a refetch would undo an edit.
  rerender(refetched);
  expect(result.current.file).toMatchObject(picked);
  expect(result.current.input).toMatchObject({ file: picked, isFileDelete: false });
});

test('a photo that was picked and thrown away again has changed nothing', () => {
  const { result } = renderHook(() => useAttachment(null));
  act(() => result.current.pick(picked));
  expect(result.current.isChanged).toBe(true);
  act(() => result.current.remove());
  expect(result.current).toMatchObject({ isChanged: false, input: { isFileDelete: false } });
});

test('today is a day to buy something, in the morning too', async () => {
  // It is eight in the morning on 31 January, as months count from zero. `nextTick` and
  // `setImmediate` stay real, so that asynchronous validation isn't held up by the faked clock.
  jest.useFakeTimers({ now: new Date(2026, 0, 31, 8), doNotFake: ['nextTick', 'setImmediate'] });
  const rule = purchaseDayRule({ typeError: 'type', max: 'max' });
  // Noon is still four hours ahead, yet the day is accepted because the rule compares days. Noon
  // on 1 February is refused.
  expect(await rule.isValid(new Date(2026, 0, 31, 12))).toBe(true);
  expect(await rule.isValid(new Date(2026, 1, 1, 12))).toBe(false);
  expect(await rule.isValid(undefined)).toBe(false);
  jest.useRealTimers();
});
