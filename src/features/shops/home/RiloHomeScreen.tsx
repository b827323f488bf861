/*
 * Builds the second brand's home from the shared header, search bar, shortcuts and store banner.
 * The screen itself holds the navigation callbacks and the preferred store, while the shopping
 * list preview reads its own list. Search is the centre of it: the bar and two of the shortcuts
 * lead to the same search screen and differ only in one parameter. Unlike the main brand's home,
 * the header lies inside the scroll and moves away with the content.
 */
import { useNavigation } from '@react-navigation/native';
import { refetchFailed } from '@/app/cache/refetchFailed';
import { Sections } from '@/app/errors/Section';
import { FeatureFlag } from '@/app/configuration/FeatureFlag';
import { ShoppingListPreview, useRiloList } from '@/features/lists';
import { useRiloBarcodeScannerNavigation } from '@/features/search';
import { useRiloPreferredStore } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { Profiler } from '@/identity/tracing/Profiler';
import { useScreenFocusEvent } from '@/navigation/focus/useScreenEvents';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Scrollable } from '@/ui/lists/Scrollable';
import { RiloHomeHeader } from './BrandHeader';
import { BrandSearchBar } from './BrandSearchBar';
import { BrandShortcuts } from './BrandShortcuts';
import { StoreSelectionBanner } from './StoreSelectionBanner';
import { useOpenFavorites } from './useOpenFavorites';

/** The second brand's shop. */
export function RiloHomeScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const openFavorites = useOpenFavorites('rilo');
  // Failed queries are dealt with on screen focus, by the same shared handler as on the main
  // brand's home.
  useScreenFocusEvent(refetchFailed);
  const { navigateToBarcodeScan } = useRiloBarcodeScannerNavigation();
  // The search screen sits inside a navigator, hence the nested screen and params. Passing false
  // opens the whole assortment, true only the promotions. The parameter is sent both ways, so a
  // press on assortment states false and doesn't lean on a default or an earlier visit.
  const openSearch = (showPromotionsOnly: boolean) =>
    navigation.navigate('RILO_PRODUCT_SEARCH_NAVIGATOR', {
      screen: 'RILO_PRODUCT_SEARCH_SCREEN',
      params: { showPromotionsOnly },
    });
  // The preferred store hook is called within this JSX, so it belongs to this component and not to
  // the banner. Keep it free of conditions: an early return above, or a flag around the call,
  // would change the order of hooks between renders.
  return (
    <Scrollable topInset={false} style={styles.page}>
      <Sections>
        <RiloHomeHeader />
        <BrandSearchBar
          placeholder={t('rilo:Stores.StoreOverview.search.placeholder')}
          accessibilityLabelScan={t(
            'accessibility:Shops.Rilo.Assortment.BarcodeScan.AccessibilityLabel',
          )}
          accessibilityHintScan={t(
            'accessibility:Shops.Rilo.Assortment.BarcodeScan.AccessibilityHint',
          )}
          onPress={() => openSearch(false)}
          onPressBarcodeScan={() => void navigateToBarcodeScan()}
        />
        <BrandShortcuts
          brand="rilo"
          // The brand has no categories or folders of its own: its search shows both.
          openAssortment={() => openSearch(false)}
          openPromotions={() => openSearch(true)}
          openFavorites={openFavorites}
          openRecipes={() => navigation.navigate('RILO_RECIPES_NAVIGATOR')}
        />
        <RiloHomeShoppingListPreview />
        <StoreSelectionBanner brand="rilo" preferredStore={useRiloPreferredStore()} />
      </Sections>
    </Scrollable>
  );
}

/**
 * Same shape as the main brand's preview, with its own list, profiler name and route. The hook
 * runs even when the flag is off.
 */
function RiloHomeShoppingListPreview() {
  const navigation = useNavigation();
  const { data: list } = useRiloList();
  // The Profiler wraps the condition and not the other way round, so it is already mounted when
  // the list comes and can register the step from not interactive to interactive.
  return (
    <FeatureFlag flag="lists">
      <Profiler
        name="RILO_HOME_SHOPPING_LIST_PREVIEW"
        interactive={Boolean(list)}
        updateProps={{ list }}
      >
        {list && (
          <ShoppingListPreview
            shoppingList={list}
            onPress={() => navigation.navigate('RILO_SHOPPING_LIST_ITEMS_SCREEN')}
          />
        )}
      </Profiler>
    </FeatureFlag>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
