import { useRef } from 'react';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { afterInteractions } from '@/ui/afterInteractions';
import { handlePektoCartProcessingAnalytics } from '../analytics/handlePektoCartProcessingAnalytics';
import type { PektoBasket } from '../domain/basketLine';
import type { usePektoBasketData } from './usePektoBasketData';

/** Once for each visit, as soon as there is a basket to tell of. */
export function useTrackCartView(
  pektoBasket: PektoBasket | undefined,
  basketContext: ReturnType<typeof usePektoBasketData>,
) {
  const isTold = useRef(false);
  const track = useLatestCallback(() => {
    if (!pektoBasket || isTold.current) return;
    isTold.current = true;
    handlePektoCartProcessingAnalytics({ eventName: 'cart view', pektoBasket, basketContext });
  });
  // The visit ends.
  useFrontEffect(true, () => () => {
    isTold.current = false;
  });
  // A basket that comes anew meanwhile is no other visit.
  useFrontEffect(pektoBasket !== undefined, () => afterInteractions(track).cancel);
}
