import type { GetPartnerConsentsQuery } from '@/api/schema';
import { defineChange } from '@/app/cache/changes/defineChange';
import { getPartnerConsentsDocument, ID_MANAGEMENT_PARTNER_CONSENTS_KEYS } from '@/features/home';
import { translate } from '@/i18n/engine';
import { showToast } from '@/ui/toasts/useToast';
import { updatePartnerConsentDocument } from '../../operations';

type SetPartnerConsent = {
  partnerId: string;
  partnerName: string;
  isConsentGiven: boolean;
};

/** Lets a partner have the customer's data, or no longer: now or not at all. */
export const setPartnerConsent = defineChange<SetPartnerConsent, boolean>({
  name: 'privacy.setPartnerConsent',
  needsConnection: true,
  lastWins: true,
  touches: ({ partnerId }) => [partnerId],
  describe: ({ partnerName }) => partnerName,
  explain: () => translate('errors:Profile.Privacy.Consents.Partners.Overview.UpdateFailed'),
  topic: () => 'something went wrong when updating partner consent',
  offersRetry: true,
  async send({ partnerId, isConsentGiven }, { request }) {
    await request(updatePartnerConsentDocument, { partnerId, isConsentGiven });
    return true;
  },
  async find({ partnerId, isConsentGiven }, { request }) {
    const { getPartnerConsents: consents } = await request(getPartnerConsentsDocument, {});
    const isGiven = consents?.some((each) => each.partnerId === partnerId && each.isConsentGiven);
    return Boolean(isGiven) === isConsentGiven || undefined;
  },
  outdates: () => [ID_MANAGEMENT_PARTNER_CONSENTS_KEYS.getPartnerConsents],
  // Also after another try, when the screen has long been left.
  onAccepted: () =>
    showToast({
      text: translate('Profile.Privacy.Consents.Partners.Overview.ToastSuccessMessage'),
      tracking: { topic: 'partner consent has been updated' },
    }),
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
