import type { SliceCreator } from '@/app/store/slice';
import { THIS_TAB } from '@/platform/otherTabs';

export type AppLinkSlice = {
  /** A link that arrived while nobody was signed in, kept until it can be opened. */
  appLinkUrl: string | null;
  /** Where it arrived. All tabs of a browser share what is stored, and sign in together. */
  appLinkTab: string;
  /** When it arrived, in milliseconds. */
  appLinkTime: number;
  /** It shows, but may have to give way to questions about the customer that are still to come. */
  isAppLinkOpened: boolean;
  setAppLinkUrl(url: string | null): void;
  setIsAppLinkOpened(isAppLinkOpened: boolean): void;
};

export const appLinkSlice: SliceCreator<AppLinkSlice> = (set) => ({
  appLinkUrl: null,
  appLinkTab: THIS_TAB,
  appLinkTime: 0,
  isAppLinkOpened: false,
  setAppLinkUrl: (appLinkUrl) =>
    set({
      appLinkUrl,
      appLinkTab: THIS_TAB,
      appLinkTime: Date.now(),
      isAppLinkOpened: false,
    }),
  setIsAppLinkOpened: (isAppLinkOpened) => set({ isAppLinkOpened }),
});
