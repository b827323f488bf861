import { createStore, useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';

type ThemeState = {
  /** Dark colours may apply: they do while the system asks for them as well. */
  experimental__darkModeEnabled: boolean;
  /** Set by the hard reset: from then on nothing of the store is kept. */
  _clearStorage: boolean;
  actions: { experimental__setDarkModeEnabled: (isEnabled: boolean) => void };
};

export const initialState = { experimental__darkModeEnabled: false, _clearStorage: false };

const themeStore = createStore<ThemeState>()((set) => ({
  ...initialState,
  actions: {
    experimental__setDarkModeEnabled: (isEnabled) =>
      set({ experimental__darkModeEnabled: isEnabled }),
  },
}));

const useSelectedState = <Selected>(select: (state: ThemeState) => Selected) =>
  useStore(themeStore, useShallow(select));

export const useThemeStore = Object.assign(useSelectedState, themeStore);

export const useThemeActions = () => useThemeStore((state) => state.actions);

export const useIsExperimentalDarkModeEnabled = () =>
  useThemeStore((state) => state.experimental__darkModeEnabled);
