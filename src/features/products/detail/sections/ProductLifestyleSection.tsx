import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useTranslation } from '@/i18n/useTranslation';
import { getReadableSuccess } from '@/theme/readableSuccess';
import { useThemedStyles } from '@/theme/themedStyles';
import { CollapsibleListItem } from '@/ui/lists/CollapsibleListItem';
import type { StoreProductRecord } from '../../domain/storeProduct';
import { ProductLifestyleAndAllergenListItem } from './ProductLifestyleAndAllergenListItem';
import { ProductLifestyleAndAllergenNoInfo } from './ProductLifestyleAndAllergenNoInfo';
import { toLifestyleRows } from './suitabilityRows';

type ProductLifestyleSectionProps = Pick<StoreProductRecord, 'lifestyle'> & {
  /** Nobody can say whether the product fits the customer's preferences. */
  hasNoFoodPreferenceData: boolean;
};

export function ProductLifestyleSection({
  lifestyle,
  hasNoFoodPreferenceData,
}: ProductLifestyleSectionProps) {
  const { t } = useTranslation();
  const { theme, isDark } = useThemedStyles();
  const hasFoodPreferences = useFeatureFlag('foodPreferences');
  const title = t('ProductDetail.Lifestyle.Title');
  const rows = toLifestyleRows(lifestyle);
  if (rows.length === 0) {
    return hasNoFoodPreferenceData ? (
      <ProductLifestyleAndAllergenNoInfo
        title={title}
        subtitle={t('ProductDetail.Lifestyle.NoInfo')}
      />
    ) : null;
  }
  const matches = (row: (typeof rows)[number]) => hasFoodPreferences && row.isMatched;
  return (
    <CollapsibleListItem accessible bottomDivider title={title} collapsed={!rows.some(matches)}>
      <CollapsibleListItem.CollapsibleContent>
        {rows.map((row) => (
          <ProductLifestyleAndAllergenListItem
            key={row.type}
            label={row.label}
            matchesPreferenceColor={
              matches(row) ? getReadableSuccess(theme.colors, isDark) : undefined
            }
          />
        ))}
      </CollapsibleListItem.CollapsibleContent>
    </CollapsibleListItem>
  );
}
