import { PektoDeliveryCarrierType } from '@/api/schema/enums';
import { getAmendedDetails, readOrderPhone } from './amendedDetails';
import { getAmendedDetailsOf, keepAmendedDetails } from './amendedDetailsStore';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));

const { CardboardBox, PektoBox } = PektoDeliveryCarrierType;
const PLACED = {
  orderId: '7',
  comment: 'Ring twice',
  phoneNumber: '+32 0470 12 34 56',
  deliveryCarrierType: PektoBox,
};
const SAME = {
  comment: 'Ring twice',
  phone: { countryCode: '32', number: '0470 12 34 56' },
  carrierType: PektoBox,
};

test.each([
  ['nothing', {}, {}, undefined],
  ['words taken away', { comment: '' }, { comment: '' }, undefined],
  ['the boxes', { carrierType: CardboardBox }, {}, { selectedCarrierType: CardboardBox }],
  [
    'the number',
    { phone: { countryCode: '32', number: '9' } },
    { selectedPhoneNumber: { countryCode: '32', number: '9' } },
    undefined,
  ],
])('only what has changed is sent: %s', (_name, changed, homeDelivery, carrierType) => {
  expect(getAmendedDetails(PLACED, { ...SAME, ...changed })).toEqual({
    orderId: '7',
    homeDelivery,
    carrierType,
  });
});

test.each([
  ['that order', PLACED, 'Knock'],
  ['no other', { ...PLACED, orderId: '8' }, undefined],
  ['none that has got newer ones from another phone', { ...PLACED, comment: 'Wait' }, undefined],
])('words that were confirmed for an order are sent with %s', (_name, order, comment) => {
  keepAmendedDetails(getAmendedDetails(PLACED, { ...SAME, comment: 'Knock' }), PLACED);
  expect(getAmendedDetailsOf(order).homeDelivery?.comment).toBe(comment);
});

test('an order’s number is read as it was sent', () => {
  expect(readOrderPhone(PLACED.phoneNumber)).toEqual(SAME.phone);
  expect(readOrderPhone('0470')).toEqual({ number: '0470' });
  expect(readOrderPhone(null)).toBeUndefined();
});
