import type { SliceCreator } from '@/app/store/slice';

export type AppLinkSlice = {
  /** A link that arrived while nobody was signed in, kept until it can be opened. */
  appLinkUrl: string | null;
  setAppLinkUrl(url: string | null): void;
};

export const appLinkSlice: SliceCreator<AppLinkSlice> = (set) => ({
  appLinkUrl: null,
  setAppLinkUrl: (appLinkUrl) => set({ appLinkUrl }),
});
