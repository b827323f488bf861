import { type Answer, mapAnswer } from '@/app/cache/answer';
import type { Place } from '../domain/place';

/** For requests that can do without a store: the customer has chosen none. */
export const NO_STORE = '';

/** What others read of the customer's store. */
export function describeStore(answer: Answer<Place>) {
  const place = answer.is === 'some' ? answer.value : undefined;
  return {
    preferredStorePlace: place,
    preferredStoreName: place?.commercialName ?? undefined,
    preferredStoreID: mapAnswer(answer, ({ placeId }) => placeId),
  };
}
