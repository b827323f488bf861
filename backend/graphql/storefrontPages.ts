/*
 * Answers the queries for the web shop's editorial content: banners, stories and the pages behind
 * them. The resolvers turn the stored entries into plain objects at the moment of asking, with
 * `say` and `picture` applied to texts and images using the context of that request. Banners
 * borrow their dates from the current promotion period, not from a period of their own. A landing
 * page is built as a list of typed blocks, partly from its stored entry and partly from the
 * product range and the other pages. Nothing here changes the stored data.
 */
import { bySales } from '../world/products.ts';
import { text, type Text } from '../world/language.ts';
import { promotionPeriod } from '../world/promotions.ts';
import { BANNERS, PAGES, STORIES } from '../world/storefrontPages.ts';
import { webProducts, type ShopName } from '../world/webShop.ts';
import { picture, say, type Context } from './context.ts';

/** What the editors of the web shop make: banners, stories, and the pages behind them. */
export const storefrontPageResolvers = {
  // The stored banners do not depend on the shop: the same list is sent to whoever asks, and
  // `shopName` is only echoed back. Of the start and end, the first ten characters are kept, so an
  // ISO time such as `2030-05-01T00:00:00Z` would become `2030-05-01`.
  pektoHomeScreenBannersYelto: ({ shopName }: { shopName: ShopName }, context: Context) => {
    const { start, end } = promotionPeriod();
    return BANNERS.map(({ id, scene, title, subtitle, link }) => ({
      id,
      shopName,
      title: say(title, context),
      subtitle: say(subtitle, context),
      image: picture(`scenes/${scene}`, context),
      link,
      startDate: start.slice(0, 10),
      endDate: end.slice(0, 10),
    }));
  },
  // All three situations are sent at once and no argument is read, so the asker has to pick the
  // banner by its `homedelivery` value. The id follows from that value:
  // `NOTELIGIBLEFORHOMEDELIVERY` gives `delivery-noteligiblefordhomedelivery` in lower case, so
  // renaming a situation also changes its id.
  pektoLandingPageHomeDelivery: (_: object, context: Context) => {
    const { start, end } = promotionPeriod();
    const banner = (situation: string, title: Text, subtitle: Text) => ({
      id: `delivery-${situation.toLowerCase()}`,
      homedelivery: situation,
      shopName: 'REDUZ',
      title: say(title, context),
      subtitle: say(subtitle, context),
      image: picture('scenes/delivery', context),
      link: 'PEKTO_LANDINGPAGE_DELIVERY',
      startDate: start.slice(0, 10),
      endDate: end.slice(0, 10),
    });
    return [
      banner(
        'ELIGIBLEFORHOMEDELIVERY',
        text('We leveren bij jou thuis', 'Nous livrons chez vous', 'We deliver to your door'),
        text('Door onze eigen mensen', 'Par nos propres équipes', 'By our own people'),
      ),
      banner(
        'ELIGIBLEFORHOMEDELIVERYDRIVERS',
        text(
          'Een chauffeur uit je buurt',
          'Un livreur de votre quartier',
          'A driver from your area',
        ),
        text(
          'Brengt je boodschappen vandaag nog',
          'Apporte vos courses aujourd’hui',
          'Brings your groceries today',
        ),
      ),
      banner(
        'NOTELIGIBLEFORHOMEDELIVERY',
        text('Haal je boodschappen op', 'Retirez vos courses', 'Collect your groceries'),
        text(
          'Klaar in een afhaalpunt in de buurt',
          'Prêtes dans un point de retrait proche',
          'Ready at a collection point nearby',
        ),
      ),
    ];
  },
  pektoLandingPage: ({ landingPageId }: { landingPageId: string }, context: Context) =>
    landingPage(landingPageId, context),
  // Items are numbered from 1 and the same number names their picture: the first item of story `x`
  // has the id `x-1` and the image `stories/x-1`. Only that first item carries a button text and
  // leads to the actions; the later ones lead to the recipes with a null `cta`. Reordering the
  // items of a story therefore moves both pictures and links.
  pektoStories: (_: object, context: Context) =>
    STORIES.map(({ id, name, items }) => ({
      id,
      name: say(name, context),
      logo: picture(`icons/${id}`, context),
      items: items.map((title, index) => ({
        id: `${id}-${index + 1}`,
        title: say(title, context),
        image: picture(`stories/${id}-${index + 1}`, context),
        ...(index === 0
          ? {
              link: 'yeltomxs://pekto/all-actions',
              cta: say(text('Bekijk de acties', 'Voir les actions', 'See the offers'), context),
            }
          : { link: 'yeltomxs://pekto/recipes', cta: null }),
      })),
    })),
};

function landingPage(id: string, context: Context) {
  // The id comes from the query, so a name such as `constructor` would otherwise find a member
  // inherited from Object and pass for a page. An unknown id gives an empty list, not an error.
  const page = Object.hasOwn(PAGES, id) ? PAGES[id] : undefined;
  if (!page) return [];
  // Sorting has to come before the cut further down: the products block takes the first 12 of this
  // order, so a page with 40 fitting products shows those that `bySales` puts in front.
  const products = webProducts('')
    .filter(({ department }) => page.departments.includes(department.id))
    .toSorted(bySales);
  // The number in a block's id belongs to its kind, not to its position. A page without recipes
  // leaves out block 4 and goes from 3 to 5, so the ids of the later blocks stay the same. The
  // block with other pages skips the page itself.
  return [
    {
      id: `${id}-1`,
      type: 'image',
      title: say(page.title, context),
      content: {
        __typename: 'LandingPageImageContent',
        image: picture(`scenes/${page.scene}`, context),
        link: null,
      },
    },
    {
      id: `${id}-2`,
      type: 'text',
      title: say(page.title, context),
      content: { __typename: 'LandingPageTextContent', text: `<p>${say(page.body, context)}</p>` },
    },
    {
      id: `${id}-3`,
      type: 'products',
      title: say(text('In de kijker', 'À la une', 'In the spotlight'), context),
      content: {
        __typename: 'LandingPageProductsContent',
        commercialProductIds: products.slice(0, 12).map(({ commercialNumber }) => commercialNumber),
      },
    },
    ...(page.recipes.length > 0
      ? [
          {
            id: `${id}-4`,
            type: 'recipes',
            title: say(text('Lekker mee koken', 'À cuisiner', 'Good to cook with'), context),
            content: { __typename: 'LandingPageRecipesContent', recipeIds: page.recipes },
          },
        ]
      : []),
    {
      id: `${id}-5`,
      type: 'multiImages',
      title: say(text('Ook de moeite', 'À découvrir aussi', 'Also worth a look'), context),
      content: {
        __typename: 'LandingPageMultiImagesContent',
        items: Object.entries(PAGES)
          .filter(([other]) => other !== id)
          .map(([other, { scene, title }]) => ({
            id: other,
            image: picture(`scenes/${scene}`, context),
            link: other,
            text: say(title, context),
          })),
      },
    },
    {
      id: `${id}-6`,
      type: 'CTA',
      title: null,
      content: {
        __typename: 'LandingPageCTAContent',
        text: say(text('Alle acties', 'Toutes les actions', 'All offers'), context),
        link: 'yeltomxs://pekto/all-actions',
      },
    },
  ];
}
