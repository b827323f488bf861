import { text, weekdayName, type Text } from '../world/language.ts';
import { saved } from '../world/saved.ts';
import { picture, registered, say, type Context } from './context.ts';
import { notFound } from './refusal.ts';
import { codeAddress } from './profile.ts';

type Feature = {
  id: string;
  title: Text;
  subtitle: Text | null;
  type: string;
  link: string;
  scene?: string;
};

const FEATURES: Record<'1' | '2', Feature> = {
  1: {
    id: 'highlight-preferences',
    title: text('Vertel ons wat je eet', 'Dites-nous ce que vous mangez', 'Tell us what you eat'),
    subtitle: text(
      'En zie meteen welke producten bij je passen.',
      'Et voyez tout de suite quels produits vous conviennent.',
      'And see at once which products suit you.',
    ),
    type: 'food_preferences',
    link: 'yeltomxs://food-preferences',
    scene: 'preferences',
  },
  2: {
    id: 'highlight-charging',
    title: text(
      'Tank en laad met je telefoon',
      'Faites le plein avec votre téléphone',
      'Fuel and charge with your phone',
    ),
    subtitle: text(
      'Zoek een station in de buurt en start vanuit de app.',
      'Trouvez une station proche et démarrez depuis l’app.',
      'Find a station nearby and start from the app.',
    ),
    type: 'fuelling_and_charging',
    link: 'yeltomxs://mobility',
    scene: 'charging',
  },
};

const TOOLS: readonly Feature[] = [
  {
    id: 'tool-receipts',
    title: text('Kasticketten', 'Tickets de caisse', 'Receipts'),
    subtitle: text(
      'Al je aankopen op een rij',
      'Tous vos achats réunis',
      'All your purchases in one place',
    ),
    type: 'receipts',
    link: 'yeltomxs://digital-receipts',
  },
  {
    id: 'tool-scanner',
    title: text('Barcodescanner', 'Scanner de codes-barres', 'Barcode scanner'),
    subtitle: text(
      'Scan een product en zie de prijs',
      'Scannez un produit et voyez son prix',
      'Scan a product and see its price',
    ),
    type: 'home_barcode_scanner',
    link: 'yeltomxs://home/barcode-scanner',
  },
  {
    id: 'tool-stores',
    title: text('Winkels in de buurt', 'Magasins proches', 'Stores nearby'),
    subtitle: text(
      'Openingsuren en drukte',
      'Horaires et affluence',
      'Opening hours and how busy it is',
    ),
    type: 'store_finder',
    link: 'yeltomxs://store-finder',
  },
  {
    id: 'tool-recipes',
    title: text('Recepten', 'Recettes', 'Recipes'),
    subtitle: text(
      'Wat eten we vandaag?',
      'Qu’est-ce qu’on mange aujourd’hui ?',
      'What shall we eat today?',
    ),
    type: 'recipes',
    link: 'yeltomxs://home/recipes',
  },
  {
    id: 'tool-gift-cards',
    title: text('Cadeaukaarten', 'Cartes-cadeaux', 'Gift cards'),
    subtitle: text('Bekijk je saldo', 'Consultez votre solde', 'See your balance'),
    type: 'gift_cards',
    link: 'yeltomxs://vouchers',
  },
];

const answerFeature = ({ id, title, subtitle, type, link, scene }: Feature, context: Context) => ({
  id,
  title: say(title, context),
  subtitle: subtitle && say(subtitle, context),
  featureType: type,
  link,
  external: false,
  imageUrl: scene ? `/pictures/scenes/${scene}.${context.pictureType}` : null,
});

