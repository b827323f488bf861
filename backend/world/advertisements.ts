/*
 * Ties the id of each banner to the scene it shows and its words in Dutch, French and English, and
 * finds a banner by a plain string.
 */
import { text, type Text } from './language.ts';

type Advertisement = { scene: string; says: Text };

/** What the banners between the app's own parts say. */
export const ADVERTISEMENTS = {
  'ad-breakfast': {
    scene: 'offers-breakfast',
    says: text(
      'Een ontbijt om voor op te staan',
      'Un petit-déjeuner qui réveille',
      'A breakfast to get up for',
    ),
  },
  'ad-fresh': {
    scene: 'offers-fresh',
    says: text('Vers van het seizoen', 'La fraîcheur de saison', 'Fresh from the season'),
  },
  'ad-stock': {
    scene: 'folder-stock',
    says: text('Vul je voorraad aan', 'Faites le plein de réserves', 'Fill up your cupboard'),
  },
  'ad-party': {
    scene: 'offers-party',
    says: text('Iets te vieren?', 'Quelque chose à fêter ?', 'Something to celebrate?'),
  },
  'ad-preferences': {
    scene: 'preferences',
    says: text(
      'Recepten die bij je passen',
      'Des recettes qui vous conviennent',
      'Recipes that suit you',
    ),
  },
} satisfies Record<string, Advertisement>;

/**
 * Follows the keys above, because `satisfies` checks the entries without widening their keys to
 * `string`.
 */
export type AdvertisementId = keyof typeof ADVERTISEMENTS;

/**
 * The own-key test makes the cast sound: 'ad-party' gives its entry, while an unknown id, or an
 * inherited name such as 'toString', gives undefined.
 */
export const findAdvertisement = (id: string): Advertisement | undefined =>
  Object.hasOwn(ADVERTISEMENTS, id) ? ADVERTISEMENTS[id as AdvertisementId] : undefined;
