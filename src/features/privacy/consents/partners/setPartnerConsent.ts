import type { GetPartnerConsentsQuery } from '@/api/schema';
import { defineChange } from '@/app/cache/changes/defineChange';
import type { Server } from '@/app/cache/changes/definition';
import { judge, RefusedError } from '@/app/cache/changes/judge';
import { getPartnerConsentsDocument, ID_MANAGEMENT_PARTNER_CONSENTS_KEYS } from '@/features/home';
import { translate } from '@/i18n/engine';
import { updatePartnerConsentDocument } from '../../operations';

type SetPartnerConsent = {
  partnerId: string;
  partnerName: string;
  isConsentGiven: boolean;
  /** In milliseconds. */
  madeAt: number;
};

/** In milliseconds: the customer still looks at what they have agreed to. */
const NOW = 15_000;

/**
 * Lets a partner have the customer's data, or no longer. A withdrawal waits for the network as long as it takes, a consent is
 * given now or not at all. Both stand in one line, so that no withdrawal can come after the consent that followed it.
 */
export const setPartnerConsent = defineChange<SetPartnerConsent>({
  name: 'privacy.setPartnerConsent',
  lastWins: true,
  touches: ({ partnerId }) => [partnerId],
  describe: ({ partnerName }) => partnerName,
  explain: () => translate('errors:Profile.Privacy.Consents.Partners.Overview.UpdateFailed'),
  async send({ partnerId, isConsentGiven, madeAt }, { request }) {
    const send = () => request(updatePartnerConsentDocument, { partnerId, isConsentGiven });
    if (!isConsentGiven) return send();
    if (Date.now() - madeAt > NOW) throw new RefusedError();
    return send().catch(async (error: unknown) => {
      if (judge(error) === 'refused') throw error;
      // Perhaps only the answer was lost.
      if (!(await isGiven(partnerId, request).catch(() => false))) throw new RefusedError();
    });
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
