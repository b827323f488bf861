import { useStore } from '@/app/store/useStore';

/** Remarks on products that aren't in the basket yet, by product id. */
export const useStoredProductComments = () => useStore((state) => state.productComments);
export const useStoreProductComment = () => useStore((state) => state.storeProductComment);
export const useDeleteProductComment = () => useStore((state) => state.deleteProductComment);

/** Without asking the server: whether the basket is worth asking for. */
export const useStoredBasketHasContent = () => useStore((state) => state.basketHasContent);
export const useSetBasketHasContent = () => useStore((state) => state.setBasketHasContent);
