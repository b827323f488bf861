import { differenceInDays } from 'date-fns/differenceInDays';

type AcceptedTerms = { tcCode?: string | null; acceptDate?: string | null };

const WEB_SHOP_TERMS = ['X_TC_PIKWELL', 'X_TC_PIKWELL2'];
const RECENT_DAYS = 30;

/** Only who has used the web shop lately is worth a question about its orders. */
export function hasRecentWebShopTerms(accepted: readonly AcceptedTerms[], now: Date): boolean {
  const terms = accepted.find(({ tcCode }) => tcCode && WEB_SHOP_TERMS.includes(tcCode));
  return Boolean(terms?.acceptDate) && differenceInDays(now, terms!.acceptDate!) <= RECENT_DAYS;
}
