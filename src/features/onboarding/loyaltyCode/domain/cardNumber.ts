import { CARD_ADDRESS } from '@/app/hosts';
import { escapeForPattern } from '@/app/text/escapeForPattern';

/** The card number and eight more digits; whatever the till needs may follow. */
const PATTERN = new RegExp(
  `^(?:${escapeForPattern(`${CARD_ADDRESS}/yelto/qr/9611`)})?(\\d{12})\\d{8}`,
);

/** The twelve digits of the card, from the text of its code or from a scanned one. */
export const getQRNumberFromURL = (text: string | null | undefined): string | null =>
  (typeof text === 'string' && text.match(PATTERN)?.[1]) || null;
