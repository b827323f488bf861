/*
 * Tells the app about the one partner it can open and keeps the customer's consents to share data
 * with the data partners. The partner's description is built anew from fixed data, the language
 * and the origin in the context. Consents live in one store under the customer's `sub`, as a map
 * from partner slug to yes or no; the update writes there and the query reads it back.
 */
import {
  DATA_PARTNERS,
  PARTNER,
  partnerAddress,
  partnerConsents,
  partnerOrigin,
} from '../world/partners.ts';
import { picture, registered, say, type Context } from './context.ts';
import { notFound } from './refusal.ts';

export const partnerResolvers = {
  partners: (_: object, context: Context) => [
    {
      slug: PARTNER.slug,
      name: PARTNER.name,
      mainURL: partnerAddress(context.origin),
      originWhitelist: [partnerOrigin(context.origin)],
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
  // A partner without a stored answer is left out, which differs from a refusal: with { a: false }
  // partner a is listed with isConsentGiven false, and a partner b does not appear.
  getPartnerConsents: (_: object, context: Context) => {
    const consents = partnerConsents.get(registered(context).sub);
    // The shared data is one translated text with its items parted by semicolons, so an item
    // cannot contain one.
    return DATA_PARTNERS.flatMap(({ slug, name, sharedData }) =>
      consents[slug] === undefined
        ? []
        : [
            {
              partnerId: slug,
              partnerName: name,
              isConsentGiven: consents[slug],
              consentedData: say(sharedData, context).split(';'),
            },
          ],
    );
  },
  updatePartnerConsent: (
    { partnerId, isConsentGiven }: { partnerId: string; isConsentGiven: boolean },
    context: Context,
  ) => {
    // The id is looked up before the store is touched, so an unknown partner never becomes a key
    // in it.
    const partner = DATA_PARTNERS.find(({ slug }) => slug === partnerId) ?? notFound('partner');
    partnerConsents.change(registered(context).sub, (consents) => {
      consents[partner.slug] = isConsentGiven;
    });
    return {
      partnerId,
      partnerName: partner.name,
      isConsentGiven,
      consentedData: say(partner.sharedData, context).split(';'),
    };
  },
};
