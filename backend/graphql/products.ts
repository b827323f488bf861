/*
 * Answers the queries for products: by number or barcode, by search, by category, and as lists
 * generated for a customer. The path is mostly the same: `soldBy` gives the assortment of the
 * brands asked for, a selection narrows it, sorting and paging follow, and `answerProduct` shapes
 * what remains. The generated lists need a signed-in customer and are empty for one without a
 * history. The store in `placeId` doesn't narrow the assortment itself, but affects the details of
 * each product.
 */
import { isInStock, soldBy, type Ensign } from '../world/brands.ts';
import { DEPARTMENTS } from '../world/assortment.ts';
import { hasHistory } from '../world/customers.ts';
import {
  bySales,
  everyNth,
  findByBarcode,
  findByCommercialNumber,
  findProduct,
  salesRank,
  type Product,
} from '../world/products.ts';
import {
  searchProducts,
  sortProducts,
  suggestTerms,
  type Sorting,
} from '../world/productSearch.ts';
import { promotionsOf } from '../world/promotions.ts';
import { say, signedIn, type Context } from './context.ts';
import { paged } from './paging.ts';
import { answerProduct } from './productAnswer.ts';
import { facets, fits, type SearchFilter } from './productFacets.ts';
import { badRequest, notFound } from './refusal.ts';

type Page = { page?: number; limit?: number };
type Where = { ensignCountryCodes: Ensign[]; placeId?: string | null };
/**
 * Names one brand where `Where` has a list; it is wrapped in an array for `soldBy`.
 */
type Shop = { ensignCountryCode: Ensign; placeId?: string | null };

