import { act, renderHook } from '@testing-library/react';
import { AppStorage } from './appStorage';
import {
  useAppStorageArray,
  useAppStorageBoolean,
  useAppStorageDate,
  useAppStorageNumber,
  useAppStorageString,
} from './useAppStorage';

beforeEach(() => AppStorage.clearStorage());

test.each([
  ['an empty text counts as none', '', () => useAppStorageString('key', 'default'), 'default'],
  ['no text and no default', undefined, () => useAppStorageString('key'), null],
  ['zero is a value', 0, () => useAppStorageNumber('key', 5), 0],
  ['false is a value', false, () => useAppStorageBoolean('key', true), false],
  ['a text that is no JSON', '[1,', () => useAppStorageArray('key', [7]), [7]],
  ['a stored list', '[1]', () => useAppStorageArray('key', [7]), [1]],
  [
    'a date is a text, the default one too',
    '{{{',
    () => useAppStorageDate('key', new Date(0)),
    '1970-01-01T00:00:00.000Z',
  ],
])('%s', (_name, stored, useBinding, expected) => {
  if (stored !== undefined) AppStorage.setString('key', stored);
  expect(renderHook<readonly [unknown, unknown], unknown>(useBinding).result.current[0]).toEqual(
    expected,
  );
});

test('follows every writer, another tab included', () => {
  const { result } = renderHook(() => useAppStorageArray<number>('key'));
  act(() => result.current[1]([1]));
  expect(AppStorage.getString('key')).toBe('[1]');
  expect(result.current[0]).toEqual([1]);

  act(() => AppStorage.setString('key', '[2]'));
  expect(result.current[0]).toEqual([2]);

  localStorage.setItem('AppStorage/key', '[3]');
  act(() => {
    window.dispatchEvent(
      new StorageEvent('storage', { key: 'AppStorage/key', storageArea: localStorage }),
    );
  });
  expect(result.current[0]).toEqual([3]);
});
