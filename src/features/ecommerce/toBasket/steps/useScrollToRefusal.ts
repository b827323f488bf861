import { useEffect, useRef } from 'react';
import type { SectionList } from 'react-native';
import type { OrderLimitInfo } from '../conversion/useConversionRefusals';

/** What the server says about too much stands above the first row, which the customer may have left far behind. */
export function useScrollToRefusal<Item, Section>(refusal: OrderLimitInfo | undefined) {
  const list = useRef<SectionList<Item, Section>>(null);
  useEffect(() => {
    if (refusal) list.current?.getScrollResponder()?.scrollTo({ y: 0, animated: true });
  }, [refusal]);
  return list;
}