const ONBOARDING = [
  {
    scene: 'onboarding-list',
    icon: 'list',
    title: text(
      'Je lijstje, altijd bij je',
      'Votre liste, toujours avec vous',
      'Your list, always with you',
    ),
    description: text(
      'Maak je boodschappenlijstje en loop de winkel in één keer door.',
      'Préparez votre liste de courses et parcourez le magasin en une fois.',
      'Write your shopping list and walk through the store in one go.',
    ),
  },
  {
    scene: 'onboarding-offers',
    icon: 'offers',
    title: text('Nooit een actie missen', 'Ne manquez aucune action', 'Never miss an offer'),
    description: text(
      'Alle promoties van jouw winkel, met de producten die je vaak koopt bovenaan.',
      'Toutes les promotions de votre magasin, avec vos produits habituels en premier.',
      'All promotions of your store, with the products you often buy on top.',
    ),
  },
  {
    scene: 'onboarding-recipes',
    icon: 'recipes',
    title: text(
      'Inspiratie voor elke dag',
      'De l’inspiration chaque jour',
      'Inspiration for every day',
    ),
    description: text(
      'Kies een recept en zet de ingrediënten meteen op je lijstje.',
      'Choisissez une recette et ajoutez les ingrédients à votre liste.',
      'Choose a recipe and put the ingredients straight on your list.',
    ),
  },
];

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

export const homeResolvers = {
  AEMHomescreenContent: (_: object, context: Context) => ({
    highlightedFeature: ({ id }: { id: string }) =>
      id === '1' || id === '2' ? answerFeature(FEATURES[id], context) : null,
    mostUsedTools: TOOLS.map((tool) => answerFeature(tool, context)),
    notification: null,
  }),
  onboardingScreens: (_: object, context: Context) => ({
    dkmOnboardingScreens: ONBOARDING.map(({ scene, icon, title, description }) => ({
      title: say(title, context),
      description: say(description, context),
      image: picture(`scenes/${scene}`, context),
      icon: picture(`icons/${icon}`, context),
    })),
  }),
  temporaryQRCode: () => ({
    enableButton: true,
    // The app's own picture.
    backgroundImage: null,
    qrCodeURL: codeAddress('250099990001'),
  }),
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
  contactDetailsShops: (_: object, context: Context) => ({
    yelto: contact('Yelto', '3223630001', 'yelto', context),
    dkm: contact('Harvel', '3223630002', 'harvel', context),
    pekto: contact('Pikwell', '3223630003', 'pikwell', context),
    qzt: contact('Yelto France', '33320630004', 'france', context),
  }),
};

const DAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

function contact(name: string, phoneNumber: string, mailbox: string, context: Context) {
  // The first of January 2024 was a Monday.
  const days = DAYS.flatMap((day, index) => {
    const label = weekdayName(new Date(`2024-01-0${index + 1}T12:00:00Z`), context.language);
    const [start, end] =
      index < 5 ? ['08:00', '20:00'] : index === 5 ? ['08:30', '18:00'] : [null, null];
    return Object.entries({
      [`label${day}`]: label,
      [`startHour${day}`]: start,
      [`endHour${day}`]: end,
    });
  });
  return {
    title: say(
      text(`Klantendienst ${name}`, `Service clientèle ${name}`, `${name} customer service`),
      context,
    ),
    subTitle: say(
      text(
        'We helpen je graag verder. Kijk eerst even bij de <b>veelgestelde vragen</b>.',
        'Nous vous aidons volontiers. Consultez d’abord les <b>questions fréquentes</b>.',
        'We are happy to help. Have a look at the <b>frequently asked questions</b> first.',
      ),
      context,
    ),
    linkFaq: `${context.origin}/pages/help`,
    labelFaq: say(
      text('Veelgestelde vragen', 'Questions fréquentes', 'Frequently asked questions'),
      context,
    ),
    phoneNumber,
    labelPhoneNumber: say(text('Bel ons', 'Appelez-nous', 'Call us'), context),
    linkEmail: `${mailbox}@example.com`,
    labelEmail: say(text('Stuur een e-mail', 'Envoyez un e-mail', 'Send an e-mail'), context),
    ...Object.fromEntries(days),
    enterpriseData: `${name} nv, Lindelaan 200, 1500 Halle, BE 0400.000.000`,
  };
}
