/*
 * Combines store flags, a feature flag and the registration into one badge value per tab; a tab
 * left out of the result has no badge.
 */
import { useStore } from '@/app/store/useStore';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import type { Tab } from '../manifest/tabs';

/** The tabs in which something new waits. */
export function useBadges(): { readonly [Name in Tab]?: boolean } {
  const hasNewStore = useStore((state) => state.showNewStoreBadge);
  const hasNewProfile = useStore((state) => state.showNewProfileBadge);
  // Read up here because hooks behind the && below could be skipped.
  const canEarnPoints = useFeatureFlag('passAlong');
  const isRegistered = useIsUserRegistered();
  return {
    SHOPS_NAVIGATOR: hasNewStore,
    PROFILE_NAVIGATOR: hasNewProfile && isRegistered && canEarnPoints,
  };
}
