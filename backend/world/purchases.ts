/*
 * Puts together what a customer has bought, and derives guarantees from it. Three sources feed one
 * list: requests paid with the phone, energy sessions and, for customers with a history, generated
 * shop visits. Each source makes articles without a paid amount and passes them to settle, which
 * adds the paid part of each line, the total and the discount. Nothing is stored here: the list is
 * built again at each call, and the shop visits count back from the current day. guaranteesOf
 * reads the finished list, so its receipt ids are those of the purchases.
 */
import { hasHistory } from './customers.ts';
import { type PastSession, pastSessions } from './energyHistory.ts';
import { isInHolidays } from './holidays.ts';
import { text, type Text } from './language.ts';
import { addDays, atLocal, localDay } from './localTime.ts';
import { paidRequests } from './paymentRequests.ts';
import { PLACES } from './places.ts';
import { everyNth, fullName, PRODUCTS, round, type Product } from './products.ts';
import { SPECIAL_VISITS, type Speciality } from './specialities.ts';
import { getSpendingCategory } from './spending.ts';

/** `paid` is the price less its part of the discount: together they make the total. What comes back counts below zero. */
type Line = Speciality & { quantity: number; paid: number };
/**
 * What a source knows before settle has divided the total. Only settle adds the paid part, so no
 * source has to work it out for itself.
 */
type Article = Omit<Line, 'paid'>;

/**
 * The moments are sorted as text in purchasesOf. That gives the order in time only as long as all
 * sources write them in the same ISO form.
 */
export type Purchase = {
  id: string;
  at: string;
  /**
   * Name to show. It equals the store type when no place of that type is known.
   */
  store: string;
  storeType: string;
  lines: Line[];
  total: number;
  /**
   * Already taken off the total, so full price = total + discount. Energy and special visits have
   * 0 here.
   */
  discount: number;
};

/**
 * With nine days between them, the last of 40 visits lies 1 + 39 * 9 = 352 days back, just within
 * the year.
 */
const VISITS = 40;

/** Newest first: what was paid with the phone, fuel and charging, and for most customers the visits before. */
export const purchasesOf = (sub: string): Purchase[] =>
  [
    ...paidWithPhone(sub),
    ...energy(sub),
    ...(hasHistory(sub) ? [...weeklyShopping(sub), ...specialVisits()] : []),
  ].toSorted((one, other) => other.at.localeCompare(one.at));

/** A visit every nine days for a year, but for the month in which everybody is on holiday. */
function weeklyShopping(sub: string): Purchase[] {
  // The subject has to end in four digits: 0042 gives 42. Anything else becomes NaN, which would
  // end up in the receipt ids and in the choice of products.
  const turn = Number(sub.slice(-4));
  const days = Array.from({ length: VISITS }, (_, index) => addDays(localDay(), -1 - index * 9));
  return days.flatMap((day, index) => {
    // Spreads the visits over the opening hours without chance: hours run from 10 to 18 and
    // minutes from 20 to 29. Visit 13 is at 14:23, as 13 % 9 = 4 and 13 % 10 = 3.
    const at = atLocal(day, `${10 + (index % 9)}:2${index % 10}`).toISOString();
    // An empty list makes flatMap drop the visit. The index runs on, so the visits before and
    // after the holidays keep their own basket, shop and discount.
    if (isInHolidays(at)) return [];
    // The basket follows from the index and the customer alone, so it is the same at each call.
    // Visit 7 picks with step 23 + 2 * 7 = 37 and offset 21 + turn, and keeps at most 6 + 7 = 13
    // articles. Of every third article two are bought.
    const articles = PRODUCTS.filter((product) =>
      everyNth(product, 23 + (index % 5) * 7, index * 3 + turn),
    )
      .slice(0, 6 + (index % 9))
      .map((product, position) => toArticle(product, 1 + (position % 3 === 2 ? 1 : 0)));
    // One visit in four goes to Rilo, and one in three has no discount. Visit 3 is both; visit 7
    // is Rilo with 7 % off, so 50.00 becomes 46.50.
    return {
      id: `receipt-${day}-${turn}`,
      at,
      ...shopOf(index % 4 === 3 ? 'Rilo' : 'Harvel'),
      ...settle(articles, index % 3 === 0 ? 0 : round(priceOf(articles) * 0.07)),
    };
  });
}

/**
 * The same for whoever has a history, as no subject comes in. A return has quantity -1 for each
 * article, which makes the total and the paid parts negative: an article of 20.00 brought back
 * gives -20.00.
 */
const specialVisits = (): Purchase[] =>
  SPECIAL_VISITS.map(({ daysAgo, storeType, articles, isReturn }) => {
    const day = addDays(localDay(), -daysAgo);
    return {
      id: `receipt-${day}-${storeType}`,
      at: atLocal(day, '16:40').toISOString(),
      ...shopOf(storeType),
      ...settle(articles.map((article) => ({ ...article, quantity: isReturn ? -1 : 1 }))),
    };
  });

/**
 * A session becomes one line with quantity 1, because its price is already the total of the
 * session. Litres or kWh only appear in the name. The kind in the id keeps fuel and charging apart
 * if both have the same moment.
 */
const energy = (sub: string): Purchase[] =>
  pastSessions(sub).map(({ kind, at, station, quantity, total }) => ({
    id: `receipt-${kind.toLowerCase()}-${Date.parse(at)}`,
    at,
    store: station.name,
    storeType: 'PETRAVA24',
    ...settle([{ name: nameEnergy(kind, quantity), category: '301', price: total, quantity: 1 }]),
  }));

