import type { EcoScore, NutriScore } from '@/api/schema';

/** What a heart needs of a product, whatever the shop. Who has only a `name` passes it as `longName`. */
export type FavoriteProduct = {
  technicalArticleNumber?: string | null;
  longName?: string | null;
  brand?: string | null;
  ecoScoreLabel?: EcoScore | string | null;
  nutriScoreLabel?: NutriScore | string | null;
};
