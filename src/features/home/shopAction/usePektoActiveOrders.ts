import { useState } from 'react';
import { PektoOrderStatusFilter } from '@/api/schema/enums';
import { usePektoOrderHistory } from '@/features/ecommerce/orders';
import { useAcceptedTermsAndConditions } from '@/features/onboarding';
import { hasRecentWebShopTerms } from './recentTerms';

const { IsAmendable, IsBeingPrepared, IsReadyForCollection } = PektoOrderStatusFilter;
const ACTIVE = { orderStatus: [IsAmendable, IsBeingPrepared, IsReadyForCollection] };

/** What the customer has ordered and not yet got. Only who has used the web shop lately is asked about. */
export function usePektoActiveOrders() {
  const [now] = useState(() => new Date());
  const terms = useAcceptedTermsAndConditions();
  const hasAcceptedPektoTC = hasRecentWebShopTerms(terms.acceptedTermsAndConditions, now);
  const { orders, hasAnswer, isLoading } = usePektoOrderHistory({
    enabled: hasAcceptedPektoTC,
    filter: ACTIVE,
  });
  return {
    // What was known before stays in its place while it is asked for again.
    isLoading: terms.isLoading || (isLoading && !hasAnswer),
    hasAcceptedPektoTC,
    orders,
  };
}
