import type { CustomerState } from './customers.ts';

export type Home = [
  country: string,
  postalCode: string,
  city: string,
  street: string,
  houseNumber: string,
];

/** Where the seeded customers live. Who isn't here has no address yet. */
export const HOMES: Partial<Record<CustomerState, Home>> = {
  complete: ['BE', '9000', 'Gent', 'Lindelaan', '12'],
  frenchNumber: ['BE', '7500', 'Tournai', 'Rue du Pont', '48'],
  blockedCode: ['BE', '3000', 'Leuven', 'Molenstraat', '7'],
  expiredCode: ['BE', '2000', 'Antwerpen', 'Kapellestraat', '101'],
  unconfirmedEmail: ['BE', '5000', 'Namur', 'Rue Haute', '5'],
  secondFactor: ['BE', '4000', 'Liège', 'Rue Neuve', '33'],
  france: ['FR', '59000', 'Lille', 'Rue des Champs', '18'],
  new: ['BE', '1500', 'Halle', 'Stationsstraat', '60'],
  manyFavorites: ['BE', '5000', 'Namur', 'Rue de Fer', '9'],
  twoNumbers: ['BE', '8000', 'Brugge', 'Molenstraat', '27'],
};
