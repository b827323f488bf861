/*
 * Runs the saves of phones, personal data and address against a fake server, to see what they
 * send, what they leave in the cache and how they judge a save whose answer was lost. The function
 * given to sendChangesWith stands in for the network: a request for the profile document gets the
 * variable profile, anything else counts as a save and goes to send. Tests change profile,
 * isReadable or send before they save, and beforeEach puts them back.
 */
import { onlineManager } from '@tanstack/react-query';
import { CommunicationLanguage, PhoneType } from '@/api/schema/enums';
import { openChangesOf, sendChangesWith } from '@/app/cache/changes/wiring';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import { getProfileDocument } from '../operations';
import { getStoredAddress } from '../address/addressFields';
import { saveAddress } from '../address/saveAddress';
import { savePersonalData } from '../personalData/savePersonalData';
import { replacePhones, savePhones } from '../phones/savePhones';
import { DELIVERY_ADDRESS_KEYS, PROFILE_KEYS } from './queryKeys';
import type { Profile } from './saveProfile';

const phone = (type: PhoneType, number: string) => ({
  type,
  countryCode: '32',
  number,
  createdAt: null,
  updatedAt: null,
});
/**
 * A phone as it is sent. Arrays inside objectContaining are compared whole, so a type left on a
 * phone would fail the test.
 */
const sent = ({ number }: { number: string }) => ({ countryCode: '32', number });

const MOBILE = phone(PhoneType.Mobile, '470000001');
const OTHER_MOBILE = phone(PhoneType.Mobile, '470000002');
const LANDLINE = phone(PhoneType.Fixed, '32000001');
const NEW = phone(PhoneType.Mobile, '470000009');

/** As another phone has left it. */
const NOW = {
  firstName: 'Emma',
  lastName: 'Verlinden',
  communicationLanguage: CommunicationLanguage.Fr,
  phone: [MOBILE, OTHER_MOBILE, LANDLINE],
  address: { countryCode: 'BE', postalCode: '1500', locationName: 'Halle', houseNumber: '1' },
} as unknown as Profile;

const send = jest.fn();
/**
 * Read at the moment of each request, so a test can still change it after beforeEach.
 */
let isReadable: boolean;
let profile: Profile;

beforeEach(() => {
  // Resetting also drops the implementation that throws in the last table; clearing the calls
  // alone would keep it.
  send.mockReset();
  isReadable = true;
  profile = NOW;
  onlineManager.setOnline(true);
  openChangesOf('emma');
  sendChangesWith(async (document, variables) => {
    if ((document as unknown) !== getProfileDocument) {
      send(variables);
      // This name is neither in NOW nor in an input, so finding it in the cache proves that the
      // answer was merged in.
      return { updateProfile: { lastName: 'as saved' } } as never;
    }
    if (!isReadable) throw Object.assign(new Error(), { response: { status: 500, errors: [{}] } });
    return { profile } as never;
  });
});

const address = {
  countryCode: 'BE',
  postalCode: '9000',
  locationName: 'Gent',
  streetName: '',
  houseNumber: '7',
  letterBoxName: '',
} as never;

// NOW has two mobiles and a landline. savePhones sends one number per type, so a new mobile leaves
// two numbers and OTHER_MOBILE is gone; savePersonalData replaces the first number and sends
// three.
test.each<[string, () => Promise<unknown>, object]>([
  [
    'one phone number, with the other kind as it is now',
    () => savePhones({ mobile: sent(NEW) }),
    { phones: [sent(NEW), sent(LANDLINE)] },
  ],
  ['no landline any more', () => savePhones({ landline: null }), { phones: [sent(MOBILE)] }],
  [
    'the first number, with all others',
    () => savePersonalData({ change: { phone: sent(NEW) } }),
    { phone: [sent(NEW), sent(OTHER_MOBILE), sent(LANDLINE)] },
  ],
  [
    'another name with its reason, and the language that was chosen elsewhere',
    () => savePersonalData({ change: { lastName: 'Peeters' }, nameChangeMotivation: 'Wedding' }),
    {
      firstName: 'Emma',
      lastName: 'Peeters',
      communicationLanguage: CommunicationLanguage.Fr,
      nameChangeMotivation: 'Wedding',
    },
  ],
  ['the address, whole', () => saveAddress({ address }), { address }],
  [
    'nothing of an address that is another one by now',
    () => saveAddress({ address, isUntouched: true }),
    { address: expect.objectContaining({ locationName: 'Halle', houseNumber: '1' }) },
  ],
])('a form changes %s', async (_what, save, variables) => {
  await save();
  expect(send).toHaveBeenCalledWith(expect.objectContaining(variables));
});

