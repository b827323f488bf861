import type { Unit } from '@/api/schema';

/** What a list has to know of a product. Whatever else its record holds is shown in the list until the server answers. */
export type ListableProduct = {
  technicalArticleNumber?: string | null;
  longName?: string | null;
  orderUnit?: Unit | null;
  price?: { unit?: Unit | null } | null;
};
