/*
 * Defines the change that sets one customer value on the server and shows it in a cached answer
 * meanwhile. Sending returns the value itself, and the lookup returns the same value when the
 * server already has it, so both give the same kind of reply. The cached answer to edit comes with
 * the change as its query key, which is also what the change outdates.
 */
import type { CustomerPreferencesQuery } from '@/api/schema';
import { defineChange } from '@/app/cache/changes/defineChange';
import type { QueryKeyOf } from '@/app/cache/queryKeys';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { customerPreferencesDocument, updateCustomerPreferenceDocument } from '../operations';

type SetCustomerPreference = {
  code: string;
  value: string;
  /** The cached answer in which it shows. */
  queryKey: QueryKeyOf<CustomerPreferencesQuery>;
};

/** One of the values that the server keeps for the customer, such as the preferred store. */
export const setCustomerPreference = defineChange<SetCustomerPreference, string>({
  name: 'privacy.setCustomerPreference',
  needsConnection: true,
  // Changes of the same code touch the same thing, whatever their values are.
  touches: ({ code }) => [code],
  explain: () => null,
  async send({ code, value }, { request }) {
    const technicalContext = { appSignature: getTechnicalContext() };
    await request(updateCustomerPreferenceDocument, { code, value, technicalContext });
    return value;
  },
  // Code and value must both match. If the server has STORE as 'old' and 'new' was sent, the
  // result is undefined, as it is for a missing list.
  async find({ code, value }, { request }) {
    const { customerPreferences } = await request(customerPreferencesDocument, {});
    const isSet = customerPreferences?.some((each) => each.code === code && each.value === value);
    return isSet ? value : undefined;
  },
  outdates: ({ queryKey }) => [queryKey],
}).showIn<CustomerPreferencesQuery>(
  ({ queryKey }) => queryKey,
  (data, { code, value }) => {
    const { customerPreferences: known } = data;
    // The same object is returned when the list is missing or already holds the value, so nothing
    // is edited without need.
    if (!known || known.some((each) => each.code === code && each.value === value)) return data;
    // A new customer's answer has no entry yet.
    const others = known.filter((each) => each.code !== code);
    // The old entry is replaced, not doubled, and the new one goes to the end: STORE 'old' and A
    // '1' become A '1' and STORE 'new'.
    return { ...data, customerPreferences: [...others, { code, value }] };
  },
);
