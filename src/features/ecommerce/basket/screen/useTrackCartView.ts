import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { afterInteractions } from '@/ui/afterInteractions';
import { handlePektoCartProcessingAnalytics } from '../analytics/handlePektoCartProcessingAnalytics';
import type { PektoBasket } from '../domain/basketLine';
import type { usePektoBasketData } from './usePektoBasketData';

/** Once for each visit, as soon as there is a basket to tell of. */
export function useTrackCartView(
  pektoBasket: PektoBasket | undefined,
  basketContext: ReturnType<typeof usePektoBasketData>,
) {
  const isFocused = useIsFocused();
  const hasBasket = pektoBasket !== undefined;
  const track = useEffectEvent(() => {
    if (pektoBasket)
      handlePektoCartProcessingAnalytics({ eventName: 'cart view', pektoBasket, basketContext });
  });
  useEffect(() => {
    if (!isFocused || !hasBasket) return undefined;
    const { cancel } = afterInteractions(track);
    return cancel;
  }, [hasBasket, isFocused]);
}
