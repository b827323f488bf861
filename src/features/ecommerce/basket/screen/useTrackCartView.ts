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
  const track = useLatestCallback(() => {
    if (pektoBasket)
      handlePektoCartProcessingAnalytics({ eventName: 'cart view', pektoBasket, basketContext });
  });
  useFrontEffect(pektoBasket !== undefined, () => afterInteractions(track).cancel);
}
