import { useNavigation } from '@react-navigation/native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { isPektoInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import {
  PektoBasketPreview,
  usePektoBasketContext,
  usePektoBasketContextBasketItemsProductImages,
  useStoredBasketHasContent,
} from '@/features/ecommerce/basket';
import { cardBorderStyles } from '@/theme/cardBorderStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HomeScreenShoppingList } from './HomeScreenShoppingList';
import { HomeScreenShoppingListLoader } from './HomeScreenShoppingListLoader';
import { useHasRecentWebShopTerms } from './useHasRecentWebShopTerms';

/** One way back into shopping: the basket of the web shop, or else a list. */
export function HomeScreenShopAction() {
  const hasWebShop = useFeatureFlag('pekto');
  const isWebShopClosed = useRemoteConfig(isPektoInMaintenanceMode);
  const terms = useHasRecentWebShopTerms();
  const basket = useActiveBasket(terms.isRecent);
  if (terms.isLoading || basket.isLoading) return <HomeScreenShoppingListLoader />;
  if (hasWebShop && !isWebShopClosed && basket.images?.length) {
    return <Basket images={basket.images} />;
  }
  return <HomeScreenShoppingList />;
}

function useActiveBasket(hasRecentTerms: boolean) {
  const enabled = useStoredBasketHasContent() && hasRecentTerms;
  const { isLoading } = usePektoBasketContext({ enabled });
  return { isLoading, images: usePektoBasketContextBasketItemsProductImages({ enabled }) };
}

function Basket({ images }: { images: readonly (string | null)[] }) {
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const open = () =>
    navigation.navigate('SHOPPING_LIST_NAVIGATOR', {
      screen: 'PEKTO_NAVIGATOR',
      params: { screen: 'PEKTO_BASKET_SCREEN' },
    });
  return (
    <PektoBasketPreview
      isCard
      basketItemImages={images}
      containerStyle={styles.card}
      onPress={open}
    />
  );
}

const themedStyles = ThemedStyleSheet.create((theme) => ({ card: cardBorderStyles(theme) }));
