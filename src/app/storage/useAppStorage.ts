import { useCallback, useMemo, useSyncExternalStore } from 'react';
import { AppStorage } from './appStorage';

/** Single values of `AppStorage` for screens: [value, setter], redrawn whoever changes the value. */

export function useAppStorageString(key: string, defaultValue?: string | null) {
  const stored = useStoredValue(key, AppStorage.storeInstance.getString);
  return [stored || defaultValue || null, useSetter<string>(key)] as const;
}

export function useAppStorageBoolean(key: string, defaultValue: boolean) {
  const stored = useStoredValue(key, AppStorage.storeInstance.getBoolean);
  const set = useCallback((value: boolean) => AppStorage.setString(key, value), [key]);
  return [stored ?? defaultValue, set] as const;
}

export function useAppStorageNumber(key: string, defaultValue?: number | null) {
  const stored = useStoredValue(key, AppStorage.storeInstance.getNumber);
  return [stored ?? defaultValue ?? null, useSetter<number>(key)] as const;
}

/** A date comes back as its ISO text. */
export const useAppStorageDate = (key: string, defaultValue?: Date | string | null) =>
  useAppStorageJson<Date | string | null>(key, defaultValue);

export const useAppStorageArray = <T>(key: string, defaultValue?: T[] | null) =>
  useAppStorageJson<T[] | null>(key, defaultValue);

function useAppStorageJson<T>(key: string, defaultValue: T | undefined) {
  const defaultText = JSON.stringify(defaultValue) ?? null;
  const [text, setText] = useAppStorageString(key, defaultText);
  const parsed = useMemo(() => parse<T>(text) ?? parse<T>(defaultText), [text, defaultText]);
  const set = useCallback((next?: T) => setText(JSON.stringify(next)), [setText]);
  return [parsed?.value, set] as const;
}

function parse<T>(text: string | null): { value: T } | null {
  try {
    return text ? { value: JSON.parse(text) } : null;
  } catch {
    return null;
  }
}

function useStoredValue<T>(key: string, read: (key: string) => T | undefined): T | undefined {
  const subscribe = useCallback(
    (redraw: () => void) => {
      const subscription = AppStorage.storeInstance.addOnValueChangedListener((changedKey) => {
        if (changedKey === key) redraw();
      });
      return () => subscription.remove();
    },
    [key],
  );
  return useSyncExternalStore(subscribe, () => read(key));
}

const useSetter = <T extends string | number>(key: string) =>
  useCallback(
    (value?: T | null) => {
      if (value === null || value === undefined) void AppStorage.removeItem(key);
      else AppStorage.setString(key, value);
    },
    [key],
  );
