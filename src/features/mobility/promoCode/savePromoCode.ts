import { RefusedError } from '@/app/cache/changes/judge';
import { defineSave } from '@/app/cache/defineSave';
import { mobilityPromoCodeDocument, requestMobilityPromoCodeUpdateDocument } from '../operations';
import { MOBILITY_PROMOCODE_KEYS } from './queryKeys';

type Wanted = { promoCode: string; requestedDate: string };

/** Asks for a code. It counts once the server has looked at it, and no other can be asked for until then. */
export const savePromoCode = defineSave<Wanted, boolean>({
  name: 'mobility.savePromoCode',
  async send({ promoCode }, { request }) {
    const answer = await request(requestMobilityPromoCodeUpdateDocument, { promoCode });
    if (answer.requestMobilityPromoCodeUpdate?.result === false) throw new RefusedError();
    return true;
  },
  async find({ promoCode }, { request }) {
    const known = (await request(mobilityPromoCodeDocument, {})).mobilityPromoCode;
    const codes = [known?.promoCode, known?.pendingPromoCodeInfo?.promoCode];
    return codes.some((code) => code?.toUpperCase() === promoCode.toUpperCase()) || undefined;
  },
  outdates: () => [MOBILITY_PROMOCODE_KEYS.mobilityPromoCode],
}).showIn(
  MOBILITY_PROMOCODE_KEYS.mobilityPromoCode,
  ({ mobilityPromoCode }, { promoCode, requestedDate }) => ({
    mobilityPromoCode: {
      promoCode: null,
      ...mobilityPromoCode,
      // The server writes it in capitals.
      pendingPromoCodeInfo: { promoCode: promoCode.toUpperCase(), requestedDate },
    },
  }),
);
