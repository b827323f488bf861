import { randomUUID } from 'node:crypto';
import type { AppSignature } from '../world/devices.ts';
import { monthName } from '../world/language.ts';
import { daysAgo, localDay } from '../world/localTime.ts';
import { checkCode, sendCode } from '../world/outbox.ts';
import {
  type Answer,
  answerRequest,
  findRequest,
  findUnansweredRequest,
  followRequest,
  type PaymentRequest,
} from '../world/paymentRequests.ts';
import { payments } from '../world/payments.ts';
import { purchasesOf } from '../world/purchases.ts';
import { isPublicKey, isSignedBy } from '../world/signatures.ts';
import { registered, type Context } from './context.ts';
import { badRequest, notFound, refuse } from './refusal.ts';

type Signed = { appSignature: AppSignature };
type Details = {
  paymentFunctionRequestDetails: {
    iban?: string;
    isTermsAndConditionsAccepted: boolean;
    isMockSign: boolean;
  };
};

const PURPOSE = 'mobile-payment';
const WEEKLY_LIMIT = 500;

export const paymentResolvers = {
  paymentStatus: ({ mandateId }: { mandateId?: string }, context: Context) => {
    const { iban, mandate, mobile, progress } = payments.get(registered(context).sub);
    const isActive = mandateId ? mandate?.id === mandateId && mandate.isSigned : iban !== null;
    const isMobile = mobile?.isActive ?? false;
    return {
      canPay: isActive,
      progress: progress && { date: progress.date, reason: progress.reason },
      seamlessPay: {
        canPay: isMobile,
        canActivate: iban !== null && !isMobile,
        canPayWithOtherDeviceOnly: false,
        isSeamlessPayUser: isMobile,
        isDeviceRegistered: isMobile,
      },
      mandateDetails: iban && { maskedIban: iban },
    };
  },
  paymentMandateBalance: (_: object, context: Context) => {
    const { sub } = registered(context);
    const spent = purchasesOf(sub)
      .filter(({ at }) => at > daysAgo(7))
      .reduce((all, { total }) => all + total, 0);
    const remainingAmount = Math.max(0, Math.round(WEEKLY_LIMIT - spent));
    const balanceStatus = remainingAmount === 0 ? 'ZERO' : remainingAmount < 100 ? 'LOW' : 'SAFE';
    return { remainingAmount, balanceStatus };
  },
  paymentTransactions: (_: object, context: Context) => {
    const { sub } = registered(context);
    const transactions = (payments.get(sub).iban ? purchasesOf(sub) : []).map(
      ({ at, store, storeType, total }) => ({
        location: store,
        date: at,
        commerceIdV2: storeType === 'Rilo' ? 'rilo' : 'dkm',
        currency: 'EUR',
        amountTotal: total,
      }),
    );
    const months = Map.groupBy(transactions, ({ date }) => date.slice(0, 7));
    return {
      dataTotal: { lastTransactions: transactions.slice(0, 5) },
      dataPerMonth: [...months].map(([month, found]) => ({
        monthLabel: `${monthName(month, context.language)} ${month.slice(0, 4)}`,
        transactions: found,
      })),
    };
  },

  createPaymentFunctionMandate: (details: Details, context: Context) => {
    const { eMandateUrl } = createMandate(details, 'activating', context);
    return { confirmMessage: null, eMandateUrl };
  },
  createPaymentMandateWithoutIban: (details: Details, context: Context) =>
    createMandate(details, 'activating', context),
  changePaymentFunctionMandateIbanAccount: (details: Details, context: Context) => {
    const { eMandateUrl } = createMandate(details, 'changingIban', context);
    return { confirmMessage: null, eMandateUrl };
  },
  changePaymentMandateWithoutIban: (details: Details, context: Context) =>
    createMandate(details, 'changingIban', context),
  revokePaymentFunctionMandate: (_: object, context: Context) => {
    payments.change(registered(context).sub, (record) =>
      Object.assign(record, { iban: null, mandate: null, mobile: null, progress: null }),
    );
    return true;
  },
  requestResetPinCode: (_: object, context: Context) => {
    payments.change(
      registered(context).sub,
      (record) => (record.progress = { reason: 'resettingPin', date: localDay() }),
    );
    return true;
  },

  enrolDeviceInSeamlessPay: (
    { seamlessPayPublicKey, appSignature }: Signed & { seamlessPayPublicKey: string },
    context: Context,
  ) => {
    const { sub, email } = registered(context);
    if (!isPublicKey(seamlessPayPublicKey)) badRequest('public-key', 'The key cannot be read.');
    payments.change(sub, (record) => {
      record.mobile = {
        publicKey: seamlessPayPublicKey,
        deviceId: appSignature.deviceId,
        isActive: false,
      };
    });
    sendCode(sub, PURPOSE, email ?? '', 'Your code for mobile payment');
    return { result: true };
  },
  verifySeamlessPayOTP: ({ signedOTP }: { signedOTP: string }, context: Context) => {
    const { sub } = registered(context);
    const { mobile } = payments.get(sub);
    if (!mobile) return badRequest('OTP-expired', 'Ask for a new code.');
    const outcome = checkCode(sub, PURPOSE, (code) =>
      isSignedBy(mobile.publicKey, code, signedOTP),
    );
    if (outcome !== 'right') {
      badRequest(
        outcome === 'too-many-attempts' ? outcome : `OTP-${outcome}`,
        'The code was not accepted.',
      );
    }
    payments.change(sub, (record) => (record.mobile = { ...mobile, isActive: true }));
    return { result: true };
  },
  revokeSeamlessPayActivation: (_: object, context: Context) => {
    payments.change(registered(context).sub, (record) => (record.mobile = null));
    return true;
  },

  seamlessPayTransactionV2: ({ requestId }: { requestId?: string }, context: Context) => {
    const { sub } = registered(context);
    if (!requestId) return describeRequest(findUnansweredRequest(sub));
    return describeRequest(followRequest(sub, requestId)) ?? notFound('payment request');
  },
  authorizeSeamlessPayTransactionV2: (
    {
      requestId,
      amount,
      currency,
      signature,
    }: { requestId: string; amount: number; currency: string; signature: string },
    context: Context,
  ) => {
    const { sub } = registered(context);
    const { mobile } = payments.get(sub);
    const asked = findRequest(sub, requestId) ?? notFound('payment request');
    const signed = [sub, requestId, amount, currency, asked.appInstanceId].join('|');
    const fits =
      amount === asked.amount &&
      currency === 'EUR' &&
      mobile?.isActive &&
      isSignedBy(mobile.publicKey, signed, signature);
    if (!fits) badRequest('signature-invalid', 'The signature does not fit the enrolled key.');
    return answer('authorized', requestId, context);
  },
  rejectSeamlessPayTransactionV2: ({ requestId }: { requestId: string }, context: Context) =>
    answer('cancelledByUser', requestId, context),
  timeoutSeamlessPayTransactionV2: ({ requestId }: { requestId: string }, context: Context) =>
    answer('authorizationTimeout', requestId, context),
};

