import { findCustomer, hasHistory } from './customers.ts';
import { findFile } from './files.ts';
import { text } from './language.ts';
import { addDays, atLocal, localDay } from './localTime.ts';
import { saved } from './saved.ts';

type Money = { amount: number; currency: string };

/** A receipt or a warranty that a customer keeps by hand. */
export type Paper = {
  id: string;
  storeName: string;
  totalPrice: Money;
  /** Id of the photo or PDF. */
  file: string | null;
  createdAt: string;
  updatedAt: string;
};

export type Receipt = Paper & { receiptDate: string };
export type Warranty = Paper & {
  productName: string;
  brand: string | null;
  serialNumber: string | null;
  validBefore: string;
  purchasedAt: string;
};

export const receipts = saved<Receipt[]>('receipts', seedReceipts);
export const warranties = saved<Warranty[]>('warranties', seedWarranties);

/** Days ago, shop, price, and whether there is a photo. */
const PURCHASES: [number, string, number, 'photo'?][] = [
  [3, 'Bakkerij Maes', 14.6],
  [9, 'Fietsen Peeters', 74.95, 'photo'],
  [26, 'Apotheek Centraal', 23.4],
  [48, 'Schoenen Declercq', 119, 'photo'],
  [75, 'Tuincentrum De Linde', 46.25],
  [130, 'Boekhandel Artois', 31.9],
  [240, 'Doe-het-zelf Wouters', 208.7, 'photo'],
  [410, 'Meubelen Jacobs', 649],
];

/** Days since the purchase, years, product, brand, shop, price, and what comes with it. */
const GUARANTEED = [
  [40, 2, text('Waterkoker', 'Bouilloire', 'Kettle'), 'Nordica', 'Elektro Baert', 49.95, 'pdf'],
  [
    350,
    5,
    text('Wasmachine', 'Lave-linge', 'Washing machine'),
    'Lavanda',
    'Elektro Baert',
    579,
    'pdf',
  ],
  [
    715,
    2,
    text('Fietshelm', 'Casque de vélo', 'Bicycle helmet'),
    null,
    'Fietsen Peeters',
    64.9,
    'png',
  ],
  [900, 2, text('Stofzuiger', 'Aspirateur', 'Vacuum cleaner'), 'Zefir', 'Elektro Baert', 189, null],
] as const;

const MANY = 60;

function seedReceipts(sub: string): Receipt[] {
  if (!hasHistory(sub)) return [];
  const keepsMany = findCustomer(sub)?.state === 'manyLists';
  const purchases: typeof PURCHASES = keepsMany
    ? Array.from({ length: MANY }, (_, index) => [
        1 + index * 7,
        `Bakkerij ${index + 1}`,
        5 + index,
      ])
    : PURCHASES;
  return purchases.map(([daysAgo, storeName, amount, photo], index) => {
    const receiptDate = noon(-daysAgo);
    return {
      ...paper(`receipt-${index + 1}`, sub, receiptDate, amount, photo && 'png'),
      storeName,
      receiptDate,
    };
  });
}

function seedWarranties(sub: string): Warranty[] {
  if (!hasHistory(sub)) return [];
  const language = findCustomer(sub)?.language ?? 'nl';
  return GUARANTEED.map(([daysAgo, years, product, brand, storeName, amount, type], index) => {
    const purchasedAt = noon(-daysAgo);
    return {
      ...paper(`warranty-${index + 1}`, sub, purchasedAt, amount, type),
      storeName,
      productName: product[language],
      brand,
      serialNumber: brand && `SN${4_100_237 + index * 1_811}`,
      purchasedAt,
      validBefore: noon(years * 365 - daysAgo),
    };
  });
}

const noon = (days: number) => atLocal(addDays(localDay(), days), '12:00').toISOString();

const paper = (
  id: string,
  sub: string,
  createdAt: string,
  amount: number,
  type?: 'png' | 'pdf' | null,
) => ({
  id,
  totalPrice: { amount, currency: 'EUR' },
  file: type ? `${id}.${sub}.${type}` : null,
  createdAt,
  updatedAt: createdAt,
});

/** What comes with a paper that was there from the beginning. It is drawn when somebody looks at it. */
export function findSeededPaper(file: string) {
  const [, owner = '', type] = file.split('.');
  const paper = [...seedReceipts(owner), ...seedWarranties(owner)].find(
    (candidate) => candidate.file === file,
  );
  return (
    paper && {
      owner,
      paper,
      // Many shops send files of one name.
      ...(type === 'pdf'
        ? { name: 'invoice.pdf', type: 'application/pdf' }
        : { name: 'photo.png', type: 'image/png' }),
    }
  );
}

/** The name and the type of a photo or PDF. */
export const describeFile = (id: string) => findFile(id) ?? findSeededPaper(id);
