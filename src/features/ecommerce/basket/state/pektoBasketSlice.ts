import type { SliceCreator } from '@/app/store/slice';

/** A remark on a product that waits until the product is in the basket. */
export type ProductComment = {
  comment: string;
  /** Keep the remark for later reservations too. */
  remember: boolean;
  /** The product id under which the server receives the remark. */
  childProductId: string;
};

type BasketState = {
  productComments: Record<string, ProductComment>;
  /** Something was added since the last checkout. */
  basketHasContent: boolean;
};

export type PektoBasketSlice = BasketState & {
  storeProductComment(comment: ProductComment & { productId: string }): void;
  deleteProductComment(childProductId: string): void;
  /** They are the customer's own words: the next one on this device must not send them. */
  forgetProductComments(): void;
  setBasketHasContent(hasContent: boolean): void;
  resetPektoBasketSlice(): void;
};

const INITIAL_STATE: BasketState = { productComments: {}, basketHasContent: false };

export const pektoBasketSlice: SliceCreator<PektoBasketSlice> = (set) => ({
  ...INITIAL_STATE,
  storeProductComment: ({ productId, ...comment }) =>
    set(({ productComments }) => ({
      productComments: { ...productComments, [productId]: comment },
    })),
  deleteProductComment: (childProductId) =>
    set(({ productComments }) => ({
      productComments: Object.fromEntries(
        Object.entries(productComments).filter(
          ([, comment]) => comment.childProductId !== childProductId,
        ),
      ),
    })),
  forgetProductComments: () => set({ productComments: INITIAL_STATE.productComments }),
  setBasketHasContent: (basketHasContent) => set({ basketHasContent }),
  resetPektoBasketSlice: () => set(INITIAL_STATE),
});
