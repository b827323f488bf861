import type { PektoBasicProductFragment, ProductItemFragment } from '@/api/schema';
import { OrderUnit } from '@/api/schema/enums';

type Article = {
  technicalArticleNumber?: string | number | null;
  orderUnits?: readonly OrderUnit[] | null;
};

/** A product for an ingredient, in the amount that the recipe needs. */
export type Proposal<Product extends Article = Article> = {
  quantity: number | null;
  unit: OrderUnit;
  product: Product;
};

/** An ingredient as its recipe writes it, which is also its name. */
export type ProductizedIngredient<Product extends Proposal = Proposal> = {
  ingredient: string;
  isPantryStaple: boolean | null;
  products: readonly Product[];
};

/** What the web shop has. */
export type PektoProposal = Proposal<PektoBasicProductFragment>;
/** What the stores have. */
export type StoreProposal = Proposal<ProductItemFragment>;

export type SelectedIngredient<Product extends Proposal = Proposal> = {
  orderUnit: OrderUnit;
  /** 0: left out. */
  quantity: number;
  selectedProduct?: Product;
};

export type IngredientsList<Product extends Proposal = Proposal> = Readonly<
  Record<string, SelectedIngredient<Product>>
>;

export type IngredientsSection<Row> = {
  type: 'notFound' | 'available' | 'pantryStaple';
  data: Row[];
};

type AnsweredIngredient<Product> = {
  ingredient: string;
  isPantryStaple: boolean | null;
  products:
    | readonly { quantity: number | null; unit: OrderUnit | null; product: Product | null }[]
    | null;
};

export const readIngredients = <Product extends Article>(
  answer: readonly AnsweredIngredient<Product>[] | null,
): ProductizedIngredient<Proposal<Product>>[] =>
  // A recipe can name the same twice, for its sauce for instance: that is one choice.
  [...new Map(answer?.map((row) => [row.ingredient, row])).values()].map(
    ({ products, ...row }) => ({
      ...row,
      products: (products ?? []).flatMap(({ product, unit, quantity }) =>
        product ? { product, quantity, unit: unit ?? OrderUnit.Piece } : [],
      ),
    }),
  );

const SECTIONS = ['notFound', 'available', 'pantryStaple'] as const;

export function groupProductizedIngredients<Row extends ProductizedIngredient>(
  ingredients: readonly Row[],
): IngredientsSection<Row>[] {
  const groups = Map.groupBy(ingredients, ({ products, isPantryStaple }) => {
    if (products.length === 0) return 'notFound';
    return isPantryStaple ? 'pantryStaple' : 'available';
  });
  return SECTIONS.flatMap((type) => {
    const data = groups.get(type);
    return data ? { type, data } : [];
  });
}

/** The first proposal for each. What is at home already stays out until it is asked for. */
export const chooseIngredients = <Product extends Proposal>(
  ingredients: readonly ProductizedIngredient<Product>[],
): IngredientsList<Product> =>
  Object.fromEntries(
    ingredients.map(({ ingredient, isPantryStaple, products }) => {
      const selectedProduct = products[0];
      if (!selectedProduct) return [ingredient, ONE_PIECE];
      const [firstUnit] = selectedProduct.product.orderUnits ?? [];
      const amount =
        firstUnit && firstUnit !== selectedProduct.unit
          ? ONE_PIECE
          : proposedAmount(selectedProduct);
      const quantity = isPantryStaple ? 0 : amount.quantity;
      return [ingredient, { ...amount, quantity, selectedProduct }];
    }),
  );

const ONE_PIECE = { orderUnit: OrderUnit.Piece, quantity: 1 };

export const proposedAmount = (proposal: Proposal | undefined) => ({
  orderUnit: proposal?.unit ?? OrderUnit.Piece,
  quantity: proposal?.quantity || 1,
});
