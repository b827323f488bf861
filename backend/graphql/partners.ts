import { text } from '../world/language.ts';
import { saved } from '../world/saved.ts';
import { picture, registered, say, type Context } from './context.ts';
import { notFound } from './refusal.ts';

export const partnerResolvers = {
  partners: (_: object, context: Context) => [
    {
      slug: PARTNER.slug,
      name: PARTNER.name,
      mainURL: `${context.origin}/pages/partners/${PARTNER.slug}`,
      originWhitelist: [context.origin],
      assets: {
        iconImageSVG: `${context.origin}/pictures/logos/${PARTNER.slug}.svg`,
        wideIconImageSVG: `${context.origin}/pictures/logos/${PARTNER.slug}-wide.svg`,
        promotionImage: picture('scenes/partner', context),
        welcomePageImage: picture('scenes/partner-welcome', context),
        launchButtonImage: picture('scenes/partner-button', context),
      },
      metadata: {
        titleLabel: say(
          text(
            'Medivo, je online apotheek',
            'Medivo, votre pharmacie en ligne',
            'Medivo, your online pharmacy',
          ),
          context,
        ),
        subtitleLabel: say(
          text(
            'Gezondheid en verzorging, thuis geleverd',
            'Santé et soins, livrés chez vous',
            'Health and care, delivered to your door',
          ),
          context,
        ),
        infoLabel: say(
          text(
            'Medivo is een partner van Yelto. Om er te winkelen delen we je naam, e-mailadres en leveradres.',
            'Medivo est un partenaire de Yelto. Pour y faire vos achats, nous partageons votre nom, votre e-mail et votre adresse.',
            'Medivo is a partner of Yelto. To shop there, we share your name, e-mail address and delivery address.',
          ),
          context,
        ),
        actionLabel: say(text('Naar Medivo', 'Vers Medivo', 'Go to Medivo'), context),
        cancelActionLabel: say(text('Nu niet', 'Pas maintenant', 'Not now'), context),
        addressScreenTitle: null,
        addressScreenSubtitle: null,
      },
      privacyStatementURL: `${context.origin}/gdpr/tc/MEDIVO_PRIVACY_${context.language === 'fr' ? 'FR' : 'NL'}.pdf`,
      primaryColor: '#2C5AA0',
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

const PARTNER = {
  slug: 'medivo',
  name: 'Medivo',
  data: text(
    'Naam en voornaam;E-mailadres;Leveradres',
    'Nom et prénom;Adresse e-mail;Adresse de livraison',
    'First and last name;E-mail address;Delivery address',
  ),
};

const partnerConsents = saved<{ isGiven: boolean }>('partner-consent', () => ({ isGiven: false }));

const answerPartnerConsent = (sub: string, context: Context) => ({
  partnerId: PARTNER.slug,
  partnerName: PARTNER.name,
  isConsentGiven: partnerConsents.get(sub).isGiven,
  consentedData: say(PARTNER.data, context).split(';'),
});
