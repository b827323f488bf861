import { createUUID } from '../helpers/createUUID';

/** Gives a record a transaction id of its own, by which both ends find it in their logs. */
export const transaction = <Parameters extends object>(parameters: Parameters) => ({
  ...parameters,
  transactionId: createUUID(),
});
