/*
 * Answers everything about mobile payment: the mandate on a bank account, the phone that may pay,
 * the single payment requests, the weekly balance and the history. One record per customer in
 * `payments` holds the account number, mandate, progress, enrolled phone and the phone waiting for
 * its code. A phone is enrolled in two calls, first its key and then the signed code, and only
 * after that can it authorize a request. Mandates are made here in one shared function; signing
 * them happens on another page, unless it is mocked.
 */
import { randomUUID } from 'node:crypto';
import type { AppSignature } from '../world/devices.ts';
import { monthName } from '../world/language.ts';
import { addDays, localDay, weekday } from '../world/localTime.ts';
import { checkCode, sendCode } from '../world/outbox.ts';
import {
  type Answer,
  answerRequest,
  findRequest,
  findUnansweredRequest,
  followRequest,
  type PaymentRequest,
} from '../world/paymentRequests.ts';
import {
  begin,
  isBlocked,
  type Mandate,
  mask,
  payments,
  type Payments,
} from '../world/payments.ts';
import { round } from '../world/products.ts';
import { purchasesOf } from '../world/purchases.ts';
import { isPublicKey, isSignedBy } from '../world/signatures.ts';
import { registered, type Context } from './context.ts';
import { badRequest, notFound, refuse } from './refusal.ts';

type Signed = { appSignature: AppSignature };
type Details = {
  paymentFunctionRequestDetails: {
    /**
     * Missing or empty, createMandate puts a fixed number in its place and records that none was
     * typed.
     */
    iban?: string;
    isTermsAndConditionsAccepted: boolean;
    /**
     * True counts the mandate as approved at once, without the provider's page.
     */
    isMockSign: boolean;
  };
};

/**
 * Sending and checking a code have to name the same purpose.
 */
const PURPOSE = 'mobile-payment';
/**
 * In euros, from Monday to Sunday, over all purchases of the customer.
 */
const WEEKLY_LIMIT = 500;

/**
 * Keyed by the store type of a purchase. A type that is not listed gives a null id in the
 * transactions.
 */
const COMMERCE_IDS: Record<string, string> = {
  Terravi: 'terravi',
  Harvel: 'dkm',
  Pikwell: 'pekto',
  Zovin: 'zovin',
  PETRAVA24: 'petrava',
  Cradlo: 'cradlo',
  Wondrix: 'wondrix',
  Rilo: 'rilo',
  Nordo: 'nordo',
};

