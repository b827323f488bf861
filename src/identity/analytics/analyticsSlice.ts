import type { SliceCreator } from '@/app/store/slice';

/** Targeted content by the name of its box. Each reader checks its own box. */
export type Mboxes = Record<string, unknown>;

type AnalyticsState = {
  mboxes: Mboxes | null;
  /** What the identity service wants to see again at the next sign-in. */
  b2cTrackingInfo: string | undefined;
};

export type AnalyticsSlice = AnalyticsState & {
  setMboxes(mboxes: Mboxes): void;
  resetMboxes(): void;
  setB2CTrackingInfo(info: string): void;
  resetAnalyticsSlice(): void;
};

const INITIAL_STATE: AnalyticsState = { mboxes: null, b2cTrackingInfo: undefined };

export const analyticsSlice: SliceCreator<AnalyticsSlice> = (set) => ({
  ...INITIAL_STATE,
  setMboxes: (mboxes) => set({ mboxes }),
  resetMboxes: () => set({ mboxes: null }),
  setB2CTrackingInfo: (b2cTrackingInfo) => set({ b2cTrackingInfo }),
  resetAnalyticsSlice: () => set(INITIAL_STATE),
});
