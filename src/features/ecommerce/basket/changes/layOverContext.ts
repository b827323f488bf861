import type { GetBasketContextQuery } from '@/api/schema';
import { getInitialisedContext, type InitialisedContext } from '../data/basketContext';

/** The context with other values, unless no shop has been chosen. */
export const withContext = (
  data: GetBasketContextQuery,
  edit: (context: InitialisedContext) => Partial<InitialisedContext>,
): GetBasketContextQuery => {
  const context = getInitialisedContext(data);
  return context ? { pektoBasketContext: { ...context, ...edit(context) } } : data;
};

type Thumbnail = string | null;

/** The number beside the basket, and the pictures in its preview. The server counts again when all is sent. */
export const layNewLine = (data: GetBasketContextQuery, thumbnail: Thumbnail) =>
  withContext(data, ({ basketItemsCount, basketItemsProductImages }) => ({
    basketItemsCount: (basketItemsCount ?? 0) + 1,
    basketItemsProductImages: [...(basketItemsProductImages ?? []), thumbnail],
  }));

export const layLostLine = (data: GetBasketContextQuery, thumbnail: Thumbnail) =>
  withContext(data, ({ basketItemsCount, basketItemsProductImages }) => {
    const images = basketItemsProductImages ?? [];
    const index = images.indexOf(thumbnail);
    return {
      basketItemsCount: Math.max(0, (basketItemsCount ?? 0) - 1),
      basketItemsProductImages: images.filter((_, place) => place !== index),
    };
  });
