/*
 * Lists the ingredients of a recipe with the products proposed for them, lets the customer change
 * the choice, and hands the result to `onAdd`. `useProductizeIngredientsList` holds the choices
 * and the sections; each row is drawn by the caller through `renderIngredient`, which keeps this
 * code independent of the shop. A product picked among the alternatives arrives as a navigation
 * parameter and is put into the choices by an effect. While adding, the rows are locked and the
 * footer shows that it is busy.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactElement, useEffect } from 'react';
import { View } from 'react-native';
import { PektoBasketOrderLimitExceededMessage } from '@/features/ecommerce/basket';
import {
  AddProductsFooter,
  type OrderLimitInfo,
  useScrollToRefusal,
} from '@/features/ecommerce/toBasket';
import { ProductsListContentLoader } from '@/features/products';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { KeyboardAwareSectionList } from '@/ui/keyboard/KeyboardAwareSectionList';
import { FailureState } from '@/ui/states/FailureState';
import type {
  IngredientsList,
  IngredientsSection,
  ProductizedIngredient,
  Proposal,
  SelectedIngredient,
} from './productizedIngredients';
import { ProductizeIngredientsSectionHeader } from './ProductizeIngredientsSectionHeader';
import {
  type ProductizeActions,
  useProductizeIngredientsList,
} from './useProductizeIngredientsList';

/** What a row knows, and what can be done in it. */
export type IngredientRow<Product extends Proposal> = Omit<
  ProductizeActions<Product>,
  'handleSwapItemInList'
> & { ingredient: string; selectedIngredient: SelectedIngredient<Product> | undefined };

type VerifyIngredientsProps<Product extends Proposal> = {
  /** As the recipe writes them. */
  ingredients: readonly string[];
  /** What the shop has for them. */
  productizedIngredients: readonly ProductizedIngredient<Product>[];
  isLoading: boolean;
  refetch: () => unknown;
  /** Both come back from the alternatives. */
  swappedIngredientName?: string;
  swappedProduct?: Product;
  /**
   * `selectedIngredient` is undefined for an ingredient that first turns up in a later answer, as
   * the choices are made from the first one.
   */
  renderIngredient: (row: IngredientRow<Product>) => ReactElement;
  /** What has no product goes along as words. */
  takesWords?: boolean;
  /** Too much for one order. */
  orderLimitInfo?: OrderLimitInfo;
  getButtonTitle: (count: number) => string;
  isAdding: boolean;
  /**
   * Gets the whole list, including what was left out with a quantity of 0 and ingredients without
   * a product.
   */
  onAdd: (ingredientsList: IngredientsList<Product>) => void;
};

/** The last look at the products for a recipe, before they are added. */
export function VerifyIngredients<Product extends Proposal>({
  ingredients,
  productizedIngredients,
  isLoading,
  refetch,
  swappedIngredientName,
  swappedProduct,
  renderIngredient,
  takesWords = false,
  orderLimitInfo,
  getButtonTitle,
  isAdding,
  onAdd,
}: VerifyIngredientsProps<Product>) {
  type Row = ProductizedIngredient<Product>;
  const { styles } = useThemedStyles(themedStyles);
  // The ref lets the hook scroll the list when the order limit refuses a product.
  const list = useScrollToRefusal<Row, IngredientsSection<Row>>(orderLimitInfo);
  // What remains in `actions` is what a row may do. Swapping is kept back, because it happens
  // through the navigation parameters.
  const { ingredientsList, groupedIngredients, handleSwapItemInList, ...actions } =
    useProductizeIngredientsList(productizedIngredients);

  const navigation = useNavigation();
  // A swap can arrive before the choices are filled. `handleSwapItemInList` changes nothing
  // without an entry, and the parameters would be cleared all the same, so the effect waits for
  // the entry.
  const isListed = Boolean(swappedIngredientName && ingredientsList[swappedIngredientName]);
  useEffect(() => {
    if (!isListed || !swappedIngredientName || !swappedProduct) return;
    handleSwapItemInList({ ingredient: swappedIngredientName, product: swappedProduct });
    // Once more after a reload, it would take away the amount that was chosen since.
    navigation.setParams({ swappedIngredientName: undefined, swappedProduct: undefined } as never);
  }, [handleSwapItemInList, isListed, navigation, swappedIngredientName, swappedProduct]);

  // These returns have to stay below the hooks, which must run in the same order on each render.
  // The loader shows as many rows as the recipe has ingredients.
  if (isLoading)
    return <ProductsListContentLoader withHeader={false} numberOfProducts={ingredients.length} />;
  // An answer without rows is treated like a failure and offers another try. Ingredients without a
  // product still have a row, so they don't lead here.
  if (productizedIngredients.length === 0) return <FailureState onRetry={refetch} />;

  // Counts what will be added. With milk at 3, salt at 0 and stardust at 1 but without a product,
  // this gives 1, or 2 when words are taken too. At 0 the button is disabled.
  const count = Object.values(ingredientsList).filter(
    ({ selectedProduct, quantity }) => quantity > 0 && (takesWords || selectedProduct),
  ).length;
  return (
    <View style={styles.page}>
      <KeyboardAwareSectionList<Row, IngredientsSection<Row>>
        ref={list}
        sections={groupedIngredients}
        keyExtractor={({ ingredient }, index) => `${index} ${ingredient}`}
        ListHeaderComponent={
          <PektoBasketOrderLimitExceededMessage message={orderLimitInfo?.message} />
        }
        renderSectionHeader={({ section }) => (
          <ProductizeIngredientsSectionHeader section={section} />
        )}
        renderItem={({ item: { ingredient } }) => (
          // What is on its way can't be changed any more.
          <View style={isAdding && styles.locked}>
            {renderIngredient({
              ...actions,
              ingredient,
              selectedIngredient: ingredientsList[ingredient],
            })}
          </View>
        )}
      />
      <AddProductsFooter
        title={getButtonTitle(count)}
        isDisabled={count === 0}
        isLoading={isAdding}
        onPress={() => onAdd(ingredientsList)}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral100 },
  locked: { pointerEvents: 'none' },
}));
