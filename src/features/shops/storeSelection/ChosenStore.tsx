/*
 * Shows the chosen store as one bordered row in the brand's colour and opens its detail on a
 * press. The place comes from the caller, and the way to the detail from the brand's navigation
 * hook.
 */
import { View } from 'react-native';
import { getStoreLogoIcon, PlaceListItem } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import type { Brand } from '../brand';
import { useStoreNavigation } from './useStoreNavigation';

/**
 * The least that the row needs. Everything but the id may be missing or null, so places from
 * different sources fit.
 */
type Place = {
  placeId: string;
  commercialName?: string | null;
  /**
   * Has three states: only an explicit false brings the subtitle for a closed store, while null
   * and undefined bring none.
   */
  isActive?: boolean | null;
  address?: { line1?: string | null; line2?: string | null } | null;
};

/** The store that the customer has chosen, and the way to all about it. */
export function ChosenStore({ brand, place }: { brand: Brand; place: Place }) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { openDetail } = useStoreNavigation(brand);
  return (
    <View style={styles.frame}>
      <PlaceListItem
        storeName={place.commercialName}
        address={place.address}
        storeLogo={getStoreLogoIcon(brand.storeType, 'freeform')}
        storeLogoColor={theme.colors.colorPrimary500}
        isActive={place.isActive}
        subtitle={
          place.isActive === false
            ? t(`${brand.name}:Stores.StoreFinder.PlaceListItem.TempClosed`)
            : undefined
        }
        topDivider={false}
        bottomDivider={false}
        onPress={() => openDetail(place)}
      />
    </View>
  );
}

/**
 * The row's own dividers are off because this frame draws the border. Hiding the overflow clips
 * the row to the rounded corners.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  frame: {
    marginTop: spacing.m,
    alignSelf: 'stretch',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.colorNeutral200,
    borderRadius: borderRadius.m,
  },
}));
