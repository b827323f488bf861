import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader, useNavTitle } from '@/navigation/header/useNavHeader';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ShopSelector } from '@/ui/filters/ShopSelector';
import { SearchTypes } from '../state/productSearchSlice';
import { useFreshSearch } from '../state/useFreshSearch';
import { TransversalSearchBarHeader } from './TransversalSearchBarHeader';
import { TransversalSearchView } from './TransversalSearchView';
import { useListToFill } from './useListToFill';
import { useShopSelector } from './useShopSelector';

const HEADER = { divider: false, showTitle: false, children: <TransversalSearchBarHeader /> };
/** A guard in front of one shop makes the screen a modal for good, and would leave a cross. */
const TAB_HEADER = { ...HEADER, backButtonIcon: 'FunctionalBack' as const };

/** One field for the products of all brands. */
export function TransversalProductSearchScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const isFillingList = useListToFill() !== undefined;
  const { shopOptions, selectedShop, setSelectedShop } = useShopSelector();
  const isFresh = useFreshSearch(SearchTypes.TransversalProductSearch);
  useNavTitle(t('dkm:Stores.StoreOverview.search.placeholder'));
  useNavHeader(isFillingList ? HEADER : TAB_HEADER);
  return (
    <View style={styles.screen}>
      {!isFillingList && (
        <View style={styles.shops}>
          <ShopSelector
            options={shopOptions}
            selectedIndex={shopOptions.findIndex(({ shop }) => shop === selectedShop)}
            setSelectedIndex={(index) => setSelectedShop(shopOptions[index]!.shop)}
          />
        </View>
      )}
      {/* A shop's welcome fills this, and leaves the other shops within reach. */}
      <View style={styles.view}>
        {isFresh && (
          <TransversalSearchView shopName={selectedShop} setSelectedShop={setSelectedShop} />
        )}
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  shops: { paddingVertical: spacing.s },
  view: { flex: 1 },
}));
