/*
 * Reads and edits the addresses to which a customer's groceries can be brought. There are two at
 * most: the one of the profile, which can't be created or deleted here, and one alternative. Every
 * change runs through changeContacts, which deals with the existing destinations before the record
 * is touched.
 */
import { randomUUID } from 'node:crypto';
import { baskets, keepDestinations } from '../world/baskets.ts';
import { contactOf, contacts, NICKNAMES, type Contact, type Floor } from '../world/contacts.ts';
import { signedIn, type Context } from './context.ts';
import { notFound } from './refusal.ts';

type ContactInput = Partial<Omit<Contact, 'floor' | 'addressId'>> & {
  nickName: string;
  deliveryFloorLevel?: Floor;
};

/** Where groceries can be brought: to the address of the profile, and to another one. */
export const deliveryAddressResolvers = {
  pektoContactPerson: (_: object, context: Context) => {
    const { sub } = signedIn(context);
    // The one that the basket goes to, or else the customer's first.
    const primary = baskets.get(sub).point?.address ?? contacts.get(sub).primary;
    // Goes by the fixed list of nicknames, so the order of the answer doesn't depend on the
    // record; a nickname without a contact is left out.
    return NICKNAMES.flatMap((nickName) => {
      const contact = contactOf(sub, nickName);
      if (!contact) return [];
      const { addressId, addressLines, zipCode, city, country, phone, floor } = contact;
      return [
        {
          nickName,
          address: { id: addressId, addressLines, zipCode, city, country },
          phone,
          isPrimary: primary === nickName,
          serviceType: contact.serviceType ?? null,
          defaultHandoverPointId: contact.handoverPointId ?? null,
          deliveryFloorLevel: floor,
        },
      ];
    });
  },
  pektoCreateContactPerson: (input: ContactInput, context: Context) => {
    const addressId = randomUUID();
    // There is room for one alternative, so a new one replaces the old, under a new id. Which
    // address is primary stays as it was.
    changeContacts(context, (record) => {
      record.alternative = {
        addressId,
        addressLines: input.addressLines!,
        zipCode: input.zipCode!,
        city: input.city!,
        country: input.country!,
        phone: null,
        floor: input.deliveryFloorLevel!,
      };
    });
    return { addressId };
  },
  // The handover point is taken out of the input under a name that isn't used, so that the copying
  // below doesn't write it into the record.
  pektoUpdateContactPersonByNickname: (
    {
      nickName,
      isPrimary,
      deliveryFloorLevel,
      handoverPointId: _handoverPointId,
      ...input
    }: ContactInput & { isPrimary: boolean; handoverPointId?: string },
    context: Context,
  ) =>
    changeContacts(context, (record) => {
      // Any nickname other than yelto, in whatever case, means the alternative address.
      const nickname = nickName.toLowerCase() === 'yelto' ? 'yelto' : 'alternative';
      // False leaves the primary as it is; another address becomes primary only when it is chosen
      // itself.
      if (isPrimary) record.primary = nickname;
      // For the address of the profile only the floor can be changed here; other fields that were
      // sent are ignored.
      if (nickname === 'yelto') {
        record.floor = deliveryFloorLevel ?? record.floor;
        return { addressId: 'address-yelto' };
      }
      const known = record.alternative ?? notFound('address');
      // Fields that are missing or null keep their old value, so sending only a city changes only
      // the city. The floor is added apart because the input calls it deliveryFloorLevel.
      const given = Object.entries(input).filter(
        ([, value]) => value !== undefined && value !== null,
      );
      Object.assign(
        known,
        Object.fromEntries(given),
        deliveryFloorLevel ? { floor: deliveryFloorLevel } : {},
      );
      return { addressId: known.addressId };
    }),
  pektoDeleteContactPersonByNickname: (_: object, context: Context) =>
    changeContacts(context, (record) => {
      const { addressId } = record.alternative ?? notFound('address');
      // The primary has to go back to yelto together with the removal, or it would point to an
      // address that is gone.
      Object.assign(record, { alternative: null, primary: 'yelto' });
      return { addressId };
    }),
};

function changeContacts<Result>(
  context: Context,
  edit: (record: ReturnType<typeof contacts.get>) => Result,
): Result {
  const { sub } = signedIn(context);
  // This has to run before the edit, while the contacts still hold the old addresses.
  keepDestinations(sub);
  return contacts.change(sub, edit);
}
