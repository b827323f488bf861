import { View } from 'react-native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { CollapsibleListItem } from '@/ui/lists/CollapsibleListItem';
import { Text } from '@/ui/text/Text';
import type { StoreProductRecord } from '../../domain/storeProduct';
import { ProductLifestyleAndAllergenListItem } from './ProductLifestyleAndAllergenListItem';
import { ProductLifestyleAndAllergenNoInfo } from './ProductLifestyleAndAllergenNoInfo';
import { toAllergenRows, type SuitabilityRow } from './suitabilityRows';

type ProductAllergenSectionProps = {
  allergenData: StoreProductRecord['allergenAttributes'];
  /** Nobody can say whether the product fits the customer's preferences. */
  hasNoFoodPreferenceData: boolean;
};

export function ProductAllergenSection({
  allergenData,
  hasNoFoodPreferenceData,
}: ProductAllergenSectionProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { errorForeground, warningForeground } = theme.colors;
  const hasFoodPreferences = useFeatureFlag('foodPreferences');
  const title = t('ProductDetail.Allergen.Title');
  const contains = toAllergenRows(allergenData?.contains);
  const mayContain = toAllergenRows(allergenData?.mayContain);
  const all = [...contains, ...mayContain];
  if (all.length === 0) {
    return hasNoFoodPreferenceData ? (
      <ProductLifestyleAndAllergenNoInfo
        title={title}
        subtitle={t('ProductDetail.Allergen.NoInfo')}
      />
    ) : null;
  }

  const matches = (row: SuitabilityRow) => hasFoodPreferences && row.isMatched;
  const renderRows = (rows: SuitabilityRow[], warning: string) =>
    rows.map((row) => (
      <ProductLifestyleAndAllergenListItem
        key={row.type}
        isAllergen
        type={row.type}
        label={row.label}
        matchesPreferenceColor={matches(row) ? warning : undefined}
      />
    ));
  return (
    <CollapsibleListItem accessible bottomDivider title={title} collapsed={!all.some(matches)}>
      <CollapsibleListItem.CollapsibleContent>
        {contains.length > 0 && (
          <View style={styles.part}>
            <Text.Body style={styles.heading}>{t('ProductDetail.Allergen.Contains')}</Text.Body>
            {renderRows(contains, errorForeground)}
          </View>
        )}
        {mayContain.length > 0 && (
          <View style={[styles.part, contains.length > 0 && styles.nextPart]}>
            <Text.Body style={styles.heading}>
              {t('ProductDetail.Allergen.PossiblyContains')}
            </Text.Body>
            {renderRows(mayContain, warningForeground)}
          </View>
        )}
      </CollapsibleListItem.CollapsibleContent>
    </CollapsibleListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  part: { paddingTop: spacing.s, backgroundColor: colors.colorNeutral000 },
  nextPart: { paddingTop: spacing.m },
  heading: { paddingHorizontal: spacing.m, color: colors.colorNeutral800 },
}));
