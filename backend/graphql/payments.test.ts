/** @jest-environment node */
import { changeControl, resetControl } from '../control/state.ts';
import { closeDatabase, openDatabase } from '../database.ts';
import { findCustomerByEmail } from '../world/customers.ts';
import { pastSessions } from '../world/energyHistory.ts';
import { answerRequest, requestPayment } from '../world/paymentRequests.ts';
import { answerMandate, payments } from '../world/payments.ts';
import type { Context } from './context.ts';
import { documentResolvers } from './documents.ts';
import { paymentResolvers } from './payments.ts';
import { purchaseStatisticsResolvers } from './purchaseStatistics.ts';

/**
 * Holds just the context fields these tests need; the cast covers the others. The device id
 * decides whether the caller counts as the enrolled phone.
 */
const signedInAs = (email: string, deviceId = 'phone-1') =>
  ({
    customer: findCustomerByEmail(email),
    deviceId,
    language: 'nl',
    origin: 'http://localhost',
    appOrigin: null,
  }) as Context;
const emma = 'emma.verlinden@example.com';
const milan = 'milan.goossens@example.com';
const status = (context: Context, mandateId?: string) =>
  paymentResolvers.paymentStatus({ mandateId }, context);
/**
 * Takes seconds and sets the offset in milliseconds: wait(61) gives 61000. Nothing really waits.
 */
const wait = (seconds: number) => changeControl({ clockOffset: seconds * 1_000 });

beforeEach(() => openDatabase());
// The clock offset set by wait must not reach the next test.
afterEach(() => resetControl());
afterAll(closeDatabase);

test('one phone pays, the customer’s others know of it', () => {
  const context = signedInAs(emma);
  // Enrolment is written straight into the record, so no code or signature is needed here.
  payments.change(context.customer!.sub, (record) => {
    record.phone = { publicKey: 'key', deviceId: 'phone-1' };
  });
  expect(status(context).seamlessPay).toEqual({
    canPay: true,
    canActivate: false,
    canPayWithOtherDeviceOnly: false,
    isSeamlessPayUser: true,
    isDeviceRegistered: true,
  });
  // The account is the same, so it stays active, but phone-2 is not the enrolled device: it may
  // activate itself and learns that another phone can pay.
  expect(status(signedInAs(emma, 'phone-2')).seamlessPay).toEqual({
    canPay: false,
    canActivate: true,
    canPayWithOtherDeviceOnly: true,
    isSeamlessPayUser: true,
    isDeviceRegistered: false,
  });
});

test('a mandate counts once it is signed and checked; left unanswered it changes nothing', () => {
  const context = signedInAs(milan);
  const request = () =>
    paymentResolvers.createPaymentMandateWithoutIban(
      { paymentFunctionRequestDetails: { isTermsAndConditionsAccepted: true, isMockSign: false } },
      context,
    );
  const { mandateId } = request();
  // With isMockSign false the mandate has no outcome yet, and the account has no number in use.
  expect(status(context)).toMatchObject({ canPay: false, progress: null });

  answerMandate(mandateId, [context.customer!.sub], 'mandateApproved', 'slow');
  expect(status(context, mandateId)).toMatchObject({
    canPay: false,
    progress: { reason: 'activating' },
  });
  // Approval alone is not enough: the activation runs on the clock and has to be over after 61
  // seconds.
  wait(61);
  expect(status(context, mandateId)).toMatchObject({ canPay: true, progress: null });
  // The new request replaces the mandate in the record. Asked by its id the answer is no, although
  // the account itself stays active.
  expect(status(context, request().mandateId).canPay).toBe(false);
});

test('what was paid with the phone stands in balance, payments, receipts and statistics, to the cent', () => {
  const context = signedInAs(emma);
  const { sub } = context.customer!;
  const balance = () => paymentResolvers.paymentMandateBalance({}, context).remainingAmount;
  const before = balance();
  const { id } = requestPayment(sub, 12.5, null, 'Harvel');
  answerRequest(sub, id, 'authorized');
  // An authorized payment does not count at once; it has to show in the balance after two seconds
  // on the clock.
  expect(balance()).toBe(before);
  wait(2);
  // Sums of fractions can differ in the last binary digits, hence the comparison by closeness.
  expect(balance()).toBeCloseTo(before - 12.5);

  const { dataTotal, dataPerMonth } = paymentResolvers.paymentTransactions({}, context);
  expect(dataTotal.lastTransactions[0]).toMatchObject({ amountTotal: 12.5, commerceIdV2: 'dkm' });
  expect(documentResolvers.digitalReceipts({}, context)[0]).toMatchObject({ totalPrice: 12.5 });
  // The new payment heads the list, so the first group is its month, which has to match the first
  // total of the statistics.
  const paid = dataPerMonth[0]!.transactions.reduce((all, { amountTotal }) => all + amountTotal, 0);
  const { total } = purchaseStatisticsResolvers.purchaseStatistics({}, context);
  expect(total[0]!.amount).toBeCloseTo(paid);
});

test('the account has paid for all fuel and all charging', () => {
  const context = signedInAs(emma);
  const { dataPerMonth } = paymentResolvers.paymentTransactions({}, context);
  const paid = dataPerMonth.flatMap(({ transactions }) => transactions.map(({ date }) => date));
  const sessions = pastSessions(context.customer!.sub).map(({ at }) => at);
  // Checks one direction: each charging session is among the payments, which may hold other
  // purchases too.
  expect(paid).toEqual(expect.arrayContaining(sessions));
});
