import { soldBy, type Ensign } from '../world/brands.ts';
import { text, type Text } from '../world/language.ts';
import { bySales, everyNth, type Product } from '../world/products.ts';
import { isGroup, promotionPeriod, PROMOTIONS, star, type Promotion } from '../world/promotions.ts';
import { picture, say, type Context } from './context.ts';
import { answerProduct } from './productAnswer.ts';
import { thematicRecipes, weeklyMenu } from './recipes.ts';
import { richText } from './richText.ts';

export const promotionPageResolvers = {
  AEMData: (_: object, context: Context) => ({
    actionBanners: () =>
      ACTION_BANNERS.map(({ scene, title, subtitle }) => ({
        image: picture(`scenes/${scene}`, context),
        labelImage: null,
        title: richText(say(title, context)),
        subTitle: richText(say(subtitle, context)),
      })),
    notifications: () =>
      noticesFor(context).map(({ uuid, messageType, title, message, link }) => ({
        uuid,
        messageType,
        messageTitle: say(title, context),
        messageText: richText(say(message, context)),
        cta: link
          ? { label: say(link.label, context), externalizedUrl: link.url }
          : { label: '', externalizedUrl: '' },
      })),
    thematicRecipes: () => thematicRecipes(context),
    thematicProducts: () =>
      THEMES.map(({ title, subtitle, holds }) => ({
        assortmentTitle: say(title, context),
        subTitle: say(subtitle, context),
        products: ({
          placeId,
          ensignCountryCode,
        }: {
          placeId: string;
          ensignCountryCode: Ensign;
        }) =>
          soldBy([ensignCountryCode])
            .filter(holds)
            .toSorted(bySales)
            .slice(0, 24)
            .map((product) => answerProduct(product, context, placeId)),
      })),
    folderBanners: () => folders(context),
    weeklyMenu: () => weeklyMenu(context),
  }),
};

function folders(context: Context) {
  const { start, end } = promotionPeriod();
  const folder = (scene: string, title: Text, intro: Text, promotions: readonly Promotion[]) => ({
    title: richText(say(title, context)),
    validPeriod: { startDate: start, endDate: end },
    image: picture(`scenes/${scene}`, context),
    heroImage: picture(`scenes/${scene}`, context),
    productIds: promotions.map((promotion) =>
      isGroup(promotion) ? promotion.id : star(promotion).technicalNumber,
    ),
    intro: richText(say(intro, context)),
    disclaimer: richText(
      say(
        text('Zolang de voorraad strekt.', 'Jusqu’à épuisement du stock.', 'While stocks last.'),
        context,
      ),
    ),
  });
  return [
    folder(
      'folder-week',
      text('De folder van deze week', 'Le dépliant de la semaine', 'This week’s leaflet'),
      text(
        'Alle acties van jouw winkel bij elkaar.',
        'Toutes les actions de votre magasin réunies.',
        'All the offers of your store in one place.',
      ),
      PROMOTIONS.filter(isGroup).slice(0, 12),
    ),
    folder(
      'folder-stock',
      text('Voorraad voordelig', 'Faites des réserves', 'Stock up and save'),
      text(
        'Neem er meer en betaal minder.',
        'Prenez-en plus, payez moins.',
        'Take more and pay less.',
      ),
      PROMOTIONS.filter(({ type }) => type !== 'PERCENTUAL_DISCOUNT').slice(0, 14),
    ),
    folder(
      'folder-organic',
      text('Bio voor een zacht prijsje', 'Le bio à petit prix', 'Organic for less'),
      text(
        'Van het veld, zonder omwegen.',
        'Du champ, sans détour.',
        'From the field, without detours.',
      ),
      PROMOTIONS.filter((promotion) => !isGroup(promotion) && star(promotion).maker === 'b'),
    ),
    folder(
      'folder-coming',
      text('Binnenkort: feest!', 'Bientôt la fête !', 'Coming soon: a feast'),
      text(
        'De acties voor de feesttafel staan hier vanaf volgende week.',
        'Les actions pour la table de fête sont ici dès la semaine prochaine.',
        'The offers for a festive table will be here from next week on.',
      ),
      [],
    ),
  ];
}

