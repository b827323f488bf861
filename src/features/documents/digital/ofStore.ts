/*
 * Narrows documents to one store type after they have arrived. With a type chosen, those without a
 * place drop out; a missing list gives the shared empty array, so memos see the same reference.
 */
import type { StoreTypeV3 } from '@/api/schema/enums';
import { EMPTY_ARRAY } from '@/app/helpers/lists';

type Bought = { place: { storeType: StoreTypeV3 | null } | null };

/** The server doesn't know this filter. */
export const ofStore = <Document extends Bought>(
  documents: readonly Document[] | null | undefined,
  storeType: StoreTypeV3 | undefined,
): readonly Document[] =>
  (storeType ? documents?.filter(({ place }) => place?.storeType === storeType) : documents) ??
  EMPTY_ARRAY;
