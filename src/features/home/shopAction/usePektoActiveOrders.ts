import { useState } from 'react';
import { PektoOrderStatusFilter } from '@/api/schema/enums';
import { type Answer, isYes, mapAnswer, toAnswer } from '@/app/cache/answer';
import { type PektoOrderSummary, usePektoOrderHistory } from '@/features/ecommerce/orders';
import { useAcceptedTermsAndConditions } from '@/features/onboarding';
import { hasRecentWebShopTerms } from './recentTerms';

const { IsAmendable, IsBeingPrepared, IsReadyForCollection } = PektoOrderStatusFilter;
const ACTIVE = { orderStatus: [IsAmendable, IsBeingPrepared, IsReadyForCollection] };

/** What the customer has ordered and not yet got. Only who has used the web shop lately is asked about. */
export function usePektoActiveOrders() {
  const [now] = useState(() => new Date());
  const terms = useAcceptedTermsAndConditions();
  const areTermsRecent = mapAnswer(terms.answer, ({ acceptedTermsAndConditions }) =>
    hasRecentWebShopTerms(acceptedTermsAndConditions?.nodes ?? [], now),
  );
  const hasAcceptedPektoTC = isYes(areTermsRecent);
  const history = usePektoOrderHistory({ enabled: hasAcceptedPektoTC, filter: ACTIVE });
  const answer = toAnswer({
    data: history.hasAnswer ? history.orders : undefined,
    isError: history.isError,
    isLoading: history.isLoading,
    isPaused: false,
    refetch: history.refetch,
  });
  // Orders that another screen has asked for show as well.
  const orders: Answer<PektoOrderSummary[]> =
    answer.is === 'none' && areTermsRecent.is !== 'some' ? areTermsRecent : answer;
  return { hasAcceptedPektoTC, orders };
}
