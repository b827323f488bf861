import { storeStorage } from '@/app/storage/storeStorage';
import { createPersistedStore } from './persistedStore';

const NO_SCREEN_OPENS = { qr: 0 };

/** Screens whose openings are counted. */
export type CountedScreen = keyof typeof NO_SCREEN_OPENS;

type UserInteractionState = {
  numberOfAppOpens: number;
  numberOfScreenOpens: Record<CountedScreen, number>;
  actions: {
    increaseNumberOfAppOpens(): void;
    increaseNumberOfScreenOpens(screen: CountedScreen): void;
    resetUserInteractions(what: {
      shouldResetApp?: boolean;
      screenNamesToReset: CountedScreen[];
    }): void;
  };
};

/** Counts from which features decide when to ask the customer for something. */
export const useUserInteractionStore = createPersistedStore<UserInteractionState>(
  (set) => ({
    numberOfAppOpens: 0,
    numberOfScreenOpens: NO_SCREEN_OPENS,
    actions: {
      increaseNumberOfAppOpens: () =>
        set(({ numberOfAppOpens }) => ({ numberOfAppOpens: numberOfAppOpens + 1 })),
      increaseNumberOfScreenOpens: (screen) =>
        set(({ numberOfScreenOpens: opens }) => ({
          numberOfScreenOpens: { ...opens, [screen]: opens[screen] + 1 },
        })),
      resetUserInteractions: ({ shouldResetApp = false, screenNamesToReset }) =>
        set(({ numberOfAppOpens, numberOfScreenOpens }) => ({
          numberOfAppOpens: shouldResetApp ? 0 : numberOfAppOpens,
          numberOfScreenOpens: {
            ...numberOfScreenOpens,
            ...Object.fromEntries(
              screenNamesToReset.map((screen) => [screen, NO_SCREEN_OPENS[screen]]),
            ),
          },
        })),
    },
  }),
  { name: 'user-interaction-store', storage: storeStorage, transientFields: ['actions'] },
);

export const useUserInteractionActions = () => useUserInteractionStore((state) => state.actions);

export const useUserInteractionStoreHasHydrated = () =>
  useUserInteractionStore(({ _hasHydrated }) => _hasHydrated);
