import type {
  PektoCreateContactPersonMutationVariables,
  PektoUpdateContactPersonByNicknameMutationVariables,
} from '@/api/schema';
import { defineSave } from '@/app/cache/defineSave';
import { PEKTO_BASKET_CONTEXT_KEYS } from '@/features/ecommerce/basket';
import {
  pektoContactPersonDocument,
  pektoCreateContactPersonDocument,
  pektoUpdateContactPersonByNicknameDocument,
} from '../../operations';
import { PEKTO_CONTACT_PERSON_KEY } from '../queryKeys';
import type { ContactDetail } from './getHandoverDetailsFromContactDetail';

const COMMON = {
  about: 'pektoContactPerson',
  outdates: () => [
    PEKTO_CONTACT_PERSON_KEY.pektoContactPerson,
    // It has the address that the groceries go to.
    PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext,
  ],
};

/** It shows once the server has told who brings groceries there. */
export const createContact = defineSave<PektoCreateContactPersonMutationVariables, unknown>({
  ...COMMON,
  name: 'pektoCreateContactPerson',
  send: (contact, { request }) => request(pektoCreateContactPersonDocument, contact),
  async find({ nickName, zipCode, city, addressLines }, { request }) {
    const { pektoContactPerson } = await request(pektoContactPersonDocument, {});
    // The one of this name can also have been there before, or come from another phone.
    const isSent = pektoContactPerson?.some(
      (contact) =>
        contact?.nickName === nickName &&
        contact?.address?.zipCode === zipCode &&
        contact.address.city === city &&
        String(contact.address.addressLines) === String(addressLines),
    );
    return isSent ? {} : undefined;
  },
});

type Changes = PektoUpdateContactPersonByNicknameMutationVariables;

/** Changes only what it is given. */
export const updateContact = defineSave<Changes, unknown>({
  ...COMMON,
  name: 'pektoUpdateContactPersonByNickname',
  send: (changes, { request }) => request(pektoUpdateContactPersonByNicknameDocument, changes),
  find: 'sendAgain',
}).showIn(PEKTO_CONTACT_PERSON_KEY.pektoContactPerson, ({ pektoContactPerson }, changes) => ({
  pektoContactPerson:
    pektoContactPerson?.map((contact) =>
      contact?.nickName === changes.nickName ? withChanges(contact, changes) : contact,
    ) ?? null,
}));

const withChanges = (contact: ContactDetail, changes: Changes): ContactDetail => ({
  ...contact,
  deliveryFloorLevel: changes.deliveryFloorLevel ?? contact.deliveryFloorLevel,
  address: contact.address && {
    ...contact.address,
    addressLines: (changes.addressLines as string[] | undefined) ?? contact.address.addressLines,
    city: changes.city ?? contact.address.city,
    zipCode: changes.zipCode ?? contact.address.zipCode,
  },
});
