/*
 * Remembers between app starts when the customer may next be asked for feedback. The card writes
 * the date through the action and reads back a plain yes or no.
 */
import { getCurrentUnixTime } from '@/app/dates/unixTime';
import { storeStorage } from '@/app/storage/storeStorage';
import { createPersistedStore } from '@/app/store/persistedStore';

type FeedbackCardState = {
  /** In whole seconds. Until then nobody is asked. */
  nextFeedbackDate: number | null;
  actions: { setNextFeedbackDate(date: Date): void };
};

const useFeedbackCardStore = createPersistedStore<FeedbackCardState>(
  (set) => ({
    nextFeedbackDate: null,
    actions: {
      // A Date counts in milliseconds: 1700000000999 is stored as 1700000000.
      setNextFeedbackDate: (date) => set({ nextFeedbackDate: Math.floor(date.getTime() / 1000) }),
    },
  }),
  { name: 'feedback-card-store', storage: storeStorage, transientFields: ['actions'] },
);

export const useFeedbackCardActions = () => useFeedbackCardStore((state) => state.actions);

/**
 * Never asked counts as due; at exactly the stored second it isn't yet.
 */
export const useFeedbackCardShouldShow = () =>
  useFeedbackCardStore(
    ({ nextFeedbackDate }) => nextFeedbackDate === null || getCurrentUnixTime() > nextFeedbackDate,
  );
