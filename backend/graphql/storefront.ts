import { DEPARTMENTS } from '../world/assortment.ts';
import { baskets } from '../world/baskets.ts';
import { hasHistory } from '../world/customers.ts';
import { favoriteIds } from '../world/favorites.ts';
import { text, type Text } from '../world/language.ts';
import { correctTerm, searchProducts, suggestTerms } from '../world/productSearch.ts';
import {
  bySales,
  findByBarcode,
  findByCommercialNumber,
  findProduct,
  findProducts,
  salesRank,
  type Product,
} from '../world/products.ts';
import { webCategoryId } from '../world/webCategories.ts';
import { isAvailableOnline, findByWebId, SHOPS, webId, webProducts } from '../world/webShop.ts';
import { say, signedIn, type Context } from './context.ts';
import { answerPektoProduct } from './pektoProductAnswer.ts';
import { isIn, lastReceipt } from './products.ts';
import { notFound } from './refusal.ts';
import { answerListing, listProducts, type Listing, type Page } from './storefrontListing.ts';

export const storefrontResolvers = {
  pektoCategoriesFlat: (
    { catalogId, parentCategoryId }: { catalogId: string; parentCategoryId?: string },
    context: Context,
  ) => {
    const products = webProducts(catalogId);
    const categories = DEPARTMENTS.filter((department) =>
      products.some((product) => product.department === department),
    ).flatMap((department) => {
      const shelves = department.shelves.filter((shelf) =>
        products.some((product) => product.shelf === shelf),
      );
      const rootId = webCategoryId(department, catalogId);
      return [
        {
          id: rootId,
          name: department.name,
          parentIdsV2: [],
          subCategoriesIds: shelves.map(({ id }) => id),
        },
        ...shelves.map(({ id, name }) => ({
          id,
          name,
          parentIdsV2: [rootId],
          subCategoriesIds: [],
        })),
      ];
    });
    return categories
      .filter(
        ({ parentIdsV2 }) => !parentCategoryId || parentIdsV2.some((id) => id === parentCategoryId),
      )
      .map(({ name, ...category }) => ({ ...category, categoryName: say(name, context) }));
  },
  pektoProductsByCategoryId: (
    { categoryId, ...listing }: Listing & { categoryId: string },
    context: Context,
  ) =>
    answerListing(
      webProducts(listing.catalogId)
        .filter(
          (product) =>
            isIn(product, categoryId) ||
            webCategoryId(product.department, listing.catalogId) === categoryId,
        )
        .toSorted(bySales),
      listing,
      context,
    ),
  pektoProductDetailById: (
    { catalogId, productId }: { catalogId: string; productId: string },
    context: Context,
  ) => answerOne(findByWebId(productId), catalogId, context),
  pektoProductDetailByTechnicalId: (
    { catalogId, technicalId }: { catalogId: string; technicalId: string },
    context: Context,
  ) => answerOne(findProduct(technicalId), catalogId, context),
  pektoProductAlternatives: (
    { catalogId, productId }: { catalogId: string; productId: string },
    context: Context,
  ) => {
    const product = findByWebId(productId);
    const others = webProducts(catalogId).filter(
      (other) => other.shelf === product?.shelf && other !== product && isAvailableOnline(other),
    );
    // The same article of another maker fits best.
    const near = (other: Product) => Number(other.name.nl !== product?.name.nl);
    return answerListing(
      others.toSorted((one, other) => near(one) - near(other)),
      { catalogId },
      context,
    );
  },
  pektoProductsByCommercialArticleNumbers: (
    {
      catalogId,
      commercialArticleNumbers,
    }: { catalogId: string; commercialArticleNumbers: string[] },
    context: Context,
  ) => {
    const sold = webProducts(catalogId);
    const products = commercialArticleNumbers
      .map(findByCommercialNumber)
      .filter((product) => product !== undefined)
      .filter((product) => sold.includes(product));
    return listProducts(products, { size: 200 }, context, catalogId);
  },

  pektoProductSearchByBarcode: (
    { catalogId, barcode }: { catalogId: string; barcode: string },
    context: Context,
  ) => answerOne(findByBarcode(barcode), catalogId, context) ?? notFound('product'),
  pektoProductSearchSuggestions: (
    { catalogId, searchTerm }: { catalogId: string; searchTerm: string },
    { language }: Context,
  ) => suggestTerms(webProducts(catalogId), searchTerm, language),
  pektoBoostedProductSearchBySearchTerm: (
    {
      searchTerm,
      favoritesId,
      ...listing
    }: Listing & { searchTerm: string; favoritesId: string[] },
    context: Context,
  ) => {
    const rank = (product: Product) =>
      favoritesId.includes(webId(product)) ? -1 : salesRank(product);
    const products = webProducts(listing.catalogId);
    return {
      autoCorrectedTo: correctTerm(products, searchTerm),
      ...answerListing(searchProducts(products, searchTerm, rank), listing, context),
    };
  },
  pektoProductSearchBySearchTerm: (
    { searchTerm, ...listing }: Listing & { searchTerm: string },
    context: Context,
  ) => answerListing(searchProducts(webProducts(listing.catalogId), searchTerm), listing, context),
  pektoProductBoostData: (_: object, context: Context) => ({
    favoritesId: favoriteProducts(context).map(webId),
    top250Ids: webProducts('')
      .filter((product) => salesRank(product) < 250)
      .map(webId),
  }),

  pektoFrequentlyPurchasedProducts(page: Page, context: Context) {
    const catalogId = chosenCatalogue(context);
    const bought = webProducts(catalogId).filter((product) => salesRank(product) < 60);
    return listProducts(
      hasHistory(signedIn(context).sub) ? bought.toSorted(bySales) : [],
      page,
      context,
      catalogId,
    );
  },
  pektoLastOrderProducts(page: Page, context: Context) {
    const catalogId = chosenCatalogue(context);
    const bought = hasHistory(signedIn(context).sub) ? lastReceipt(webProducts(catalogId)) : [];
    return listProducts(bought, page, context, catalogId);
  },
  pektoMarketingLists(_: object, context: Context) {
    const catalogId = chosenCatalogue(context);
    const list = (listType: string, name: Text, isIn: (product: Product) => boolean) => ({
      listName: say(name, context),
      listType,
      products: listProducts(webProducts(catalogId).filter(isIn), {}, context, catalogId),
    });
    return [
      list(
        'BABYBOX',
        text('Babybox', 'Coffret bébé', 'Baby box'),
        ({ department }) => department.type === 'Baby',
      ),
      list(
        'MERCHANDISER',
        text('Barbecue met vrienden', 'Barbecue entre amis', 'Barbecue with friends'),
        ({ shelf }) => ['1742', '1803', '1884'].includes(shelf.id),
      ),
    ];
  },
  pektoForgottenFavorites(_: object, context: Context) {
    const catalogId = chosenCatalogue(context);
    const found = favoriteProducts(context).filter((one) => webProducts(catalogId).includes(one));
    return listProducts(found.slice(0, 6), {}, context, catalogId);
  },
};

/** Where an answer doesn't say of which shop its products are, the app orders them in the chosen one. */
const chosenCatalogue = (context: Context) =>
  SHOPS[baskets.get(signedIn(context).sub).shop ?? 'REDUZ'].catalogId;

const answerOne = (product: Product | undefined, catalogId: string, context: Context) =>
  product && webProducts(catalogId).includes(product)
    ? answerPektoProduct(product, context, catalogId)
    : null;

const favoriteProducts = (context: Context) =>
  findProducts(favoriteIds.get(signedIn(context).sub)).filter((product) =>
    webProducts('').includes(product),
  );
