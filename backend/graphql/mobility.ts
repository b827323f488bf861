import { randomUUID } from 'node:crypto';
import { devices, deviceThatSigned, type AppSignature } from '../world/devices.ts';
import { FUEL_NAME, FUEL_PRICE, pumpsOf } from '../world/energy.ts';
import { euro } from '../world/language.ts';
import {
  findStation,
  isOpen,
  mobility,
  progress,
  requestDiscount,
  startSession,
  stopSession,
  type Session,
} from '../world/mobility.ts';
import { isBlocked, payments } from '../world/payments.ts';
import { isSignedBy } from '../world/signatures.ts';
import { registered, type Context } from './context.ts';
import { answerPump } from './energyStations.ts';
import { badRequest, forbidden, notFound } from './refusal.ts';

type Start = { energyStationId: string; encryptedDeviceUniqueId: string };

export const mobilityResolvers = {
  startChargingTransaction: (request: Start & { plugId: string }, context: Context) =>
    start('CHARGE', request.energyStationId, request.plugId, whoSigned(request, context), context, {
      'in-use': 'charging-in-use',
    }),
  startFuellingTransaction: (request: Start & { pumpId: string }, context: Context) => {
    const deviceId = whoSigned(request, context);
    const refusals = { 'in-use': 'fueling-in-use', jammed: 'fueling-tech-problem' };
    switch (context.prefer) {
      case 'start-fueling-success':
        return { transactionId: randomUUID(), transactionStatus: 'ReadyToStart' };
      case 'start-fueling-inuse':
        return badRequest(refusals['in-use'], 'A developer wants it to be in use.');
      case 'start-fueling-techproblem':
        return badRequest(refusals.jammed, 'A developer wants it to fail.');
      default:
        return start('FUEL', request.energyStationId, request.pumpId, deviceId, context, refusals);
    }
  },
  stopChargingTransaction: ({ transactionId }: { transactionId: string }, context: Context) => {
    const hasStopped =
      stopSession(registered(context).sub, transactionId) ?? notFound('transaction');
    if (!hasStopped) badRequest('charging-not-stopped', 'The plug holds on. Try again.');
    return { transactionId };
  },
  chargingTransactionStatus: ({ transactionId }: { transactionId: string }, context: Context) => {
    const session = findSession(transactionId, context);
    const { status, quantity, cost, endedAt } = progress(session);
    const soFar = { startTimestamp: session.startedAt, chargedKwhs: quantity };
    const details = {
      InProgress: soFar,
      Completed: {
        ...soFar,
        endTimestamp: endedAt.toISOString(),
        cost,
        vatPercentage: 21,
        currency: 'EUR',
      },
      ReadyToStart: null,
      Canceled: null,
    }[status];
    return {
      __typename: `${status}TransactionStatus`,
      transactionId,
      transactionStatus: status,
      transactionInformation: details,
    };
  },
  fuellingTransactionStatus: ({ transactionId }: { transactionId: string }, context: Context) => {
    const { status, quantity, cost } =
      MADE_UP_STATUSES[context.prefer ?? ''] ?? progress(findSession(transactionId, context));
    return {
      __typename: `Fuel${status}TransactionStatus`,
      transactionId,
      transactionStatus: status,
      transactionInformation:
        status === 'Completed'
          ? {
              quantity,
              unit: 'LITER',
              pricePerUnit: FUEL_PRICE,
              totalCost: cost,
              productName: FUEL_NAME,
            }
          : null,
    };
  },

  transactionNonce: (_: object, context: Context) =>
    mobility.change(registered(context).sub, (record) => ({
      nonce: (record.nonce = randomUUID()),
    })),
  startFuelTransaction: (
    { fuelTransactionStartRequestArgs: request }: { fuelTransactionStartRequestArgs: StartRequest },
    context: Context,
  ) => {
    const { sub } = registered(context);
    const { locationId, pumpId, nonce, sign, appSignature } = request;
    const device = devices.get(sub).find(({ deviceId }) => deviceId === appSignature.deviceId);
    const signed = [locationId, pumpId, appSignature.deviceId, nonce].join('/');
    if (!device || !isSignedBy(device.publicKey, signed, sign)) {
      forbidden('device-not-enrolled', 'Secure this device first.');
    }
    if (mobility.get(sub).nonce !== nonce) forbidden('cannot-refuel', 'Sign something new.');
    mobility.change(sub, (record) => (record.nonce = null));
    const { transactionId } = start('FUEL', locationId, pumpId, device.deviceId, context, {
      'in-use': 'pump-busy',
    });
    return { transactionId, pollingIntervalMs: 2000 };
  },
  transactionStatus: (_: object, context: Context) => {
    const session = mobility
      .get(registered(context).sub)
      .sessions.findLast(({ kind }) => kind === 'FUEL');
    const station = session && findStation('FUEL', session.stationId);
    if (station?.kind !== 'FUEL') return null;
    const { status, quantity, cost } = progress(session!);
    const pump = pumpsOf(station).find(({ id }) => id === session!.outlet);
    return {
      transactionId: session!.id,
      creationDate: session!.startedAt,
      transactionStatus: {
        ReadyToStart: 'READY',
        InProgress: 'STARTED',
        Completed: 'FINISHED',
        Canceled: 'CANCELED',
      }[status],
      transactionData: {
        productName: FUEL_NAME,
        salesPricePerUnit: `€ ${FUEL_PRICE.toFixed(3).replace('.', ',')}`,
        totalAmount: euro(cost),
        totalQuantity: `${quantity.toFixed(3)}l`,
      },
      pump: pump && answerPump(pump, context),
    };
  },

  fuelStatus: (
    { encryptedDeviceUniqueId }: { encryptedDeviceUniqueId: string },
    context: Context,
  ) => {
    const { sub } = registered(context);
    const { isFuelActive, sessions } = mobility.get(sub);
    const device = deviceThatSigned(sub, encryptedDeviceUniqueId);
    const busy = sessions.find((session) => session.kind === 'FUEL' && isOpen(session));
    const record = payments.get(sub);
    const { iban, progress: change } = record;
    const canPay = iban !== null && !isBlocked(record);
    return {
      activeAppIdentifier: device?.appBundleId ?? null,
      activeFuelFunction: isFuelActive,
      activePaymentFunction: canPay,
      busyTransactionId: busy?.id ?? null,
      busyTransactionIdInitiatedFromDeviceId: busy?.deviceId ?? null,
      canCustomerRefuel: isFuelActive && canPay && device !== undefined,
      tankoraNotOperationalMsg: null,
      tankoraOperational: true,
      devicePublicKey: device?.publicKey ?? null,
      enrolled: device !== undefined,
      existingPaymentFunction: iban !== null,
      paymentFunctionStatus: {
        paymentFunctionId: iban && 'payment-1',
        exists: iban !== null,
        active: canPay,
        busy: change !== null,
        temporarilyBlocked: isBlocked(record),
        maskedIban: iban,
        pendingCancel: change?.reason === 'deactivating',
        pendingIbanChange: change?.reason === 'changingIban',
        pendingResendPin: change?.reason === 'resettingPin',
      },
      pendingPaymentFunction: change?.reason === 'activating',
      securelyEnrolled: device !== undefined,
    };
  },
  activateFuelFunction: (_: object, context: Context) => {
    mobility.change(registered(context).sub, (record) => (record.isFuelActive = true));
    return true;
  },
  fuelDiscountCode: (_: object, context: Context) => answerFuelCode(registered(context).sub),
  updateFuelDiscountCodeV2: ({ discountCode }: { discountCode: string }, context: Context) => {
    requestCode(discountCode, context);
    return answerFuelCode(registered(context).sub);
  },
  mobilityStatus: (_: object, context: Context) => ({
    isActive: mobility.get(registered(context).sub).isActive,
  }),
  activateMobility: (_: object, context: Context) => {
    mobility.change(registered(context).sub, (record) => (record.isActive = true));
    return { result: true };
  },
  mobilityPromoCode: (_: object, context: Context) => {
    const { promoCode, pendingPromoCode: pending } = mobility.get(registered(context).sub);
    return {
      promoCode,
      pendingPromoCodeInfo: pending && { promoCode: pending.code, requestedDate: pending.date },
    };
  },
  requestMobilityPromoCodeUpdate: ({ promoCode }: { promoCode: string }, context: Context) => {
    requestCode(promoCode, context);
    return { result: true };
  },
};

