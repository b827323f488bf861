/** What a heart needs of a product, whatever the shop. Who has only a `name` passes it as `longName`. */
export type FavoriteProduct = {
  technicalArticleNumber?: string | null;
  longName?: string | null;
  brand?: string | null;
  ecoScoreLabel?: string | null;
  nutriScoreLabel?: string | null;
};

export type NumberedProduct = FavoriteProduct & { technicalArticleNumber: string };

/** A product is known by its number; without one it can't be a favourite. */
export const hasNumber = (product: FavoriteProduct): product is NumberedProduct =>
  Boolean(product.technicalArticleNumber);

/** Callers pass all they know of a product. A change is stored, so it takes no more than it needs. */
export const pickFavorite = ({
  technicalArticleNumber,
  longName,
  brand,
  ecoScoreLabel,
  nutriScoreLabel,
}: NumberedProduct): NumberedProduct => ({
  technicalArticleNumber,
  longName,
  brand,
  ecoScoreLabel,
  nutriScoreLabel,
});
