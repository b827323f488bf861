/*
 * Turns one event into calendar text and checks its moments, line lengths and escaped title.
 */
import { toCalendarFile } from './calendarFile';

test('a title with signs of its own, longer than a line', () => {
  const file = toCalendarFile(
    {
      title:
        'Vergeet je reservatie niet op te halen; Pikwell Gent, Sint-Amandsberg – één minuutje!',
      startDate: '2026-03-05T10:00:00+01:00',
      endDate: '2026-03-05T11:00:00.000Z',
    },
    new Date('2026-03-01T08:15:30Z'),
  );
  expect(file).toContain('\r\nDTSTAMP:20260301T081530Z\r\n');
  // 10:00 at +01:00 is 09:00 in UTC, hence 090000Z.
  expect(file).toContain('\r\nDTSTART:20260305T090000Z\r\nDTEND:20260305T110000Z\r\n');
  for (const line of file.split('\r\n')) expect(Buffer.byteLength(line)).toBeLessThanOrEqual(75);
  // The folds are taken out first, since one may fall inside the title.
  expect(file.replaceAll('\r\n ', '')).toContain(
    'SUMMARY:Vergeet je reservatie niet op te halen\\; Pikwell Gent\\, Sint-Amandsberg – één minuutje!\r\n',
  );
});
