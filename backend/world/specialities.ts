/*
 * Lists purchases outside the weekly groceries, dated by how many days ago they took place, so
 * that they move along with the present. Two small builders fill in the category and warranty for
 * toys and household appliances; other articles are written out in full. The categories are ids
 * from `SPENDING`, and names go through `text` in the order Dutch, French, English.
 */
import { text, type Text } from './language.ts';

export type Speciality = {
  name: Text;
  /** Of `SPENDING`. */
  category: string;
  /**
   * Stays positive for a returned article as well: the scooter is 89.95 both when bought and when
   * brought back, and only `isReturn` on the visit tells the two apart.
   */
  price: number;
  /** It comes with a warranty of two years. */
  isGuaranteed?: boolean;
};

/**
 * `isReturn` holds for the whole visit, so goods bought on the same day as a return need a visit
 * of their own.
 */
type Visit = { daysAgo: number; storeType: string; articles: Speciality[]; isReturn?: boolean };

const toy = (price: number, ...names: [string, string, string]): Speciality => ({
  name: text(...names),
  category: '206',
  price,
});
/**
 * Sets the warranty whatever the age of the purchase. Two years are about 730 days, so the steam
 * iron of 790 days ago is past it although the flag is true, while the car seat of 720 days ago is
 * just within.
 */
const appliance = (price: number, ...names: [string, string, string]): Speciality => ({
  name: text(...names),
  category: '209',
  price,
  isGuaranteed: true,
});

/**
 * One object for both visits, so that the name and price of the return match the purchase. It is
 * bought 80 days ago and returned 47 days ago; those 33 days are longer than the longest month,
 * which keeps the two in different months on whatever day this runs.
 */
const SCOOTER = toy(89.95, 'Step met grote wielen', 'Trottinette à grandes roues', 'Kick scooter');

/**
 * Purchases that aren't the week's shopping, also in the group's other shops. None lies about four months back, where
 * the customers are on holiday. Bought and brought back are never in the same month.
 */
export const SPECIAL_VISITS: readonly Visit[] = [
  {
    daysAgo: 12,
    storeType: 'Vinoteq',
    articles: [
      {
        name: text('Rode wijn, 6 flessen', 'Vin rouge, 6 bouteilles', 'Red wine, 6 bottles'),
        category: '152',
        price: 47.7,
      },
    ],
  },
  {
    daysAgo: 33,
    storeType: 'Zovin',
    articles: [
      { name: text('Winterjas', 'Manteau d’hiver', 'Winter coat'), category: '204', price: 79.99 },
      {
        name: text('Wollen muts', 'Bonnet en laine', 'Woollen hat'),
        category: '204',
        price: 14.99,
      },
    ],
  },
  { daysAgo: 47, storeType: 'Nordo', articles: [SCOOTER], isReturn: true },
  {
    daysAgo: 60,
    storeType: 'Harvel',
    articles: [appliance(34.99, 'Waterkoker 1,7 L', 'Bouilloire 1,7 L', 'Kettle 1.7 L')],
  },
  {
    daysAgo: 80,
    storeType: 'Nordo',
    articles: [SCOOTER, toy(24.5, 'Houten blokken', 'Blocs en bois', 'Wooden blocks')],
  },
  {
    daysAgo: 210,
    storeType: 'Nordo',
    articles: [
      {
        ...toy(149, 'Kinderfiets 16 inch', 'Vélo enfant 16 pouces', 'Children’s bike 16"'),
        isGuaranteed: true,
      },
    ],
  },
  {
    daysAgo: 500,
    storeType: 'Harvel',
    articles: [appliance(42.5, 'Staafmixer 600 W', 'Mixeur plongeant 600 W', 'Hand blender 600 W')],
  },
  {
    daysAgo: 720,
    storeType: 'Cradlo',
    articles: [
      {
        name: text('Autostoel groep 1', 'Siège auto groupe 1', 'Car seat group 1'),
        category: '202',
        price: 189,
        isGuaranteed: true,
      },
    ],
  },
  {
    daysAgo: 790,
    storeType: 'Harvel',
    articles: [appliance(59.99, 'Stoomstrijkijzer', 'Fer à vapeur', 'Steam iron')],
  },
];
