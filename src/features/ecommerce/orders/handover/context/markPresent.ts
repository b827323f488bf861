import type { PektoDeliveryAddress } from '@/features/ecommerce/basket';
import type { ContactDetail } from '../address/getHandoverDetailsFromContactDetail';

/**
 * The addresses may still say where the basket before went: an order that is reopened can go to the other one, or to
 * where the customer lived then.
 */
export function markPresent(
  contacts: ContactDetail[],
  goesTo: PektoDeliveryAddress | null | undefined,
): ContactDetail[] {
  if (!goesTo) return contacts;
  const inTown = contacts.filter(({ address }) => address?.zipCode === goesTo.zipCode);
  const present =
    inTown.find(({ address }) => String(address?.addressLines) === String(goesTo.addressLines)) ??
    inTown.find(({ isPrimary }) => isPrimary);
  return contacts.map((each) => ({ ...each, isPrimary: each === present }));
}
