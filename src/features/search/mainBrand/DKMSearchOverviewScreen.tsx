import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { getPageName } from '@/navigation/pageName';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { DISMISS_KEYBOARD_ON_DRAG } from '@/ui/keyboard/scrollSettings';
import { useKeyboardInsets } from '@/ui/keyboard/useKeyboardInsets';
import { SearchOverviewAssortmentView } from '../categories/SearchOverviewAssortmentView';
import { ProductCategoryType, useProductCategories } from '../categories/useProductCategories';

/** What the customer may want before typing anything. */
export function DKMSearchOverviewScreen() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { rootCategories, isLoading } = useProductCategories({ type: ProductCategoryType.Dkm });
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={DISMISS_KEYBOARD_ON_DRAG}
      contentInset={useKeyboardInsets(8 * theme.metrics.gridSize)}
      style={styles.screen}
    >
      <SearchOverviewAssortmentView
        isLoading={isLoading}
        rootCategories={rootCategories}
        title={t('dkm:Stores.Assortment.FeatureTitle')}
        showAllButtonTitle={t('dkm:Stores.Assortment.Search.Swimlane.ButtonTitle')}
        onPressShowAllButton={() => navigation.navigate('DKM_ASSORTMENT_SCREEN')}
        onSelectAssortment={(id, name) =>
          navigation.navigate('DKM_ASSORTMENT_SCREEN', {
            id,
            trackingName: getPageName('DKM_ASSORTMENT_SCREEN', name),
          })
        }
      />
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