export const productResolvers = {
  productDetail: (
    {
      technicalArticleNumber,
      ensignCountryCodes,
      placeId,
    }: Where & { technicalArticleNumber: string },
    context: Context,
  ) => {
    const product = findProduct(technicalArticleNumber);
    // A product that exists but isn't sold by these brands gives null, just like an unknown
    // number. The query by barcode refuses in both cases.
    return product && soldBy(ensignCountryCodes).includes(product)
      ? answerProduct(product, context, placeId)
      : null;
  },
  productDetailByBarcode: (
    { barcode, ensignCountryCodes, placeId }: Where & { barcode: string },
    context: Context,
  ) => {
    // `badRequest` doesn't return, so the lookup only sees 8 to 14 digits and nothing else; spaces
    // or letters are refused too.
    if (!/^\d{8,14}$/.test(barcode)) badRequest('barcode', 'A barcode has 8 to 14 digits.');
    const product = findByBarcode(barcode);
    if (!product || !soldBy(ensignCountryCodes).includes(product)) return notFound('product');
    return answerProduct(product, context, placeId);
  },
  productSearchSuggestions: (
    { searchTerm, ensignCountryCodes }: Where & { searchTerm: string },
    { language }: Context,
  ) => suggestTerms(soldBy(ensignCountryCodes), searchTerm, language),
  productSearch: (
    {
      searchTerm,
      ensignCountryCodes,
      placeId,
      filter = {},
      inActions,
      includePreferenceFilter,
      ...rest
    }: Where &
      Page &
      Sorting & {
        searchTerm: string;
        filter?: SearchFilter;
        inActions?: boolean;
        includePreferenceFilter?: boolean;
      },
    context: Context,
  ) => {
    // These two conditions narrow the search before the facets are counted, unlike `filter`.
    // Comparing with false keeps the products whose `isPreferred` is null, so articles that can't
    // be judged stay in. No store is passed, as the judgement doesn't depend on one.
    const answers = searchProducts(soldBy(ensignCountryCodes), searchTerm).filter(
      (product) =>
        (!inActions || promotionsOf(product).length > 0) &&
        (!includePreferenceFilter || answerProduct(product, context).isPreferred !== false),
    );
    // The filter applies to the list only; `answers` stays whole for the facets.
    const sorted = sortProducts(
      answers.filter((product) => fits(product, filter)),
      { ...rest, placeId },
    );
    return {
      ...paged(sorted, rest, (product) => answerProduct(product, context, placeId)),
      // Takes `answers` and not `sorted`: with one brand chosen, the products of other brands must
      // still be there to be counted. As a function it costs nothing unless the facets are asked
      // for.
      facets: () => facets(answers, filter, context),
    };
  },
  mediaBannerProducts: (
    {
      commercialArticleNumbers,
      placeId,
      includeUnavailableProducts,
    }: Shop & { commercialArticleNumbers: string[]; includeUnavailableProducts?: boolean },
    context: Context,
  ) => {
    // Keeps the order of the numbers given. Unknown numbers fall out, and a number given twice
    // appears twice. Products out of stock stay only on request.
    const found = commercialArticleNumbers
      .map(findByCommercialNumber)
      .filter((product) => product !== undefined)
      .filter((product) => includeUnavailableProducts || isInStock(product, placeId));
    return paged(found, {}, (product) => answerProduct(product, context, placeId), 200);
  },
  productsByCategory: (
    {
      ensignCountryCodes,
      placeId,
      categoryId,
      ...rest
    }: Where & Page & Sorting & { categoryId: string },
    context: Context,
  ) => {
    const found = soldBy(ensignCountryCodes).filter((product) => isIn(product, categoryId));
    // Sales order is the starting point that `sortProducts` gets, before the sorting that the
    // client asks for.
    const sorted = sortProducts(found.toSorted(bySales), { ...rest, placeId });
    return paged(sorted, rest, (product) => answerProduct(product, context, placeId));
  },
  categories: ({ ensignCountryCodes }: Where, context: Context) => {
    const products = soldBy(ensignCountryCodes);
    // A flat list in which each department is followed by its shelves; `children` ties them
    // together by id. Products are counted by comparing objects, so they must refer to the very
    // departments and shelves in `DEPARTMENTS`. Entries without products are left out.
    return DEPARTMENTS.flatMap((department) => [
      {
        id: department.id,
        name: say(department.name, context),
        categoryType: department.type,
        isRoot: true,
        children: department.shelves.map(({ id }) => id),
        count: products.filter((product) => product.department === department).length,
      },
      ...department.shelves.map((shelf) => ({
        id: shelf.id,
        name: say(shelf.name, context),
        categoryType: null,
        isRoot: false,
        children: [],
        count: products.filter((product) => product.shelf === shelf).length,
      })),
    ]).filter(({ count }) => count > 0);
  },

  generatedLastReceiptProducts: (shop: Shop, context: Context) =>
    selected(shop, context, lastReceipt),
  generatedSmartShoppingProducts: (shop: Shop, context: Context) =>
    selected(shop, context, (products) =>
      products.filter((product) => everyNth(product, 21)).slice(0, 20),
    ),
  // Only promotions marked as personal count, and one of them is enough. At most 20 products are
  // returned, in the order of the assortment.
  generatedActionsForYouProducts: (shop: Shop, context: Context) =>
    selected(shop, context, (products) =>
      products
        .filter((product) => promotionsOf(product).some(({ isPersonal }) => isPersonal))
        .slice(0, 20),
    ),
  generatedMostBoughtProducts: (
    { ensignCountryCode, placeId, ...page }: Shop & Page,
    context: Context,
  ) =>
    paged(mostBought(ensignCountryCode, context), page, (product) =>
      answerProduct(product, context, placeId),
    ),
};

/** What the seeded customers put in their baskets on their last visit. */
export const lastReceipt = (products: readonly Product[]) =>
  products.filter((product) => everyNth(product, 31, 5)).slice(0, 14);

/**
 * Asks for a signed-in customer first, then gives the articles with a sales rank below 60 in sales
 * order. The list is the same for all customers with a history at the same brand.
 */
const mostBought = (ensign: Ensign, context: Context) =>
  hasHistory(signedIn(context).sub)
    ? soldBy([ensign])
        .filter((product) => salesRank(product) < 60)
        .toSorted(bySales)
    : [];

/**
 * Shared by the generated lists without paging. `choose` runs only for a customer with a history
 * and receives the assortment of the one brand; it sets any limit on the length itself.
 */
function selected(
  { ensignCountryCode, placeId }: Shop,
  context: Context,
  choose: (products: readonly Product[]) => readonly Product[],
) {
  const products = hasHistory(signedIn(context).sub) ? choose(soldBy([ensignCountryCode])) : [];
  return { nodes: products.map((product) => answerProduct(product, context, placeId)) };
}

/**
 * Accepts an id of either level, so a client can open a department or a shelf with the same query.
 */
export const isIn = ({ department, shelf }: Product, categoryId: string) =>
  department.id === categoryId || shelf.id === categoryId;
