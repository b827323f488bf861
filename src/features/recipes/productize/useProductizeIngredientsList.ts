import { useMemo, useState } from 'react';
import type { OrderUnit } from '@/api/schema/enums';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import {
  chooseIngredients,
  groupProductizedIngredients,
  type IngredientsList,
  type ProductizedIngredient,
  proposedAmount,
  type Proposal,
  type SelectedIngredient,
} from './productizedIngredients';

/** Which product the customer takes for each ingredient, and how much of it. A later answer doesn't change that. */
export function useProductizeIngredientsList<
  Product extends Proposal,
  Row extends ProductizedIngredient<Product>,
>(productizedIngredients: readonly (Row & ProductizedIngredient<Product>)[]) {
  const [ingredientsList, setList] = useState<IngredientsList<Product>>();
  if (!ingredientsList && productizedIngredients.length > 0)
    setList(chooseIngredients<Product>(productizedIngredients));

  const edit = useLatestCallback(
    (
      ingredient: string,
      change: (entry: SelectedIngredient<Product>) => Partial<SelectedIngredient<Product>>,
    ) =>
      setList((list) => {
        const entry = list?.[ingredient];
        return entry ? { ...list, [ingredient]: { ...entry, ...change(entry) } } : list;
      }),
  );
  const actions = useMemo(
    () => ({
      handleCreateItemInList: ({ ingredient }: { ingredient: string }) =>
        edit(ingredient, ({ selectedProduct }) => proposedAmount(selectedProduct)),
      handleUpdateItemInList: ({
        ingredient,
        ...amount
      }: {
        ingredient: string;
        orderUnit: OrderUnit;
        quantity: number;
      }) => edit(ingredient, () => amount),
      handleDeleteItemInList: ({ ingredient }: { ingredient: string }) =>
        edit(ingredient, () => ({ quantity: 0 })),
      handleSwapItemInList: ({ ingredient, product }: { ingredient: string; product: Product }) =>
        edit(ingredient, () => ({ selectedProduct: product, ...proposedAmount(product) })),
    }),
    [edit],
  );

  return {
    ...actions,
    ingredientsList: ingredientsList ?? (NOTHING as IngredientsList<Product>),
    groupedIngredients: useMemo(
      () => groupProductizedIngredients<Row>(productizedIngredients),
      [productizedIngredients],
    ),
    numberOfSelectedIngredients: Object.values(ingredientsList ?? NOTHING).filter(
      ({ quantity }) => quantity > 0,
    ).length,
  };
}

const NOTHING: IngredientsList<never> = {};
