import { rememberPersistedStore } from '@/app/store/stopStoring';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { createStore, useStore } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { useShallow } from 'zustand/react/shallow';

type ThemeState = {
  /** Dark colours may apply: they do while the system asks for them as well. */
  experimental__darkModeEnabled: boolean;
  /** Set by the hard reset: from then on nothing of the store is kept. */
  _clearStorage: boolean;
  actions: { experimental__setDarkModeEnabled: (isEnabled: boolean) => void };
};

export const initialState = { experimental__darkModeEnabled: false, _clearStorage: false };

/** A storage of its own: the hard reset empties the app's, and this store must not write itself back there. */
const storage = openKeyValueStore('theme');

const themeStore = createStore<ThemeState>()(
  persist(
    (set) => ({
      ...initialState,
      actions: {
        experimental__setDarkModeEnabled: (isEnabled) =>
          set({ experimental__darkModeEnabled: isEnabled }),
      },
    }),
    {
      name: 'theme-store',
      storage: createJSONStorage(() => ({
        getItem: (name) => storage.getString(name) ?? null,
        setItem: (name, value) => storage.set(name, value),
        removeItem: (name) => storage.delete(name),
      })),
      partialize: ({ _clearStorage, experimental__darkModeEnabled }) =>
        _clearStorage ? undefined : { experimental__darkModeEnabled },
    },
  ),
);

rememberPersistedStore(themeStore);

const useSelectedState = <Selected>(select: (state: ThemeState) => Selected) =>
  useStore(themeStore, useShallow(select));

export const useThemeStore = Object.assign(useSelectedState, themeStore);

export const useThemeActions = () => useThemeStore((state) => state.actions);

export const useIsExperimentalDarkModeEnabled = () =>
  useThemeStore((state) => state.experimental__darkModeEnabled);
