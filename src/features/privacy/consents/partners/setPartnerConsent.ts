import type { GetPartnerConsentsQuery } from '@/api/schema';
import { defineChange } from '@/app/cache/changes/defineChange';
import type { Server } from '@/app/cache/changes/definition';
import { getPartnerConsentsDocument, ID_MANAGEMENT_PARTNER_CONSENTS_KEYS } from '@/features/home';
import { translate } from '@/i18n/engine';
import { sendNow } from '../../data/sendNow';
import { updatePartnerConsentDocument } from '../../operations';

type SetPartnerConsent = {
  partnerId: string;
  partnerName: string;
  isConsentGiven: boolean;
};

/** Lets a partner have the customer's data, or no longer. */
export const setPartnerConsent = defineChange<SetPartnerConsent>({
  name: 'privacy.setPartnerConsent',
  lastWins: true,
  touches: ({ partnerId }) => [partnerId],
  describe: ({ partnerName }) => partnerName,
  explain: () => translate('errors:Profile.Privacy.Consents.Partners.Overview.UpdateFailed'),
  topic: () => 'something went wrong when updating partner consent',
  offersRetry: true,
  async send({ partnerId, isConsentGiven }, { request, madeAt }) {
    const send = () => request(updatePartnerConsentDocument, { partnerId, isConsentGiven });
    if (!isConsentGiven) await send();
    else await sendNow({ madeAt, send, isGiven: () => isGiven(partnerId, request) });
  },
}).showIn<GetPartnerConsentsQuery>(
  ID_MANAGEMENT_PARTNER_CONSENTS_KEYS.getPartnerConsents,
  (data, { partnerId, isConsentGiven }) => {
    const { getPartnerConsents: consents } = data;
    const isNews = consents?.some(
      (each) => each.partnerId === partnerId && each.isConsentGiven !== isConsentGiven,
    );
    if (!isNews) return data;
    return {
      getPartnerConsents: consents!.map((each) =>
        each.partnerId === partnerId ? { ...each, isConsentGiven } : each,
      ),
    };
  },
);

async function isGiven(partnerId: string, request: Server['request']) {
  const { getPartnerConsents: consents } = await request(getPartnerConsentsDocument, {});
  return consents?.some((each) => each.partnerId === partnerId && each.isConsentGiven) ?? false;
}
