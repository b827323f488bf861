import { PreferenceSets } from '@/api/schema/enums';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { usePreferences } from '@/features/privacy';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { useThemedStyles } from '@/theme/themedStyles';
import type { ProductBadgeProps } from '../../components/images/ProductBadge';
import type { YeltoBasicProduct } from '../../domain/product';

type Product = Pick<YeltoBasicProduct, 'isAvailable' | 'isFood' | 'isPreferred'>;

/** What a customer should know before anything else: the store doesn't have it, or it isn't for them. */
export function useProductBadges({ product }: { product?: Product }): ProductBadgeProps[] {
  const { t } = useTranslation();
  const { isDark, theme } = useThemedStyles();
  const { colorSuccess500, colorSuccess050, errorForeground, errorBackground } = theme.colors;
  const isRegistered = useIsUserRegistered();
  const hasFoodPreferences = useFeatureFlag('foodPreferences');
  const { hasSetSomePreference } = usePreferences({
    preferenceSetCode: PreferenceSets.Lifestyle,
    enabled: hasFoodPreferences && isRegistered,
  });

  if (product?.isAvailable === false) return [{ text: t('ProductDetail.Badge.NotAvailable') }];
  const isJudged = hasFoodPreferences && isRegistered && hasSetSomePreference && product?.isFood;
  if (!isJudged) return [];
  switch (product.isPreferred) {
    case true:
      return [
        {
          text: t('ProductDetail.Preferences.Preferred'),
          icon: 'FunctionalThumbsUp',
          iconColor: colorSuccess500,
          color: colorSuccess500,
          backgroundColor: isDark ? undefined : colorSuccess050,
        },
      ];
    case false:
      return [
        {
          text: t('ProductDetail.Preferences.NotPreferred'),
          icon: 'FunctionalThumbsDown',
          iconColor: errorForeground,
          color: errorForeground,
          backgroundColor: isDark ? undefined : errorBackground,
        },
      ];
    case null:
      return [
        { text: t('ProductDetail.Preferences.NoPreferenceData'), icon: 'FunctionalErrorCircle' },
      ];
    default:
      return [];
  }
}