/** The customer signs the mandate on the provider's page, which stands here too. */
function createMandate(
  { paymentFunctionRequestDetails: details }: Details,
  reason: 'activating' | 'changingIban',
  context: Context,
) {
  const { sub } = registered(context);
  const { iban, isTermsAndConditionsAccepted, isMockSign } = details;
  if (!isTermsAndConditionsAccepted) badRequest('terms', 'The terms have to be accepted.');
  if (iban !== undefined && iban !== null && !isIban(iban))
    badRequest('iban', 'The account number is not valid.');
  const id = randomUUID();
  payments.change(sub, (record) => {
    record.mandate = { id, iban: mask(iban ?? 'BE68539007547034'), isSigned: isMockSign };
    if (isMockSign) record.iban = record.mandate.iban;
    else record.progress = { reason, date: localDay() };
  });
  const back = context.appOrigin ? `&app=${encodeURIComponent(context.appOrigin)}` : '';
  const kind = reason === 'activating' ? 'registrationStatus' : 'ibanChangeStatus';
  return {
    mandateId: id,
    eMandateUrl: `${context.origin}/payment-provider/${id}?as=${kind}${back}`,
  };
}

const mask = (iban: string) => `${iban.slice(0, 4)} **** **** ${iban.slice(-4)}`;

/** The rest of the rearranged number divided by 97 has to be 1. */
function isIban(iban: string): boolean {
  const plain = iban.replace(/\s/g, '').toUpperCase();
  if (!/^[A-Z]{2}\d{2}[A-Z0-9]{10,30}$/.test(plain)) return false;
  const digits = (plain.slice(4) + plain.slice(0, 4)).replace(/[A-Z]/g, (letter) =>
    String(letter.charCodeAt(0) - 55),
  );
  return BigInt(digits) % 97n === 1n;
}

const describeRequest = (request: PaymentRequest | undefined) =>
  request
    ? {
        safeRequestId: request.id,
        status: request.status,
        appInstanceId: request.appInstanceId,
        authorizedAt: request.authorizedAt,
        amount: request.amount,
        currency: 'EUR',
        place: { placeType: { id: 'Store' }, storeType: request.storeType },
        createdAt: request.createdAt,
        updatedAt: request.updatedAt,
      }
    : null;

function answer(status: Answer, requestId: string, context: Context) {
  const { sub } = registered(context);
  if (!findRequest(sub, requestId)) notFound('payment request');
  if (!answerRequest(sub, requestId, status)) {
    refuse({
      status: 409,
      type: '/problem/conflict/payment-settled',
      detail: 'The request was answered already.',
    });
  }
  return { result: true };
}