/**
 * Writes two decimals with a comma in all three languages: 32.5 becomes 32,50. Whatever isn't FUEL
 * is named as electricity.
 */
function nameEnergy(kind: PastSession['kind'], quantity: number): Text {
  const amount = quantity.toFixed(2).replace('.', ',');
  return kind === 'FUEL'
    ? text(`Brandstof, ${amount} L`, `Carburant, ${amount} L`, `Fuel, ${amount} L`)
    : text(
        `Elektriciteit, ${amount} kWh`,
        `Électricité, ${amount} kWh`,
        `Electricity, ${amount} kWh`,
      );
}

/**
 * Takes the first place of that type, so all purchases at one type of store carry the same name.
 */
const shopOf = (storeType: string) => ({
  store: PLACES.find((place) => place.storeType === storeType)?.name ?? storeType,
  storeType,
});

/** A till says how much, not for what: the articles are made up for it, with a discount that makes them fit. */
const paidWithPhone = (sub: string): Purchase[] =>
  paidRequests(sub).map(({ id, amount, storeType, authorizedAt, updatedAt }) => {
    const articles: Article[] = [];
    // What the articles so far leave uncovered. It is rounded after each subtraction, or
    // floating-point remains could look like an open amount at the end.
    let open = amount;
    for (const product of PRODUCTS) {
      // Skips what no longer fits but looks further, since a cheaper product may still come. The
      // first character of the id shifts the choice, so a request gets the same articles each time
      // as long as the products stay the same.
      if (product.price > open || !everyNth(product, 7, id.charCodeAt(0))) continue;
      articles.push(toArticle(product));
      open = round(open - product.price);
    }
    // One more article covers the rest, and what it costs too much turns into the discount. For
    // 10.00 with 8.50 chosen, 1.50 is open; an article of 1.79 brings the full price to 10.29, and
    // a discount of 0.29 leads back to 10.00.
    if (open > 0) articles.push(toArticle(dearerThan(open)));
    // The id of the request makes that of the receipt, so it stays the same between calls. Without
    // a moment of authorisation the last update counts as the moment of purchase.
    return {
      id: `receipt-${id}`,
      at: authorizedAt ?? updatedAt,
      ...shopOf(storeType),
      ...settle(articles, round(priceOf(articles) - amount)),
    };
  });

/**
 * Copies the price and derives the spending category from the shelf on which the product lies.
 */
const toArticle = (product: Product, quantity = 1): Article => ({
  name: text(fullName(product, 'nl'), fullName(product, 'fr'), fullName(product, 'en')),
  category: getSpendingCategory(product.shelf.id),
  price: product.price,
  quantity,
});

/**
 * Full price before any discount. Returned articles count below zero, and an empty list gives 0.
 */
const priceOf = (articles: readonly Article[]) =>
  round(articles.reduce((all, { price, quantity }) => all + price * quantity, 0));

/** The cheapest article that costs at least so much. */
const dearerThan = (amount: number): Product =>
  PRODUCTS.filter(({ price }) => price >= amount).toSorted(
    (one, other) => one.price - other.price,
  )[0] ?? PRODUCTS[0]!;

/** Spreads the discount over the articles, to the cent. */
function settle(articles: readonly Article[], discount = 0) {
  const full = priceOf(articles);
  const total = round(full - discount);
  let price = 0;
  let paid = 0;
  // Rounds the running sum instead of each line, so that rounding differences can't pile up and
  // the parts add up to the total. Three articles of 1.00 with 1.00 off: the sum runs 0.67, 1.33,
  // 2.00, and the lines get 0.67, 0.66 and 0.67.
  const lines = articles.map((article) => {
    price += article.price * article.quantity;
    const paidBefore = paid;
    // Articles that cancel each other out make the full price 0. Dividing by it would give NaN or
    // Infinity, so such lines get 0.
    paid = full !== 0 ? round((price / full) * total) : 0;
    return { ...article, paid: round(paid - paidBefore) };
  });
  return { lines, total, discount };
}

export type Guarantee = {
  id: string;
  /**
   * Id of the purchase in purchasesOf from which the guarantee comes.
   */
  receiptId: string;
  article: Text;
  /**
   * Price of the article before the discount, not the part that was paid.
   */
  price: number;
  from: string;
  until: string;
  store: string;
  storeType: string;
};

/** For two years. One of them is over, and one soon will be. */
export const guaranteesOf = (sub: string): Guarantee[] =>
  purchasesOf(sub).flatMap(({ id, at, lines, store, storeType }) => {
    // The guarantee counts from the start of the local day of purchase, whatever the hour. The day
    // is also part of its id.
    const day = localDay(new Date(at));
    // Filters before numbering, so the numbers in the ids count only articles with a guarantee:
    // the first one gets 1, even if it is the fifth line of the receipt.
    return lines
      .filter(({ isGuaranteed }) => isGuaranteed)
      .map(({ name, price }, index) => ({
        id: `guarantee-${day}-${index + 1}`,
        receiptId: id,
        article: name,
        price,
        from: atLocal(day, '00:00').toISOString(),
        until: atLocal(addDays(day, 730), '00:00').toISOString(),
        store,
        storeType,
      }));
  });
