/*
 * Turns the two links an advertisement may carry into one address to open, or null. App pages come
 * either as a full address or as a name from the table.
 */
import { URL } from '@/app/links/URL';
import { appLinks } from '@/navigation/links/appLinks';
import {
  DIGITAL_RECEIPTS_PATH,
  PURCHASE_STATISTICS_PATH,
  WARRANTIES_PATH,
} from '@/navigation/links/paths/documentLinks';
import { YELTO_QR_CODE_PATH } from '@/navigation/links/paths/homeLinks';
import { SHOPPING_LISTS_PATH } from '@/navigation/links/paths/listLinks';
import { MOBILITY_MAP_PATH } from '@/navigation/links/paths/overlayLinks';
import { MOBILE_PAYMENT_PATH } from '@/navigation/links/paths/paymentLinks';
import { FOOD_PREFERENCES_PATH } from '@/navigation/links/paths/profileLinks';

/** Editors name a feature; the app knows where it is. */
const PATHS: Readonly<Record<string, string>> = {
  'List-functionality': SHOPPING_LISTS_PATH,
  'Payment-methods': MOBILE_PAYMENT_PATH,
  'Receipts-functionality': DIGITAL_RECEIPTS_PATH,
  'Voedingsvoorkeuren-functionality': FOOD_PREFERENCES_PATH,
  'Warranties-functionality': WARRANTIES_PATH,
  'Fuelling-functionality': MOBILITY_MAP_PATH,
  'QRCode-functionality': YELTO_QR_CODE_PATH,
  'Expenses-functionality': PURCHASE_STATISTICS_PATH,
};

type Links = { appPageLink?: string | null; webPageLink?: string | null };

/** A web page wins over a page of the app. */
export function getLinkForScreen({ appPageLink, webPageLink }: Links): string | null {
  // Truthiness, not a null check, so an empty web link falls through to the app page.
  if (webPageLink) return webPageLink;
  if (!appPageLink) return null;
  // Anything with a scheme is passed on unchanged. A bare name such as "Payment-methods" has none
  // and becomes the deep link of its path; a name outside the table gives null.
  if (URL.hasScheme(appPageLink)) return appPageLink;
  const path = PATHS[appPageLink];
  return path ? appLinks.deep(path) : null;
}
