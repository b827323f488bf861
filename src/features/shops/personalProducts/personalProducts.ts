/*
 * Binds three list queries to one shared hook, each with its own document, query key and a
 * selector that takes the list out of the answer. The selectors stand at module level because the
 * shared hook needs them to keep their identity between renders.
 */
import type {
  GetGeneratedActionsForYouProductsQuery,
  GetGeneratedLastReceiptProductsQuery,
  GetGeneratedSmartShoppingListProductsQuery,
} from '@/api/schema';
import { APIError } from '@/app/cache/APIError';
import { DKM_PROMOS_KEYS } from '@/features/products';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import {
  getGeneratedActionsForYouProductsDocument,
  getGeneratedLastReceiptProductsDocument,
  getGeneratedSmartShoppingListProductsDocument,
} from '../operations';
import { DKM_GENERATED_LISTS_KEYS } from './queryKeys';
import { useGeneratedProducts } from './useGeneratedProducts';

/** What the main brand has put together for this customer: offers, the last purchase, and what may be needed again. */

const selectActions = (answer: GetGeneratedActionsForYouProductsQuery) =>
  answer.generatedActionsForYouProducts;
const selectReceipt = (answer: GetGeneratedLastReceiptProductsQuery) =>
  answer.generatedLastReceiptProducts;
const selectSmartList = (answer: GetGeneratedSmartShoppingListProductsQuery) =>
  answer.generatedSmartShoppingProducts;

/**
 * One instance for all renders. It reaches the query through its meta.
 */
const TOLD = new APIError({ withUserFeedback: true });

/**
 * Needs a registered customer as well as an open shop. Its key belongs to the promotions, not to
 * the generated lists like the two below.
 */
export const useDKMActionsForYouProducts = () =>
  useGeneratedProducts({
    document: getGeneratedActionsForYouProductsDocument,
    queryKey: DKM_PROMOS_KEYS.actionsForYou,
    select: selectActions,
    enabled: useIsUserRegistered(),
    error: TOLD,
  });

/**
 * Leaves out enabled and error, so the default of true applies: registration isn't checked here
 * and the meta carries no error.
 */
export const useDKMLastReceipt = () =>
  useGeneratedProducts({
    document: getGeneratedLastReceiptProductsDocument,
    queryKey: DKM_GENERATED_LISTS_KEYS.lastReceipt,
    select: selectReceipt,
  });

export const useDKMSmartShoppingList = () =>
  useGeneratedProducts({
    document: getGeneratedSmartShoppingListProductsDocument,
    queryKey: DKM_GENERATED_LISTS_KEYS.smartShoppingList,
    select: selectSmartList,
  });
