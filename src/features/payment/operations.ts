/*
 * Holds the GraphQL documents for payments: reading status, mandate and transactions, and changing
 * the mandate or the phone's ability to pay. Hooks elsewhere run them, as
 * useLastPaymentTransactions does with the latest payments. Selected fields shape the data those
 * hooks receive, so dropping one here breaks its readers. Fragments are spread by name and must be
 * defined in the schema's documents.
 */
import { graphql } from '@/api/schema';

/**
 * The operation keeps its plain name while the field is the V2 one. Here requestId may be null,
 * unlike in the mutations that answer a request.
 */
export const seamlessPayTransactionDocument = graphql(`
  query seamlessPayTransaction($requestId: String) {
    seamlessPayTransactionV2(requestId: $requestId) {
      ...SeamlessPayTransaction
    }
  }
`);

/**
 * Top-level canPay and seamlessPay.canPay are separate answers: with the first true, the second
 * false and canActivate true, the overview can show account and payments as usable and still offer
 * activation.
 */
export const getPaymentStatusDocument = graphql(`
  query getPaymentStatus {
    paymentStatus {
      canPay
      progress {
        date
        reason
      }
      seamlessPay {
        canPay
        canActivate
        canPayWithOtherDeviceOnly
        isSeamlessPayUser
        isDeviceRegistered
      }
    }
  }
`);

/**
 * Asks the same field as getPaymentStatus, but for a given mandate and with canPay alone, so its
 * answer can't stand in for the full status.
 */
export const getPaymentActivationStatusDocument = graphql(`
  query getPaymentActivationStatus($mandateId: String) {
    paymentStatus(mandateId: $mandateId) {
      canPay
    }
  }
`);

/**
 * Kept apart from getPaymentStatus, so the masked IBAN can be fetched and refreshed separately.
 */
export const getPaymentMandateDetailsDocument = graphql(`
  query getPaymentMandateDetails {
    paymentStatus {
      mandateDetails {
        maskedIban
      }
    }
  }
`);

export const getPaymentMandateBalanceDocument = graphql(`
  query getPaymentMandateBalance {
    paymentMandateBalance {
      remainingAmount
      balanceStatus
    }
  }
`);

/**
 * Readers must allow for null on the way down: useLastPaymentTransactions falls back to an empty
 * list.
 */
export const getLastPaymentTransactionsDocument = graphql(`
  query getLastPaymentTransactions {
    paymentTransactions {
      dataTotal {
        lastTransactions {
          ...PaymentTransaction
        }
      }
    }
  }
`);

/**
 * Shares the PaymentTransaction fragment with the latest payments, so a row has the same fields in
 * both lists; a field added to the fragment reaches both.
 */
export const getPaymentDataPerMonthDocument = graphql(`
  query getPaymentDataPerMonth {
    paymentTransactions {
      dataPerMonth {
        monthLabel
        transactions {
          ...PaymentTransaction
        }
      }
    }
  }
`);

/**
 * Like the other mutations that enrol, verify, authorize, reject or time out, this one takes
 * appSignature and createdAt. Both are non-null: a request without them fails validation before
 * anything is carried out.
 */
export const enrolDeviceInSeamlessPayDocument = graphql(`
  mutation enrolDeviceInSeamlessPay(
    $appSignature: AppSignature!
    $createdAt: DateTime!
    $seamlessPayPublicKey: String!
  ) {
    enrolDeviceInSeamlessPay(
      seamlessPayPublicKey: $seamlessPayPublicKey
      appSignature: $appSignature
      createdAt: $createdAt
    ) {
      result
    }
  }
`);

/**
 * Sends the one-time password in signed form; there is no variable for the plain one.
 */
export const verifySeamlessPayOTPDocument = graphql(`
  mutation verifySeamlessPayOTP(
    $appSignature: AppSignature!
    $createdAt: DateTime!
    $signedOTP: String!
  ) {
    verifySeamlessPayOTP(
      signedOTP: $signedOTP
      appSignature: $appSignature
      createdAt: $createdAt
    ) {
      result
    }
  }
`);

/**
 * No fields are selected because the answer is a plain value; adding braces would make the
 * document invalid.
 */
export const revokeSeamlessPayActivationDocument = graphql(`
  mutation revokeSeamlessPayActivation {
    revokeSeamlessPayActivation
  }
`);

