import type { ContactDetail } from '../address/getHandoverDetailsFromContactDetail';
import { markPresent } from './markPresent';

const contact = (nickName: string, zipCode: string, street: string, isPrimary = false) =>
  ({ nickName, isPrimary, address: { zipCode, addressLines: ['7', '', street] } }) as ContactDetail;
const goesTo = { zipCode: '9000', city: 'Gent', addressLines: ['7', '', 'Lindelaan'] };

test.each([
  ['its address', [contact('yelto', '9000', 'Lindelaan', true)], 'yelto'],
  [
    'the other one, where the basket before went home',
    [contact('yelto', '1500', 'Kerkstraat', true), contact('alternative', '9000', 'Lindelaan')],
    'alternative',
  ],
  ['a new one in the same town', [contact('yelto', '9000', 'Kerkstraat', true)], 'yelto'],
  ['none of those since a move', [contact('yelto', '1500', 'Lindelaan', true)], undefined],
])('a reopened order goes to %s', (_where, contacts, nickName) => {
  const present = markPresent(contacts, goesTo).filter(({ isPrimary }) => isPrimary);
  expect(present.map((each) => each.nickName)).toEqual(nickName ? [nickName] : []);
});
