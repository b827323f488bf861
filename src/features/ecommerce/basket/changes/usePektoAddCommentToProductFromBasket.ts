import { useCallback } from 'react';
import { commentOnLine, type Remark } from './commentOnLine';

/** Keeps a remark on a product that is in the basket, or on its way there. */
export const usePektoAddCommentToProductFromBasket = (errorMessage?: string) =>
  useCallback((remark: Remark) => void commentOnLine(remark, errorMessage), [errorMessage]);