type StartRequest = {
  locationId: string;
  pumpId: string;
  nonce: string;
  sign: string;
  appSignature: AppSignature;
};

/** What developers can ask for in place of what the pump does. */
const MADE_UP_STATUSES: Record<
  string,
  Pick<ReturnType<typeof progress>, 'status' | 'quantity' | 'cost'>
> = {
  'fueling-readytostart': { status: 'ReadyToStart', quantity: 0, cost: 0 },
  'fueling-inprogress': { status: 'InProgress', quantity: 0, cost: 0 },
  'fueling-completed': { status: 'Completed', quantity: 42, cost: 71.78 },
  'fueling-canceled': { status: 'Canceled', quantity: 0, cost: 0 },
};

const whoSigned = ({ encryptedDeviceUniqueId }: Start, context: Context) =>
  deviceThatSigned(registered(context).sub, encryptedDeviceUniqueId)?.deviceId ??
  forbidden('device-not-enrolled', 'Secure this device first.');

/** Each way of starting has its own words for why it doesn't work. */
type Refusals = { 'in-use': string; jammed?: string };

function start(
  kind: Session['kind'],
  station: string,
  outlet: string,
  deviceId: string,
  context: Context,
  refusals: Refusals,
) {
  const stationId = Number(station.replace(/^\D+/, ''));
  const session = startSession(registered(context).sub, { kind, stationId, outlet, deviceId });
  if (session === 'unknown') return notFound('outlet');
  if (session === 'in-use') return badRequest(refusals[session], 'Somebody else is there.');
  if (session === 'jammed') return badRequest(refusals[session] ?? session, 'It does not start.');
  if (session === 'other-session') return badRequest(session, 'Another session is still running.');
  return { transactionId: session.id, transactionStatus: progress(session).status };
}

const findSession = (id: string, context: Context) =>
  mobility.get(registered(context).sub).sessions.find((session) => session.id === id) ??
  notFound('transaction');

function requestCode(code: string, context: Context) {
  if (!requestDiscount(registered(context).sub, code)) {
    badRequest('unknown-code', 'There is no such code.');
  }
}

function answerFuelCode(sub: string) {
  const { promoCode, pendingPromoCode } = mobility.get(sub);
  return {
    activeDiscountCode: promoCode,
    pendingDiscountCode: pendingPromoCode?.code ?? null,
    pendingDiscountCodeDate: pendingPromoCode?.date ?? null,
  };
}
