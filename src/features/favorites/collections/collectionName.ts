import { object, string } from 'yup';
import type { useTranslation } from '@/i18n/useTranslation';

export const LONGEST_COLLECTION_NAME = 20;
const SHORTEST_COLLECTION_NAME = 3;

type Rules = {
  t: ReturnType<typeof useTranslation>['t'];
  existingNames: readonly string[];
  /** Of the collection that gets another name. */
  currentName?: string;
};

/** The rules for a collection's name; the first one that fails gives the message. */
export function createCollectionNameSchema({ t, existingNames, currentName }: Rules) {
  const invalidName = t('errors:Favorites.FavoriteCollection.InvalidName');
  const isFree = (name = '') =>
    name === currentName ||
    !existingNames.some((existing) => existing.toLowerCase() === name.toLowerCase());
  return object({
    name: string()
      .trim()
      .required(t('errors:Favorites.FavoriteCollection.Required'))
      .min(SHORTEST_COLLECTION_NAME, invalidName)
      .max(LONGEST_COLLECTION_NAME, invalidName)
      .test('is-free', t('errors:Favorites.FavoriteCollection.NameAlreadyExists'), isFree),
  });
}
