/*
 * Shows the favourites of one shop, or of all, in that shop's colours. The route says which shop
 * to begin with and which collection to show; a shop selector appears when the route's shop is
 * 'all'. A press on it goes through chooseShop, which may have to wait for a shop's guard before
 * the selection changes. The selection then picks list and theme from LISTS, while the route's
 * name feeds both the title and the collection menu.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { type ComponentType, useCallback, useRef } from 'react';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { usePektoOnboarding } from '@/features/ecommerce/orders';
import { useDKMGuard, useRiloGuard } from '@/features/lists';
import { type SearchedShop, useShopSelector } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ShopSelector } from '@/ui/filters/ShopSelector';
import { AllFavoritesList } from '../lists/AllFavoritesList';
import { PektoFavoritesList } from '../lists/PektoFavoritesList';
import { DKMFavoritesList, RiloFavoritesList } from '../lists/StoreBrandFavoritesList';
import { useCollectionMenu } from './useCollectionMenu';

type FavoritesList = ComponentType<{ collectionId?: string }>;

/**
 * Also the register of valid shop names, through isShop. The Record type makes the compiler demand
 * an entry for each SearchedShop.
 */
const LISTS: Record<
  SearchedShop,
  { List: FavoritesList; theme: 'yelto' | 'dkm' | 'pekto' | 'rilo' }
> = {
  all: { List: AllFavoritesList, theme: 'yelto' },
  dkm: { List: DKMFavoritesList, theme: 'dkm' },
  pekto: { List: PektoFavoritesList, theme: 'pekto' },
  rilo: { List: RiloFavoritesList, theme: 'rilo' },
};

const isShop = (shop: string): shop is SearchedShop => shop in LISTS;

/** All favourites or those of one collection, as one shop sells them or across all shops. */
export function FavoritesDetailScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParameters, 'FAVORITES_DETAIL_SCREEN'>>();
  const { shop = 'all', id: collectionId, name } = params ?? {};
  // The route's shop is a plain string, so an unknown one isn't passed on as a selection.
  const { shopOptions, selectedShop, setSelectedShop } = useShopSelector({
    initialSelectedShop: isShop(shop) ? shop : undefined,
  });
  const { ensureDKMGuard } = useDKMGuard();
  const { ensureRiloGuard } = useRiloGuard();
  const { ensurePektoOnboarding } = usePektoOnboarding();

  // An empty name falls back to the general title as well.
  useNavTitle(name || t('Profile.Favorites.Overview.FeatureTitle'));
  // A rename is written into the route's parameters. setParams merges, so shop and id stay, and
  // the new name comes back through params to the title and the menu.
  useCollectionMenu({
    collectionId,
    collectionName: name,
    onRename: useCallback(
      (newName: string) => navigation.setParams({ name: newName }),
      [navigation],
    ),
  });

  // A ref, because a waiting callback must see the latest press and not the one of its own render.
  // Say 'dkm' is pressed and its guard still waits when 'all' is pressed: 'all' shows at once, and
  // the late callback finds 'all' instead of 'dkm' and changes nothing.
  const lastPressed = useRef<SearchedShop>(undefined);

  function chooseShop(index: number) {
    const chosen = shopOptions[index]?.shop;
    if (!chosen) return;
    // Tracked before the guard, so a press counts even if the shop is never shown.
    Analytics.trackEvent({
      event_name: 'list filter',
      list_name: collectionId ? 'favorites collection' : 'favorites',
      list_filters: [{ name: chosen, category: 'brands' }],
    });
    lastPressed.current = chosen;
    // Whether a shop can be shown may have to be asked first: what was pressed since counts more.
    const show = () => {
      if (lastPressed.current === chosen) setSelectedShop(chosen);
    };
    if (chosen === 'dkm') ensureDKMGuard(show);
    else if (chosen === 'rilo') ensureRiloGuard(show);
    else if (chosen === 'pekto') void ensurePektoOnboarding(show);
    else show();
  }

  // Has to stay below the hooks, which must run in the same order at each render.
  if (!isShop(shop)) return null;
  const { List, theme } = LISTS[selectedShop];
  return (
    <View style={styles.page}>
      {params?.shop === 'all' && (
        <View style={styles.shops}>
          <ShopSelector
            options={shopOptions}
            selectedIndex={shopOptions.findIndex((option) => option.shop === selectedShop)}
            setSelectedIndex={chooseShop}
            testId={makeTestID('shopFilterOptionButton')}
          />
        </View>
      )}
      <ThemeProvider theme={theme}>
        <List key={selectedShop} collectionId={collectionId} />
      </ThemeProvider>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  shops: { paddingVertical: spacing.s },
}));
