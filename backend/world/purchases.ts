import { hasHistory } from './customers.ts';
import { text, type Text } from './language.ts';
import { addDays, atLocal, localDay } from './localTime.ts';
import { paidRequests } from './paymentRequests.ts';
import { PLACES } from './places.ts';
import { everyNth, PRODUCTS, round, type Product } from './products.ts';

/** `paid` is the price less its part of the discount: together they make the total. */
type Line = { product: Product; quantity: number; paid: number };

export type Purchase = {
  id: string;
  at: string;
  store: string;
  storeType: string;
  lines: Line[];
  total: number;
  discount: number;
};

const VISITS = 40;

/** Newest first: what was paid with the phone, and for most customers the visits before. */
export const purchasesOf = (sub: string): Purchase[] =>
  [...paidWithPhone(sub), ...earlierVisits(sub)].toSorted((one, other) =>
    other.at.localeCompare(one.at),
  );

/** A visit every nine days for a year; who has just registered, or pays without the card, has none. */
function earlierVisits(sub: string): Purchase[] {
  if (!hasHistory(sub)) return [];
  const turn = Number(sub.slice(-4));
  const stores = PLACES.filter(
    ({ storeType, type }) => type === 'Store' && ['Harvel', 'Rilo'].includes(storeType),
  );
  return Array.from({ length: VISITS }, (_, index) => {
    const day = addDays(localDay(), -1 - index * 9);
    const place =
      index % 4 === 3 ? stores.find(({ storeType }) => storeType === 'Rilo')! : stores[0]!;
    const articles = PRODUCTS.filter((product) =>
      everyNth(product, 23 + (index % 5) * 7, index * 3 + turn),
    )
      .slice(0, 6 + (index % 9))
      .map((product, position) => ({ product, quantity: 1 + (position % 3 === 2 ? 1 : 0) }));
    return {
      id: `receipt-${day}-${turn}`,
      at: atLocal(day, `${10 + (index % 9)}:2${index % 10}`).toISOString(),
      store: place.name,
      storeType: place.storeType,
      ...settle(articles, index % 3 === 0 ? 0 : round(priceOf(articles) * 0.07)),
    };
  });
}

/** A till says how much, not for what: the articles are made up for it, with a discount that makes them fit. */
const paidWithPhone = (sub: string): Purchase[] =>
  paidRequests(sub).map(({ id, amount, storeType, authorizedAt, updatedAt }) => {
    const articles: Article[] = [];
    let open = amount;
    for (const product of PRODUCTS) {
      if (product.price > open || !everyNth(product, 7, id.charCodeAt(0))) continue;
      articles.push({ product, quantity: 1 });
      open = round(open - product.price);
    }
    if (open > 0) articles.push({ product: dearerThan(open), quantity: 1 });
    return {
      id: `receipt-${id}`,
      at: authorizedAt ?? updatedAt,
      store: PLACES.find((place) => place.storeType === storeType)?.name ?? storeType,
      storeType,
      ...settle(articles, round(priceOf(articles) - amount)),
    };
  });

type Article = Omit<Line, 'paid'>;

const priceOf = (articles: readonly Article[]) =>
  round(articles.reduce((all, { product, quantity }) => all + product.price * quantity, 0));

/** The cheapest article that costs at least so much. */
const dearerThan = (amount: number): Product =>
  PRODUCTS.filter(({ price }) => price >= amount).toSorted(
    (one, other) => one.price - other.price,
  )[0] ?? PRODUCTS[0]!;

/** Spreads the discount over the articles, to the cent. */
function settle(articles: readonly Article[], discount: number) {
  const full = priceOf(articles);
  const total = round(full - discount);
  let price = 0;
  let paid = 0;
  const lines = articles.map((article) => {
    price += article.product.price * article.quantity;
    const paidBefore = paid;
    paid = full > 0 ? round((price / full) * total) : 0;
    return { ...article, paid: round(paid - paidBefore) };
  });
  return { lines, total, discount };
}

export type Guarantee = {
  id: string;
  receiptId: string;
  article: Text;
  price: number;
  from: string;
  until: string;
  store: string;
  storeType: string;
};

const APPLIANCES: [article: Text, price: number, days: number, storeType: string][] = [
  [text('Waterkoker 1,7 L', 'Bouilloire 1,7 L', 'Kettle 1.7 L'), 34.99, 60, 'Harvel'],
  [text('Kinderfiets 16 inch', 'Vélo enfant 16 pouces', 'Children’s bike 16"'), 149, 210, 'Nordo'],
  [text('Staafmixer 600 W', 'Mixeur plongeant 600 W', 'Hand blender 600 W'), 42.5, 500, 'Harvel'],
  [text('Autostoel groep 1', 'Siège auto groupe 1', 'Car seat group 1'), 189, 660, 'Cradlo'],
];

export function guaranteesOf(sub: string): Guarantee[] {
  if (purchasesOf(sub).length === 0) return [];
  return APPLIANCES.map(([article, price, days, storeType], index) => {
    const day = addDays(localDay(), -days);
    return {
      id: `guarantee-${index + 1}`,
      receiptId: `receipt-${day}`,
      article,
      price,
      from: atLocal(day, '00:00').toISOString(),
      until: atLocal(addDays(day, 730), '00:00').toISOString(),
      store: PLACES.find((place) => place.storeType === storeType)!.name,
      storeType,
    };
  });
}
