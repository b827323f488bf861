/*
 * Pins down how a handover point and an address become a text and an icon, and when a time slot
 * gets a text at all. The functions are called directly, without rendering.
 */
import { ServiceType } from '@/api/schema/enums';
import type { PektoHandoverPoint } from '../../data/basketContext';
import { formatTimeSlot, getHandoverPlace } from './handoverDetails';

const { Collect, HomeDelivery } = ServiceType;
/**
 * The cast lets a case name just the fields it is about; id and name are filled in, and the spread
 * may replace them.
 */
const point = (fields: object) =>
  ({ id: '1', name: 'PIKWELL GENT', ...fields }) as PektoHandoverPoint;
const deliveryAddress = { zipCode: '9000', city: 'GENT', addressLines: ['12', 'b', 'KERKSTRAAT'] };

test.each([
  ['nothing chosen', null, null, undefined, 'FunctionalLocationPin'],
  ['fetched', point({ serviceType: Collect }), null, 'Pikwell Gent', 'FunctionalLocationPin'],
  [
    'brought home',
    point({ serviceType: HomeDelivery }),
    deliveryAddress,
    'Kerkstraat 12/b\n9000 Gent',
    'FunctionalDeliveryAddress',
  ],
  [
    'brought home, to an address that isn’t told',
    point({ serviceType: HomeDelivery }),
    null,
    'Pikwell Gent',
    'FunctionalDeliveryAddress',
  ],
])('%s', (_name, handoverPoint, address, name, icon) => {
  // The first case expects no name: spreading undefined adds nothing, so there the icon alone is
  // compared.
  expect(getHandoverPlace({ handoverPoint, deliveryAddress: address })).toMatchObject({
    ...(name && { name }),
    icon,
  });
});

test('a time needs both ends', () => {
  const slot = { timeSlotDate: '2026-03-05', timeSlotStart: '10:00' };
  expect(formatTimeSlot(point({ ...slot, timeSlotEnd: '12:00' }), 'h')).toMatch(
    /05 .+ \| 10 - 12h$/,
  );
  expect(formatTimeSlot(point(slot), 'h')).toBeUndefined();
});
