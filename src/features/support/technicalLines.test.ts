import { describeHandover, listLines } from './technicalLines';

test('customer service reads what is known, and nothing else', () => {
  const lines = listLines([
    ['App version', '1.0.0'],
    ['Eco ID', ''],
    ['Email', null],
    ['First name', false],
  ]);
  expect(lines).toEqual(['  • App version: 1.0.0']);
});

test.each([
  [
    { timeSlotDate: '24/12', timeSlotStart: '10:00', timeSlotEnd: '12:00' },
    'on 24/12 between 10:00 - 12:00',
  ],
  [{ timeSlotDate: '24/12', timeSlotStart: null, timeSlotEnd: '12:00' }, 'not yet chosen'],
])('a window of %j reads "%s"', (handover, text) => {
  expect(describeHandover(handover)).toBe(text);
});
