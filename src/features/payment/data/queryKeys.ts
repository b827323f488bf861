/*
 * Holds the cache keys of the payment feature, grouped by the part of it they serve. Queries and
 * saves must take their key from here, because a save reaches a cached answer only under the key
 * with which it was read. Entries that depend on variables are functions and have to be called
 * first.
 */
import type {
  GetPaymentActivationStatusQueryVariables,
  GetPaymentStatusQuery,
  SeamlessPayTransactionQueryVariables,
} from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

/**
 * The type parameter ties the key to its answer. `usePaymentStatus` reads under it, and ending
 * mobile payment both rewrites and outdates what is stored there.
 */
export const PAYMENTS_KEYS = {
  paymentStatus: createQueryKey<GetPaymentStatusQuery>({ name: 'paymentStatus' }),
};

/**
 * `usePaymentLimit` reads what is left of the limit under this key.
 */
export const PAYMENT_MANDATE_BALANCE_KEYS = {
  paymentMandateBalance: createQueryKey({ name: 'paymentMandateBalance' }),
};

/** The payment function: its mandate, its account and what was paid with it. */
export const PAYMENTS_YELTO_PAY_KEYS = {
  changePaymentMandateWithoutIban: createQueryKey({ name: 'changePaymentMandateWithoutIban' }),
  createPaymentFunctionMandate: createQueryKey({ name: 'createPaymentFunctionMandate' }),
  createPaymentMandateWithoutIban: createQueryKey({ name: 'createPaymentMandateWithoutIban' }),
  revokePaymentFunctionMandate: createQueryKey({ name: 'revokePaymentFunctionMandate' }),
  updatePaymentFunctionMandate: createQueryKey({ name: 'updatePaymentFunctionMandate' }),
  requestResetPinCode: createQueryKey({ name: 'requestResetPinCode' }),
  lastPaymentTransactions: createQueryKey({ name: 'lastPaymentTransactions' }),
  paymentMandateDetails: createQueryKey({ name: 'paymentMandateDetails' }),
  // The server names the months.
  paymentDataPerMonth: createQueryKey({ name: 'paymentDataPerMonth', languageAware: true }),
  // The variables are handed on into the key, so reader and writer must pass the same ones to mean
  // the same entry.
  paymentActivationStatus: (variables: GetPaymentActivationStatusQueryVariables) =>
    createQueryKey({ name: 'paymentActivationStatus', variables }),
};

export const PAYMENTS_SEAMLESS_PAY_KEYS = {
  // Must be called even without variables, since the property itself is a function and not a key.
  seamlessPayActiveTransaction: (variables?: SeamlessPayTransactionQueryVariables) =>
    createQueryKey({ name: 'seamlessPayActiveTransaction', variables }),
  authorizeSeamlessPayTransaction: createQueryKey({ name: 'authorizeSeamlessPayTransaction' }),
  rejectSeamlessPayTransaction: createQueryKey({ name: 'rejectSeamlessPayTransaction' }),
  seamlessPayEnrollment: createQueryKey({ name: 'seamlessPayEnrollment' }),
  verifySeamlessPayOtp: createQueryKey({ name: 'verifySeamlessPayOtp' }),
};
