import { createQueryKey } from '@/app/cache/queryKeys';

const keyOf = (name: string) => (variables?: object) =>
  createQueryKey({ name, languageAware: true, variables });

/** Products of all store brands. Without variables: the beginning of all keys of that name. */
export const PRODUCT_KEYS = {
  productCategories: keyOf('dkmProductCategories'),
  getProductDetail: keyOf('getProductDetail'),
  getProductDetailByBarcode: keyOf('getProductDetailByBarcode'),
  productSearchSuggestions: keyOf('productSearchSuggestions'),
};
