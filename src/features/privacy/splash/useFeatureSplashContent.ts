import type { GetBasketContextQuery } from '@/api/schema';
import { PektoShopName } from '@/api/schema/enums';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useAppOpenedFeature, useLastSeenHighlightedFeature } from '@/app/store/useUi';
import { isValidString } from '@/app/text/isString';
import { useSelectPektoBasketContext } from '@/features/ecommerce/basket';
import { useMboxes } from '@/identity/analytics/useMboxes';
import { useNotificationPermissions } from '../notifications/useNotificationPermissions';

type FeatureSplashContent = {
  id: string;
  title?: string;
  /** On the content service. */
  image?: string;
  features?: string[];
  cancelButtonLabel?: string;
  actionButtonLabel?: string;
  actionButtonLink?: string;
};

/** Some of the features are an invitation to allow notifications: their buttons do more. */
export const isInvitation = (id: string | undefined): boolean =>
  id?.startsWith('Notifications-') ?? false;

/** So often the app was opened by those who know it well enough for news. */
const STARTS_OF_REGULARS = 5;

/** The feature that is presented to this customer now, if there is one. */
export function useFeatureSplashContent(): FeatureSplashContent | undefined {
  const content = useMboxes()?.feature_splash as FeatureSplashContent | undefined;
  // Nobody checks what is in a box.
  return isValidString(content?.id) ? content : undefined;
}

/** Once for each feature, to regular customers of the web shop who could still allow notifications. */
export function useShouldShowFeatureSplashScreen(): boolean {
  const hasNotifications = useFeatureFlag('notificare');
  const content = useFeatureSplashContent();
  const { lastSeenHighlightedFeature } = useLastSeenHighlightedFeature();
  const { appOpenedCount } = useAppOpenedFeature();
  const { isLoading, hasPermission, hasBlockedPermission, hasDeniedPermission } =
    useNotificationPermissions();
  const isNews =
    hasNotifications &&
    content !== undefined &&
    content.id !== lastSeenHighlightedFeature &&
    appOpenedCount >= STARTS_OF_REGULARS &&
    !isLoading &&
    !hasPermission &&
    !hasBlockedPermission &&
    // Where there are no notifications, nobody can allow them.
    (hasDeniedPermission || !isInvitation(content.id));
  const { data: hasChosenShop = false } = useSelectPektoBasketContext(selectHasChosenShop, {
    enabled: isNews,
  });
  return isNews && hasChosenShop;
}

function selectHasChosenShop({ pektoBasketContext: context }: GetBasketContextQuery) {
  const isAtHarvel = context?.shopName === PektoShopName.Reduz;
  return isAtHarvel || Boolean(context && 'handoverPoint' in context && context.handoverPoint);
}
