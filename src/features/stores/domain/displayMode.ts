import type { TextKey } from '@/i18n/textKey';
import type { IconSource } from '@/theme/icons/iconSource';

export const DISPLAY_MODE = { LIST: 'list', MAP: 'map' } as const;
export type DisplayMode = (typeof DISPLAY_MODE)[keyof typeof DISPLAY_MODE];

type Info = {
  icon: IconSource;
  title: TextKey;
  accessibilityLabel: TextKey;
  accessibilityHint: TextKey;
};

/** By the mode that is on: how the button to the other one looks. */
export const DISPLAY_MODE_INFO: Record<DisplayMode, Info> = {
  list: {
    icon: 'FunctionalLocationMap',
    title: 'StoreAndStationFinder.Overview.PrimaryButton.Map',
    accessibilityLabel: 'accessibility:Stores.Overview.PrimaryButton.Map.AccessibilityLabel',
    accessibilityHint: 'accessibility:Stores.Overview.PrimaryButton.Map.AccessibilityHint',
  },
  map: {
    icon: 'FunctionalListEmpty',
    title: 'StoreAndStationFinder.Overview.PrimaryButton.List',
    accessibilityLabel: 'accessibility:Stores.Overview.PrimaryButton.List.AccessibilityLabel',
    accessibilityHint: 'accessibility:Stores.Overview.PrimaryButton.List.AccessibilityHint',
  },
};