test('what depends on the profile is not saved while that cannot be read; all else is, and shows', async () => {
  isReadable = false;
  // The cache has a profile, yet savePhones must fail: it builds on what the server says now, not
  // on this copy. The copy is also what the later saves merge their answer into.
  client.setQueryData(PROFILE_KEYS.profile, { profile: NOW });
  await expect(savePhones({ mobile: sent(NEW) })).rejects.toThrow();
  expect(send).not.toHaveBeenCalled();
  // This save and the next are given their data whole and don't read the profile first, so both
  // reach send.
  await replacePhones([NEW]);
  await saveAddress({ address });
  expect(send).toHaveBeenCalledTimes(2);
  expect(client.getQueryData(PROFILE_KEYS.profile)?.profile?.lastName).toBe('as saved');
});

test('after a new address, the web shop asks anew where groceries can be brought', async () => {
  const { pektoContactPerson, pektoBasketContext } = DELIVERY_ADDRESS_KEYS;
  // Both entries must exist beforehand: a key without one has no state that could be marked as
  // invalidated.
  client.setQueryData(pektoContactPerson, { pektoContactPerson: [] });
  client.setQueryData(pektoBasketContext, { pektoBasketContext: null });
  await saveAddress({ address });
  expect(client.getQueryState(pektoContactPerson)?.isInvalidated).toBe(true);
  expect(client.getQueryState(pektoBasketContext)?.isInvalidated).toBe(true);
});

/**
 * The address of NOW in the form a save takes. House number '1' is what the server already has,
 * '2' is not.
 */
const inHalle = (houseNumber: string) => getStoredAddress({ ...NOW.address!, houseNumber })!;
const rename = () =>
  savePersonalData({ change: { lastName: 'Peeters' }, nameChangeMotivation: 'Wedding' });

// Each row has a title, a save, what the profile has beyond NOW, and whether the save counts as
// done. In the first row 0470000001 must be recognised as the stored 470000001, despite its
// leading zero.
test.each<[string, () => Promise<unknown>, Partial<Profile>, boolean]>([
  ['a number', () => savePhones({ mobile: { countryCode: '32', number: '0470000001' } }), {}, true],
  ['another number', () => savePhones({ mobile: sent(NEW) }), {}, false],
  ['an address', () => saveAddress({ address: inHalle('1') }), {}, true],
  ['another address', () => saveAddress({ address: inHalle('2') }), {}, false],
  [
    'a language',
    () => savePersonalData({ change: { communicationLanguage: CommunicationLanguage.Fr } }),
    {},
    true,
  ],
  [
    'a name that waits',
    rename,
    { pendingNameChange: { pendingFullName: 'Emma Peeters' } as never },
    true,
  ],
  ['a name that does not', rename, {}, false],
])(
  'after a lost answer and a save of another phone, the profile tells about %s',
  async (_what, save, more, isSaved) => {
    jest.useFakeTimers();
    // The stamp isn't the one of this save, so the verdict rests on comparing the data. The mobile
    // stands second, so looking at the first number alone wouldn't find it.
    profile = { ...NOW, phone: [LANDLINE, MOBILE], ...more, updatedAt: 'by another phone' };
    send.mockImplementation(() => {
      throw new TypeError('Network request failed');
    });
    // Both outcomes are handled before the clock moves, so a rejection on the way doesn't go
    // unhandled.
    const result = save().then(
      () => true,
      () => false,
    );
    await jest.advanceTimersByTimeAsync(60_000);
    // Put back before the check, so a failing row doesn't leave the fake clock to the next.
    jest.useRealTimers();
    expect(await result).toBe(isSaved);
  },
);