/**
 * Amount and currency travel along with the request's id, and two signatures are required:
 * signature and appSignature.
 */
export const authorizeSeamlessPayTransactionDocument = graphql(`
  mutation authorizeSeamlessPayTransaction(
    $requestId: String!
    $amount: Float!
    $currency: String!
    $signature: String!
    $appSignature: AppSignature!
    $createdAt: DateTime!
  ) {
    authorizeSeamlessPayTransactionV2(
      requestId: $requestId
      amount: $amount
      currency: $currency
      signature: $signature
      appSignature: $appSignature
      createdAt: $createdAt
    ) {
      result
    }
  }
`);

/**
 * Refusing needs neither amount, currency nor signature, just the request's id and the two common
 * variables.
 */
export const rejectSeamlessPayTransactionDocument = graphql(`
  mutation rejectSeamlessPayTransaction(
    $requestId: String!
    $appSignature: AppSignature!
    $createdAt: DateTime!
  ) {
    rejectSeamlessPayTransactionV2(
      requestId: $requestId
      appSignature: $appSignature
      createdAt: $createdAt
    ) {
      result
    }
  }
`);

/**
 * Takes the same variables as the rejection but calls its own field, so the server can tell a
 * lapsed request from a refused one.
 */
export const timeoutSeamlessPayTransactionDocument = graphql(`
  mutation timeoutSeamlessPayTransaction(
    $requestId: String!
    $appSignature: AppSignature!
    $createdAt: DateTime!
  ) {
    timeoutSeamlessPayTransactionV2(
      requestId: $requestId
      appSignature: $appSignature
      createdAt: $createdAt
    ) {
      result
    }
  }
`);

/**
 * Takes the same two inputs as the variant without IBAN, but the answer has another fragment, so
 * the results aren't interchangeable.
 */
export const createPaymentFunctionMandateDocument = graphql(`
  mutation createPaymentFunctionMandate(
    $paymentFunctionRequestDetails: PaymentFunctionRequestDetailsModel!
    $technicalContext: TechnicalContext!
  ) {
    createPaymentFunctionMandate(
      paymentFunctionRequestDetails: $paymentFunctionRequestDetails
      technicalContext: $technicalContext
    ) {
      ...PaymentFunctionMandate
    }
  }
`);

export const createPaymentMandateWithoutIbanDocument = graphql(`
  mutation createPaymentMandateWithoutIban(
    $paymentFunctionRequestDetails: PaymentFunctionRequestDetailsModel!
    $technicalContext: TechnicalContext!
  ) {
    createPaymentMandateWithoutIban(
      paymentFunctionRequestDetails: $paymentFunctionRequestDetails
      technicalContext: $technicalContext
    ) {
      ...PaymentMandateWithoutIban
    }
  }
`);

export const revokePaymentFunctionMandateDocument = graphql(`
  mutation revokePaymentFunctionMandate {
    revokePaymentFunctionMandate
  }
`);

export const requestResetPinCodeDocument = graphql(`
  mutation requestResetPinCode {
    requestResetPinCode
  }
`);

/**
 * Answers with the same fragment as creating a mandate, so both results can be handled alike.
 */
export const changePaymentFunctionMandateIbanAccountDocument = graphql(`
  mutation changePaymentFunctionMandateIbanAccount(
    $paymentFunctionRequestDetails: PaymentFunctionRequestDetailsModel!
    $technicalContext: TechnicalContext!
  ) {
    changePaymentFunctionMandateIbanAccount(
      paymentFunctionRequestDetails: $paymentFunctionRequestDetails
      technicalContext: $technicalContext
    ) {
      ...PaymentFunctionMandate
    }
  }
`);

/**
 * Has a fragment of its own, unlike the change with an IBAN: the result of
 * createPaymentMandateWithoutIban has a different type.
 */
export const changePaymentMandateWithoutIbanDocument = graphql(`
  mutation changePaymentMandateWithoutIban(
    $paymentFunctionRequestDetails: PaymentFunctionRequestDetailsModel!
    $technicalContext: TechnicalContext!
  ) {
    changePaymentMandateWithoutIban(
      paymentFunctionRequestDetails: $paymentFunctionRequestDetails
      technicalContext: $technicalContext
    ) {
      ...ChangePaymentMandateWithoutIban
    }
  }
`);
