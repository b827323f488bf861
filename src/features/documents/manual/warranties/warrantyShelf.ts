/*
 * Bundles the server calls and cache keys for warranties kept by hand. The caller passes in
 * `send`, so the object holds no state of its own, and both mutations answer in one shape with the
 * warranty under `document`.
 */
import type { CreateWarrantyMutationVariables } from '@/api/schema';
import {
  createWarrantyDocument,
  getWarrantyDocument,
  getWarrantiesDocument,
  updateWarrantyDocument,
} from '../../operations';
import type { Shelf } from '../editing/useSaveDocument';
import { MANUAL_WARRANTIES_KEYS } from '../manualDocumentKeys';
import { MANUAL_PAGES } from '../manualPages';
import type { Warranty } from './useManualWarranties';

type WarrantyInput = Omit<CreateWarrantyMutationVariables, 'currency' | 'createdAt' | 'file'>;

export const warrantyShelf: Shelf<WarrantyInput, Warranty> = {
  async create(send, variables) {
    const { createWarrantyV2 } = await send(createWarrantyDocument, variables);
    // A null payload spreads to nothing, which leaves an undefined `document` as the only entry.
    return { ...createWarrantyV2, document: createWarrantyV2?.warranty };
  },
  async update(send, variables) {
    const { updateWarrantyV2 } = await send(updateWarrantyDocument, variables);
    return { ...updateWarrantyV2, document: updateWarrantyV2?.warranty };
  },
  read: async (send, id) => (await send(getWarrantyDocument, { id })).warranty,
  readPage: async (send, page) =>
    (await send(getWarrantiesDocument, { ...MANUAL_PAGES.variables, page })).warranties,
  // For id 'a' this gives the list's key first, then the key built from `{ id: 'a' }`.
  getKeys: (id) => [
    MANUAL_WARRANTIES_KEYS.manualWarranties,
    MANUAL_WARRANTIES_KEYS.manualWarranty({ id }),
  ],
};