const NOTIFICATIONS: {
  uuid: string;
  messageType: 'Info' | 'Warning' | 'Error';
  title: Text;
  message: Text;
  link?: { label: Text; url: string };
}[] = [
  {
    uuid: 'recall-hazelnut-spread',
    messageType: 'Error',
    title: text(
      'Terugroeping: hazelnootpasta',
      'Rappel : pâte de noisettes',
      'Recall: hazelnut spread',
    ),
    message: text(
      'In enkele potten kan glas zitten. Breng ze terug: je krijgt je geld terug.',
      'Certains pots peuvent contenir du verre. Rapportez-les : vous serez remboursé.',
      'A few jars may contain glass. Bring them back for a refund.',
    ),
  },
  {
    uuid: 'strike-deliveries',
    messageType: 'Warning',
    title: text(
      'Minder vers brood deze week',
      'Moins de pain frais cette semaine',
      'Less fresh bread this week',
    ),
    message: text(
      'Door werken bij onze bakker is er ’s ochtends wat minder keuze.',
      'En raison de travaux chez notre boulanger, le choix est plus limité le matin.',
      'Our baker is rebuilding: there is a little less to choose from in the morning.',
    ),
  },
  {
    uuid: 'summer-barbecue',
    messageType: 'Info',
    title: text('Tijd voor de barbecue', 'C’est l’heure du barbecue', 'Time for a barbecue'),
    message: text(
      'Laat je inspireren door onze recepten.',
      'Laissez-vous inspirer par nos recettes.',
      'Find ideas in our recipes.',
    ),
    link: {
      label: text('Naar de recepten', 'Vers les recettes', 'To the recipes'),
      url: 'yeltomxs://home/recipes',
    },
  },
];

/** Home's own notice shows here as well, which is enough; the customer who keeps a lot sees one of each kind. */
const noticesFor = ({ customer }: Context) =>
  customer?.state === 'manyLists' ? NOTIFICATIONS : [];

const ACTION_BANNERS = [
  {
    scene: 'offers-fresh',
    title: text('Vers van het seizoen', 'Frais et de saison', 'Fresh and in season'),
    subtitle: text(
      'Tot 30 % op groenten en fruit',
      'Jusqu’à 30 % sur les fruits et légumes',
      'Up to 30% off fruit and vegetables',
    ),
  },
  {
    scene: 'offers-breakfast',
    title: text('Een goed begin', 'Bien commencer la journée', 'A good start'),
    subtitle: text(
      'Acties op alles voor het ontbijt',
      'Des actions sur tout le petit-déjeuner',
      'Offers on everything for breakfast',
    ),
  },
  {
    scene: 'offers-party',
    title: text('Samen aan tafel', 'Tous à table', 'Around the table'),
    subtitle: text(
      'Voor het aperitief en daarna',
      'Pour l’apéritif et la suite',
      'For drinks and what follows',
    ),
  },
];

const THEMES: { title: Text; subtitle: Text; holds: (product: Product) => boolean }[] = [
  {
    title: text('Plantaardig', 'Végétal', 'Plant-based'),
    subtitle: text('Lekker zonder vlees', 'Savoureux sans viande', 'Tasty without meat'),
    holds: ({ shelf }) => shelf.id === '1763' || shelf.id === '1821',
  },
  {
    title: text('Bio van Terravi', 'Bio de Terravi', 'Organic from Terravi'),
    subtitle: text(
      'Van telers die we kennen',
      'De producteurs que nous connaissons',
      'From growers we know',
    ),
    holds: ({ maker }) => maker === 'b',
  },
  {
    title: text('Nieuw in het rek', 'Nouveau en rayon', 'New on the shelf'),
    subtitle: text('Ontdek ze als eerste', 'À découvrir en premier', 'Be the first to try them'),
    holds: (product) => everyNth(product, 29),
  },
];
