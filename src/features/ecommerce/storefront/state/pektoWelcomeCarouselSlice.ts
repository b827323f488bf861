import type { SliceCreator } from '@/app/store/slice';

type CarouselState = {
  /** When the general slides were finished: a date, or its ISO text after a restart. */
  pektoGenericWelcomeCarouselSeenAt: Date | string | null;
  pektoFeatureWelcomeCarouselSeenIds: string[];
};

export type PektoWelcomeCarouselSlice = CarouselState & {
  setPektoGenericWelcomeCarouselSeen(): void;
  setPektoFeatureWelcomeCarouselId(id: string): void;
  resetPektoWelcomeCarouselSlice(): void;
};

const INITIAL_STATE: CarouselState = {
  pektoGenericWelcomeCarouselSeenAt: null,
  pektoFeatureWelcomeCarouselSeenIds: [],
};

export const pektoWelcomeCarouselSlice: SliceCreator<PektoWelcomeCarouselSlice> = (set) => ({
  ...INITIAL_STATE,
  setPektoGenericWelcomeCarouselSeen: () => set({ pektoGenericWelcomeCarouselSeenAt: new Date() }),
  setPektoFeatureWelcomeCarouselId: (id) =>
    set(({ pektoFeatureWelcomeCarouselSeenIds: ids }) => ({
      pektoFeatureWelcomeCarouselSeenIds: [...ids, id],
    })),
  resetPektoWelcomeCarouselSlice: () => set(INITIAL_STATE),
});
