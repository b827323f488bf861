type Ingredient = {
  quantity?: number | null;
  selectedProduct?: {
    __typename?: string;
    technicalArticleNumber?: string | null;
    longName?: string | null;
    brand?: string | null;
  } | null;
};

/** The products that the customer chose for a recipe. What has none stays out. */
export const mapIngredientToTrackedRecipeIngredient = (ingredients: Record<string, Ingredient>) =>
  Object.values(ingredients).flatMap(({ selectedProduct: product, quantity }) =>
    product
      ? [
          {
            id: product.technicalArticleNumber ?? '',
            name: product.longName ?? '',
            brand: product.brand ?? '',
            list: 'recipe ingredients',
            quantity,
            price: 0,
            type: product.__typename,
            owner: '',
          },
        ]
      : [],
  );