export const paymentResolvers = {
  // Without a mandate id, canPay tells whether the account is active. With one, that mandate must
  // also be the current one, approved and past its progress, so a page can wait for the mandate it
  // has just created.
  paymentStatus: ({ mandateId }: { mandateId?: string }, context: Context) => {
    const record = payments.get(registered(context).sub);
    const { iban, mandate, phone, progress } = record;
    const isActive = iban !== null && !isBlocked(record);
    const isHere = isThisPhone(phone, context);
    // Take an active account with phone A enrolled. Asked from A, the phone can pay; asked from B,
    // canPay is false while canActivate and canPayWithOtherDeviceOnly are true. With no phone
    // enrolled only canActivate is true.
    return {
      canPay: isActive && (!mandateId || (mandate?.id === mandateId && isInUse(mandate, record))),
      progress: progress && { date: progress.date, reason: progress.reason },
      seamlessPay: {
        canPay: isActive && isHere,
        canActivate: isActive && !isHere,
        canPayWithOtherDeviceOnly: isActive && phone !== null && !isHere,
        isSeamlessPayUser: isActive && phone !== null,
        isDeviceRegistered: isHere,
      },
      mandateDetails: iban && { maskedIban: iban },
    };
  },
  paymentMandateBalance: (_: object, context: Context) => {
    const { sub } = registered(context);
    // Weekdays count from Sunday as 0, so this is the number of days back to Monday: Monday 1
    // gives 0, Wednesday 3 gives 2 and Sunday 0 gives 6.
    const monday = addDays(localDay(), -((weekday(localDay()) + 6) % 7));
    // Local days are year-month-day strings, so comparing them as text follows the calendar.
    const spent = purchasesOf(sub)
      .filter(({ at }) => localDay(new Date(at)) >= monday)
      .reduce((all, { total }) => all + total, 0);
    // Spending above the limit leaves zero, not a negative balance.
    const remainingAmount = Math.max(0, round(WEEKLY_LIMIT - spent));
    // With 400 spent, 100 remain and the status is SAFE; with 400.01 spent, 99.99 remain and it is
    // LOW.
    const balanceStatus = remainingAmount === 0 ? 'ZERO' : remainingAmount < 100 ? 'LOW' : 'SAFE';
    return { remainingAmount, balanceStatus };
  },
  paymentTransactions: (_: object, context: Context) => {
    const { sub } = registered(context);
    // Without an account number in use the history is empty, even if there are purchases.
    const transactions = (payments.get(sub).iban ? purchasesOf(sub) : []).map(
      ({ at, store, storeType, total }) => ({
        location: store,
        date: at,
        commerceIdV2: COMMERCE_IDS[storeType] ?? null,
        currency: 'EUR',
        amountTotal: total,
      }),
    );
    // Groups by the first seven characters of the local day, such as 2030-04. Groups keep the
    // order in which their first transaction appears, so the months, like the five last
    // transactions below, rely on purchases coming newest first.
    const months = Map.groupBy(transactions, ({ date }) => localDay(new Date(date)).slice(0, 7));
    return {
      dataTotal: { lastTransactions: transactions.slice(0, 5) },
      dataPerMonth: [...months].map(([month, found]) => ({
        monthLabel: `${monthName(month, context.language)} ${month.slice(0, 4)}`,
        transactions: found,
      })),
    };
  },

  // Creates the same mandate as the variant without IBAN; only the form of the answer differs. The
  // two methods for changing the account form such a pair as well.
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
    payments.change(registered(context).sub, (record) => {
      // An account in use is wound down as a process with its own progress. If there is none, only
      // an unfinished mandate can exist, and it is dropped at once.
      if (record.iban !== null) begin(record, 'deactivating', 1);
      else Object.assign(record, { mandate: null, progress: null });
    });
    return true;
  },
  requestResetPinCode: (_: object, context: Context) => {
    payments.change(registered(context).sub, (record) => begin(record, 'resettingPin', 3));
    return true;
  },

  enrolDeviceInSeamlessPay: (
    { seamlessPayPublicKey, appSignature }: Signed & { seamlessPayPublicKey: string },
    context: Context,
  ) => {
    const { sub, email } = registered(context);
    // Checked before the record changes, so an unreadable key leaves an earlier enrolment as it
    // was.
    if (!isPublicKey(seamlessPayPublicKey)) badRequest('public-key', 'The key cannot be read.');
    payments.change(sub, (record) => {
      // There is room for one waiting phone. A second enrolment replaces the first, and a code
      // signed with the earlier key no longer fits.
      record.nextPhone = { publicKey: seamlessPayPublicKey, deviceId: appSignature.deviceId };
      // A phone with new keys has lost the old ones. Any other one pays until the code is typed.
      const isSame = record.phone?.deviceId === appSignature.deviceId;
      // Sending the same key again from the same phone keeps that phone able to pay.
      if (isSame && record.phone?.publicKey !== seamlessPayPublicKey) record.phone = null;
    });
    sendCode(sub, PURPOSE, email ?? '', 'Your code for mobile payment');
    return { result: true };
  },
  // The code itself is not sent back but a signature over it. This shows both that the customer
  // received the code and that the phone holds the private half of the key it enrolled.
  verifySeamlessPayOTP: ({ signedOTP }: { signedOTP: string }, context: Context) => {
    const { sub } = registered(context);
    const { nextPhone } = payments.get(sub);
    if (!nextPhone) return badRequest('OTP-expired', 'Ask for a new code.');
    const outcome = checkCode(sub, PURPOSE, (code) =>
      isSignedBy(nextPhone.publicKey, code, signedOTP),
    );
    // Too many attempts keeps its own name as the error type; any other outcome gets OTP- in
    // front.
    if (outcome !== 'right') {
      badRequest(
        outcome === 'too-many-attempts' ? outcome : `OTP-${outcome}`,
        'The code was not accepted.',
      );
    }
    // Both fields change in one step: the waiting phone takes over from the previous one, and a
    // repeated call finds nothing waiting and is told to ask for a new code.
    payments.change(sub, (record) => Object.assign(record, { phone: nextPhone, nextPhone: null }));
    return { result: true };
  },
  revokeSeamlessPayActivation: (_: object, context: Context) => {
    payments.change(registered(context).sub, (record) => {
      // A phone can only revoke itself. From another device nothing changes, and the answer is
      // still true.
      if (isThisPhone(record.phone, context)) record.phone = null;
    });
    return true;
  },

  // Without an id this looks for an open request, and finding none is a normal answer of null.
  // With an id the request has to exist, or the call fails as not found.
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
    const { phone } = payments.get(sub);
    const asked = findRequest(sub, requestId) ?? notFound('payment request');
    // The phone must sign exactly this text, with the same order and separator. The amount is
    // written as JavaScript prints it, so 12.5 stands as 12.5 and not 12.50.
    const signed = [sub, requestId, amount, currency, asked.appInstanceId].join('|');
    // The amount is compared with the stored request, as a signature alone would only prove what
    // the phone claimed. The check for null has to come before the key is read.
    const fits =
      amount === asked.amount &&
      currency === 'EUR' &&
      phone !== null &&
      isThisPhone(phone, context) &&
      isSignedBy(phone.publicKey, signed, signature);
    if (!fits) badRequest('signature-invalid', 'The signature does not fit the enrolled key.');
    return answer('authorized', requestId, context);
  },
  rejectSeamlessPayTransactionV2: ({ requestId }: { requestId: string }, context: Context) =>
    answer('cancelledByUser', requestId, context),
  timeoutSeamlessPayTransactionV2: ({ requestId }: { requestId: string }, context: Context) =>
    answer('authorizationTimeout', requestId, context),
};

