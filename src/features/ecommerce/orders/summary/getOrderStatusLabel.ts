/*
 * Turns an order's status into a translated label through a table of text keys, with one exception
 * for home delivery that goes before the table.
 */
import { PektoOrderStatusFilter as Status } from '@/api/schema/enums';
import { translate } from '@/i18n/engine';
import type { TextKey } from '@/i18n/textKey';

const LABELS: Partial<Record<string, TextKey>> = {
  [Status.IsAmendable]: 'pekto:OrderStatus.Amendable',
  [Status.IsBeingPrepared]: 'pekto:OrderStatus.BeingPrepared',
  [Status.IsCollected]: 'pekto:OrderStatus.Collected',
  [Status.IsPending]: 'pekto:OrderStatus.Pending',
  [Status.IsPaymentInitiated]: 'pekto:OrderStatus.PaymentInitiated',
  [Status.IsPaymentProcessing]: 'pekto:OrderStatus.PaymentProcessing',
  [Status.IsReadyForCollection]: 'pekto:OrderStatus.ReadyForCollection',
};

/** Where an order stands, in the language of the moment. Nothing for a status that customers don't know. */
export function getOrderStatusLabel({
  status,
  isHomeDelivery = false,
}: {
  status: Status | null | undefined;
  isHomeDelivery?: boolean;
}): string | undefined {
  // Has to come before the lookup: the table also knows this status, and would tell someone who
  // waits at home that the order is ready for collection.
  if (isHomeDelivery && status === Status.IsReadyForCollection)
    return translate('pekto:OrderStatus.ReadyForDelivery');
  // A missing status can't index the table, hence the fallback key.
  const label = LABELS[status ?? ''];
  return label && translate(label);
}
