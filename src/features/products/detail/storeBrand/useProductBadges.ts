/*
 * Picks at most one badge, and reports a failure when the customer's preferences couldn't be read.
 * Being unavailable comes first and needs neither an account nor the feature flag. A verdict on
 * preferences needs both, and a food product that is sold and carries an `isPreferred` value.
 */
import { PreferenceSets } from '@/api/schema/enums';
import { isYes } from '@/app/cache/answer';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { usePreferences } from '@/features/privacy';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { getReadableSuccess } from '@/theme/readableSuccess';
import { useThemedStyles } from '@/theme/themedStyles';
import type { ProductBadgeProps } from '../../components/images/ProductBadge';
import type { YeltoBasicProduct } from '../../domain/product';

type Product = Pick<YeltoBasicProduct, 'isAvailable' | 'isFood' | 'isPreferred'>;

/** What a customer should know before anything else: the store doesn't have it, or it isn't for them. */
export function useProductBadges({ product }: { product?: Product }) {
  const { t } = useTranslation();
  const { isDark, theme } = useThemedStyles();
  const { colorSuccess050, errorForeground, errorBackground } = theme.colors;
  const isRegistered = useIsUserRegistered();
  const hasFoodPreferences = useFeatureFlag('foodPreferences');
  const { hasSetSomePreference } = usePreferences({
    preferenceSetCode: PreferenceSets.Lifestyle,
    enabled: hasFoodPreferences && isRegistered,
  });
  // Before the product is known all three are undefined, which ends in no badge and no failure.
  const { isAvailable, isFood, isPreferred } = product ?? {};
  // Only an explicit false means unavailable; an unknown availability counts as sold.
  const isSold = isAvailable !== false;
  // Undefined stops here, while null passes and gets its own badge below.
  const isJudged =
    hasFoodPreferences && isRegistered && isSold && isFood && isPreferred !== undefined;

  const getBadge = (): ProductBadgeProps | undefined => {
    if (!isSold) return { text: t('ProductDetail.Badge.NotAvailable') };
    if (!isJudged || !isYes(hasSetSomePreference)) return undefined;
    // Has to come before the choices below: null is falsy and would read as not preferred.
    if (isPreferred === null) {
      return {
        text: t('ProductDetail.Preferences.NoPreferenceData'),
        icon: 'FunctionalErrorCircle',
      };
    }
    const color = isPreferred ? getReadableSuccess(theme.colors, isDark) : errorForeground;
    const backgroundColor = isPreferred ? colorSuccess050 : errorBackground;
    // Text and icon share one colour. In dark mode the background is left undefined.
    return {
      text: isPreferred
        ? t('ProductDetail.Preferences.Preferred')
        : t('ProductDetail.Preferences.NotPreferred'),
      icon: isPreferred ? 'FunctionalThumbsUp' : 'FunctionalThumbsDown',
      iconColor: color,
      color,
      backgroundColor: isDark ? undefined : backgroundColor,
    };
  };
  const badge = getBadge();
  return {
    badges: badge ? [badge] : [],
    /** Nobody knows whether the product suits the customer. Without a word it would seem to. */
    failure: isJudged && hasSetSomePreference.is === 'failed' ? hasSetSomePreference : undefined,
  };
}
