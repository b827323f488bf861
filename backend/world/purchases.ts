import { hasHistory } from './customers.ts';
import { text, type Text } from './language.ts';
import { addDays, atLocal, localDay } from './localTime.ts';
import { PLACES } from './places.ts';
import { everyNth, PRODUCTS, round, type Product } from './products.ts';

export type Purchase = {
  id: string;
  at: string;
  store: string;
  storeType: string;
  lines: { product: Product; quantity: number }[];
  total: number;
  discount: number;
};

const VISITS = 40;

/** A visit every nine days for a year; who has just registered, or pays without the card, has none. */
export function purchasesOf(sub: string): Purchase[] {
  if (!hasHistory(sub)) return [];
  const turn = Number(sub.slice(-4));
  const stores = PLACES.filter(
    ({ storeType, type }) => type === 'Store' && ['Harvel', 'Rilo'].includes(storeType),
  );
  return Array.from({ length: VISITS }, (_, index) => {
    const day = addDays(localDay(), -1 - index * 9);
    const place =
      index % 4 === 3 ? stores.find(({ storeType }) => storeType === 'Rilo')! : stores[0]!;
    const lines = PRODUCTS.filter((product) =>
      everyNth(product, 23 + (index % 5) * 7, index * 3 + turn),
    )
      .slice(0, 6 + (index % 9))
      .map((product, position) => ({ product, quantity: 1 + (position % 3 === 2 ? 1 : 0) }));
    const total = round(
      lines.reduce((all, { product, quantity }) => all + product.price * quantity, 0),
    );
    const discount = index % 3 === 0 ? 0 : round(total * 0.07);
    return {
      id: `receipt-${day}-${turn}`,
      at: atLocal(day, `${10 + (index % 9)}:2${index % 10}`).toISOString(),
      store: place.name,
      storeType: place.storeType,
      lines,
      total: round(total - discount),
      discount,
    };
  });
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
