/*
 * Pins down the exact texts for a time slot and a home address, including the spaces that remain
 * when a part is missing. The day and month names are Dutch, so the tests depend on that language
 * being in force.
 */
import {
  formatHandoverPointDateAsSearchParam,
  formatHandoverPointDateTime,
  formatHomeDeliveryAddress,
} from './formatHandover';

const slot = { timeSlotDate: '2024-03-05', timeSlotStart: '09:30', timeSlotEnd: '11:00' };

// The short form cuts the minutes off: 09:30 to 11:00 reads `09-11u`. A date that can't be read
// leaves only the hours, with the space before them.
it.each([
  [undefined, undefined, ''],
  [slot, undefined, 'di 05 mrt. 09:30 - 11:00'],
  [slot, { useTimeUnit: 'u' }, 'di 05 mrt. 09-11u'],
  [slot, { dateFormat: 'dd/MM' }, '05/03 09:30 - 11:00'],
  [{ ...slot, timeSlotEnd: null }, undefined, 'di 05 mrt.'],
  [{ ...slot, timeSlotDate: 'soon' }, undefined, ' 09:30 - 11:00'],
])('the time slot %j with %j reads "%s"', (point, options, text) => {
  expect(formatHandoverPointDateTime(point, options)).toBe(text);
});

it('sends the day of the handover, or nothing', () => {
  expect(formatHandoverPointDateAsSearchParam(slot)).toBe('20240305');
  expect(formatHandoverPointDateAsSearchParam({ timeSlotDate: null })).toBeUndefined();
});

// Without a street the single line keeps its leading space; the multiline form is trimmed.
it.each([
  [['12', 'B', 'KERKSTRAAT'], false, 'Kerkstraat 12/b 1000 Brussel'],
  [['12', '', 'KERKSTRAAT'], true, 'Kerkstraat 12\n1000 Brussel'],
  [['12'], false, ' 12 1000 Brussel'],
  [['12'], true, '12\n1000 Brussel'],
])('the address %j, multiline %s, reads "%s"', (addressLines, multiline, text) => {
  const deliveryAddress = { addressLines, zipCode: '1000', city: 'BRUSSEL' };
  expect(formatHomeDeliveryAddress({ deliveryAddress, options: { multiline } })).toBe(text);
});
