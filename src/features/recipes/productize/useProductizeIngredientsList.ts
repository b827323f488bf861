/*
 * Keeps the customer's choice per ingredient, apart from the answer it was first made from. The
 * first answer with rows fills the list through `chooseIngredients`; after that only the actions
 * change it, all by way of `edit`. The sections, in contrast, are computed from the latest answer.
 */
import { useMemo } from 'react';
import type { OrderUnit } from '@/api/schema/enums';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useKeptState } from '@/navigation/useKeptState';
import {
  chooseIngredients,
  groupProductizedIngredients,
  type IngredientsList,
  type ProductizedIngredient,
  proposedAmount,
  type Proposal,
  type SelectedIngredient,
} from './productizedIngredients';

export type ProductizeActions<Product> = {
  /** It comes back in the amount that was proposed. */
  handleCreateItemInList: (item: { ingredient: string }) => void;
  handleUpdateItemInList: (item: {
    ingredient: string;
    orderUnit: OrderUnit;
    quantity: number;
  }) => void;
  handleDeleteItemInList: (item: { ingredient: string }) => void;
  handleSwapItemInList: (item: { ingredient: string; product: Product }) => void;
};

/** Which product the customer takes for each ingredient, and how much of it. A later answer doesn't change that. */
export function useProductizeIngredientsList<Product extends Proposal>(
  productizedIngredients: readonly ProductizedIngredient<Product>[],
) {
  const [ingredientsList, setList] = useKeptState<IngredientsList<Product> | undefined>(
    'ingredients',
    undefined,
  );
  // Runs during render, so the check for an existing list is what ends it. It also keeps a later
  // answer from overwriting the choices.
  if (!ingredientsList && productizedIngredients.length > 0)
    setList(chooseIngredients(productizedIngredients));

  // Merges a change into one entry and leaves the others as they are. An unknown ingredient
  // returns the same list, so no entry is made up for it.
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
  // The actions stay the same objects as long as `edit` does, so effects that depend on them don't
  // run on each render.
  const actions = useMemo(
    (): ProductizeActions<Product> => ({
      // Deleting keeps the product, so the proposal is still there to read: milk proposed as 3
      // packs goes from 3 to 0 and back to 3.
      handleCreateItemInList: ({ ingredient }) =>
        edit(ingredient, ({ selectedProduct }) => proposedAmount(selectedProduct)),
      handleUpdateItemInList: ({ ingredient, ...amount }) => edit(ingredient, () => amount),
      handleDeleteItemInList: ({ ingredient }) => edit(ingredient, () => ({ quantity: 0 })),
      // The amount is replaced along with the product, since the old unit and quantity belonged to
      // the old proposal.
      handleSwapItemInList: ({ ingredient, product }) =>
        edit(ingredient, () => ({ selectedProduct: product, ...proposedAmount(product) })),
    }),
    [edit],
  );

  return {
    ...actions,
    ingredientsList: ingredientsList ?? (NOTHING as IngredientsList<Product>),
    groupedIngredients: useMemo(
      () => groupProductizedIngredients(productizedIngredients),
      [productizedIngredients],
    ),
  };
}

const NOTHING: IngredientsList<never> = {};
