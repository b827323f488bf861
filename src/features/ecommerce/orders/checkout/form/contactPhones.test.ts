import { findSelectedPhone, isAlternativePhone, listPhones } from './contactPhones';

const phone = (number: string) => ({ countryCode: '32', number });
const [HOME, WORK, OTHER] = ['1', '2', '3'].map(phone) as [Phone, Phone, Phone];
type Phone = ReturnType<typeof phone>;

test.each([
  ['the profile isn’t known yet', { ofProfile: undefined }, [], undefined],
  ['the profile’s first', { ofProfile: [HOME, WORK] }, [HOME, WORK], HOME],
  ['one that was entered', { ofProfile: [HOME], alternative: OTHER }, [HOME, OTHER], OTHER],
  ['a profile without any', { ofProfile: [], alternative: OTHER }, [OTHER], OTHER],
  [
    'the profile’s again, after one was entered',
    { ofProfile: [HOME], alternative: OTHER, chosen: '1' },
    [HOME, OTHER],
    HOME,
  ],
  ['the profile’s, entered again', { ofProfile: [HOME], alternative: HOME }, [HOME], HOME],
])('%s', (_name, choice, phones, selected) => {
  expect(listPhones(choice)).toEqual(phones);
  expect(findSelectedPhone(choice)).toEqual(selected);
});

test('only a customer with numbers in the profile has an alternative one', () => {
  expect(isAlternativePhone(OTHER, [HOME])).toBe(true);
  expect(isAlternativePhone(HOME, [HOME])).toBe(false);
  expect(isAlternativePhone(OTHER, [])).toBe(false);
});
