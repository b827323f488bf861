import { PARTNER, partnerAddress, partnerConsents } from '../world/partners.ts';
import { picture, registered, say, type Context } from './context.ts';
import { notFound } from './refusal.ts';

export const partnerResolvers = {
  partners: (_: object, context: Context) => [
    {
      slug: PARTNER.slug,
      name: PARTNER.name,
      mainURL: partnerAddress(context.origin),
      originWhitelist: [context.origin],
      assets: {
        iconImageSVG: `${context.origin}/pictures/logos/${PARTNER.slug}.svg`,
        wideIconImageSVG: `${context.origin}/pictures/logos/${PARTNER.slug}-wide.svg`,
        promotionImage: picture('scenes/partner', context),
        welcomePageImage: picture('scenes/partner-welcome', context),
        launchButtonImage: picture('scenes/partner-button', context),
      },
      metadata: {
        titleLabel: say(PARTNER.title, context),
        subtitleLabel: say(PARTNER.subtitle, context),
        infoLabel: say(PARTNER.welcome, context),
        actionLabel: say(PARTNER.enter, context),
        cancelActionLabel: say(PARTNER.leave, context),
        addressScreenTitle: null,
        addressScreenSubtitle: null,
      },
      privacyStatementURL: `${context.origin}/gdpr/tc/MEDIVO_PRIVACY_${context.language === 'fr' ? 'FR' : 'NL'}.pdf`,
      primaryColor: PARTNER.color,
    },
  ],
  getPartnerConsents: (_: object, context: Context) => [
    answerPartnerConsent(registered(context).sub, context),
  ],
  updatePartnerConsent: (
    { partnerId, isConsentGiven }: { partnerId: string; isConsentGiven: boolean },
    context: Context,
  ) => {
    const { sub } = registered(context);
    if (partnerId.toLowerCase() !== PARTNER.slug) notFound('partner');
    partnerConsents.set(sub, { isGiven: isConsentGiven });
    return answerPartnerConsent(sub, context);
  },
};

const answerPartnerConsent = (sub: string, context: Context) => ({
  partnerId: PARTNER.slug,
  partnerName: PARTNER.name,
  isConsentGiven: partnerConsents.get(sub).isGiven,
  consentedData: say(PARTNER.sharedData, context).split(';'),
});