/**
 * While no phone is enrolled, no device counts as this one.
 */
const isThisPhone = (phone: Payments['phone'], { deviceId }: Context) =>
  phone !== null && phone.deviceId === deviceId;

/** It was signed, and the bank has checked the account. */
const isInUse = ({ outcome, reason }: Mandate, { progress }: Payments) =>
  outcome === 'mandateApproved' && progress?.reason !== reason;

/** The customer signs the mandate on the provider's page, which stands here too. Until then nothing changes. */
function createMandate(
  { paymentFunctionRequestDetails: details }: Details,
  reason: Mandate['reason'],
  context: Context,
) {
  const { sub } = registered(context);
  const { iban, isTermsAndConditionsAccepted, isMockSign } = details;
  if (!isTermsAndConditionsAccepted) badRequest('terms', 'The terms have to be accepted.');
  // An empty number skips the check and is treated like a missing one.
  if (iban && !isIban(iban)) badRequest('iban', 'The account number is not valid.');
  const id = randomUUID();
  payments.change(sub, (record) => {
    // Replaces any earlier mandate, whose id then no longer counts in paymentStatus. The account
    // number in use stays until the new mandate takes effect.
    record.mandate = {
      id,
      iban: mask(iban || 'BE71096123456769'),
      reason,
      isTyped: Boolean(iban),
      outcome: isMockSign ? 'mandateApproved' : null,
    };
    // A mocked signature puts the number in use immediately, with no progress started here.
    if (isMockSign) record.iban = record.mandate.iban;
  });
  // The app's origin travels along as a query value, so its colon and slashes have to be encoded.
  const back = context.appOrigin ? `?app=${encodeURIComponent(context.appOrigin)}` : '';
  return { mandateId: id, eMandateUrl: `${context.origin}/payment-provider/${id}${back}` };
}

/** The rest of the rearranged number divided by 97 has to be 1. */
function isIban(iban: string): boolean {
  // Spaces and lower case are accepted. What remains must be 14 to 34 characters long: country,
  // two check digits and the account.
  const plain = iban.replace(/\s/g, '').toUpperCase();
  if (!/^[A-Z]{2}\d{2}[A-Z0-9]{10,30}$/.test(plain)) return false;
  // The first four characters move to the end and letters become numbers, A as 10 up to Z as 35. A
  // number starting with BE68 thus ends in 111468.
  const digits = (plain.slice(4) + plain.slice(0, 4)).replace(/[A-Z]/g, (letter) =>
    String(letter.charCodeAt(0) - 55),
  );
  // The digits can run far beyond what an ordinary number holds exactly, so the remainder needs
  // BigInt.
  return BigInt(digits) % 97n === 1n;
}

/**
 * Turns a missing request into null, which lets the caller choose between answering null and
 * failing.
 */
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
  // Looked up first, because a failed answer below would not tell an unknown request from a
  // settled one. The first is not found, the second a conflict.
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
