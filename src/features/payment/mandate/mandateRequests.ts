/*
 * Maps each pairing of operation and account source to the mutation that asks for the mandate and
 * to the texts for its two ways of failing. useRequestMandate looks up one entry and runs the same
 * steps for all four, so what differs between them belongs in this table and not in the hook.
 */
import type { PaymentFunctionRequestDetailsModel, TechnicalContext } from '@/api/schema';
import type { MutationDocument } from '@/app/cache/useRequest';
import type { TextKey } from '@/i18n/textKey';
import { PAYMENTS_YELTO_PAY_KEYS } from '../data/queryKeys';
import {
  changePaymentFunctionMandateIbanAccountDocument,
  changePaymentMandateWithoutIbanDocument,
  createPaymentFunctionMandateDocument,
  createPaymentMandateWithoutIbanDocument,
} from '../operations';
import type { AccountOperation } from './accountOperation';

/**
 * Shared by all four mutations. The IBAN is added to the details only when one was typed.
 */
type Variables = {
  paymentFunctionRequestDetails: PaymentFunctionRequestDetailsModel;
  technicalContext: TechnicalContext;
};
/** The one field of each answer. */
type Mandate = {
  /** The bank's page, on which the customer signs. */
  eMandateUrl: string | null;
  /**
   * Stored only when the account is chosen at the bank; for a typed number the hook leaves it
   * unread.
   */
  mandateId?: string | null;
};

export type MandateRequest = {
  /**
   * The answer's field is named differently by each mutation, hence the open string key. The
   * caller takes the first value, which may be null and then counts as having no page.
   */
  document: MutationDocument<Record<string, Mandate | null>, Variables>;
  mutationKey: readonly unknown[];
  /**
   * Shown when the request throws, and also used to find that message again when forgetFailure
   * takes it back. Entries that share a key therefore share that message.
   */
  failureKey: TextKey;
  failureTopic: string;
  /** The server has accepted the request, but knows no page to sign it on. */
  noPageKey: TextKey;
};

/** The customer types the account number in the app, or chooses the account at the bank. */
export type AccountSource = 'typed' | 'chosen';

/**
 * The nested Record makes the compiler demand an entry for each pairing, so a new operation or
 * source can't be added without its request.
 */
export const MANDATE_REQUESTS: Record<AccountOperation, Record<AccountSource, MandateRequest>> = {
  LinkAccount: {
    typed: {
      document: createPaymentFunctionMandateDocument,
      mutationKey: PAYMENTS_YELTO_PAY_KEYS.createPaymentFunctionMandate,
      failureKey: 'errors:Profile.Payments.CreateMandate.Failed',
      failureTopic: 'something went wrong while creating the payment mandate',
      noPageKey: 'Profile.Payments.LinkAccountOwner.CardInfo.AlertTitle',
    },
    chosen: {
      document: createPaymentMandateWithoutIbanDocument,
      mutationKey: PAYMENTS_YELTO_PAY_KEYS.createPaymentMandateWithoutIban,
      failureKey: 'errors:Profile.Payments.CreateMandate.Failed',
      failureTopic: 'something went wrong while creating the payment mandate without IBAN (YPF AA)',
      noPageKey: 'Profile.Payments.LinkAccountOwner.CardInfo.AlertTitle',
    },
  },
  ChangeAccount: {
    typed: {
      document: changePaymentFunctionMandateIbanAccountDocument,
      mutationKey: PAYMENTS_YELTO_PAY_KEYS.updatePaymentFunctionMandate,
      failureKey: 'errors:Profile.Payments.UpdateMandateIban.Failed',
      failureTopic: 'something went wrong while changing the payment mandate',
      noPageKey: 'Profile.Payments.LinkAccountOwner.CardInfo.AlertTitle',
    },
    chosen: {
      document: changePaymentMandateWithoutIbanDocument,
      mutationKey: PAYMENTS_YELTO_PAY_KEYS.changePaymentMandateWithoutIban,
      failureKey: 'errors:Profile.Payments.CreateMandate.Failed',
      failureTopic: 'something went wrong while changing iban (YPF AA)',
      noPageKey: 'Profile.Payments.AcceleratedChangeIban.CardInfo.Failure.Title',
    },
  },
};
