import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { PektoBasketOrderLimitExceededMessage } from '@/features/ecommerce/basket';
import {
  AddProductsFooter,
  type HandoverWindowChoice,
  isOverOrderLimit,
  type OrderMethod,
  useConversionRefusals,
} from '@/features/ecommerce/toBasket';
import { ProductsListContentLoader } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { KeyboardAwareSectionList } from '@/ui/keyboard/KeyboardAwareSectionList';
import { FailureState } from '@/ui/states/FailureState';
import type { PektoProposal } from '../productize/productizedIngredients';
import { ProductizeIngredientsSectionHeader } from '../productize/ProductizeIngredientsSectionHeader';
import { useProductizeIngredientsList } from '../productize/useProductizeIngredientsList';
import { useRecipesProductizePektoIngredients } from '../productize/useRecipesProductizePektoIngredients';
import { IngredientsToPektoBasketListItem } from './IngredientsToPektoBasketListItem';
import { useAddProductizedPektoProducts } from './useAddProductizedPektoProducts';

type Props = {
  ingredients: string[] | undefined;
  /** Both come back from the alternatives. */
  swappedIngredientName?: string;
  swappedProduct?: PektoProposal;
  orderMethod: OrderMethod | null;
  handoverWindow: HandoverWindowChoice | null;
};

const NONE: string[] = [];

/** The last look at the products for a recipe. */
export function IngredientsToPektoBasketVerifyStep({
  ingredients = NONE,
  swappedIngredientName,
  swappedProduct,
  orderMethod,
  handoverWindow,
}: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { productizedIngredients, isLoading, refetch } = useRecipesProductizePektoIngredients({
    ingredients,
    articleLimit: 1,
  });
  const { ingredientsList, groupedIngredients, handleSwapItemInList, ...actions } =
    useProductizeIngredientsList(productizedIngredients);
  const [activeIngredient, setActiveIngredient] = useState<string>();
  const { orderLimitInfo, handleRefusal } = useConversionRefusals();
  const { handleAddProductizedPektoProducts, isAddingProductizedPektoProducts: isAdding } =
    useAddProductizedPektoProducts(handleRefusal);

  useEffect(() => {
    if (swappedIngredientName && swappedProduct)
      handleSwapItemInList({ ingredient: swappedIngredientName, product: swappedProduct });
  }, [handleSwapItemInList, swappedIngredientName, swappedProduct]);

  if (isLoading)
    return <ProductsListContentLoader withHeader={false} numberOfProducts={ingredients.length} />;
  if (productizedIngredients.length === 0) return <FailureState onRetry={refetch} />;

  // Only what has a product can be ordered.
  const count = Object.values(ingredientsList).filter(
    ({ selectedProduct, quantity }) => selectedProduct && quantity > 0,
  ).length;
  return (
    <View style={styles.page}>
      <KeyboardAwareSectionList
        sections={groupedIngredients}
        keyExtractor={({ ingredient }, index) => `${index} ${ingredient}`}
        ListHeaderComponent={
          <PektoBasketOrderLimitExceededMessage message={orderLimitInfo?.message} />
        }
        renderSectionHeader={({ section }) => (
          <ProductizeIngredientsSectionHeader section={section} />
        )}
        renderItem={({ item: { ingredient } }) => (
          <IngredientsToPektoBasketListItem
            {...actions}
            ingredient={ingredient}
            selectedIngredient={ingredientsList[ingredient]}
            isActive={activeIngredient === ingredient}
            setActiveIngredient={setActiveIngredient}
            isDisabled={isAdding}
            hasExceededOrderLimit={isOverOrderLimit(
              orderLimitInfo,
              ingredientsList[ingredient]?.selectedProduct?.product.technicalArticleNumber,
            )}
          />
        )}
      />
      <AddProductsFooter
        title={t('Recipe.Detail.Tabs.Ingredients.AddToList.Pekto.Verify.PrimaryButton', { count })}
        isDisabled={count === 0}
        isLoading={isAdding}
        onPress={() => {
          if (orderMethod)
            handleAddProductizedPektoProducts({ orderMethod, handoverWindow, ingredientsList });
        }}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral100 },
}));
