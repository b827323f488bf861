/** @jest-environment node */
import { groupAndSortWarranties } from './groupAndSortWarranties';

/**
 * Passed in as the present moment, so the outcome doesn't depend on the day the test runs.
 */
const NOW = Date.parse('2026-02-10T12:00:00Z');

const of = (id: string, warrantyStartDate: string, warrantyEndDate: string | null) => ({
  id,
  warrantyStartDate,
  warrantyEndDate,
});

test('what still holds comes first, the last bought on top', () => {
  // A date alone is read as midnight UTC: the kettle's end lies 12 hours after NOW, so it still
  // holds.
  const kettle = of('kettle', '2024-02-10', '2026-02-11');
  const bike = of('bike', '2025-06-01', '2027-06-01');
  const radio = of('radio', '2024-02-09', '2026-02-09');
  const lamp = of('lamp', '2025-12-01', null);
  // Starts on the same day as the bike, so the two keep their input order.
  const twin = of('twin', '2025-06-01', '2026-06-01');
  expect(groupAndSortWarranties([radio, kettle, bike, lamp, twin], NOW)).toEqual([
    { title: 'Valid', data: [bike, twin, kettle] },
    { title: 'Expired', data: [lamp, radio] },
  ]);
  // A group without members gets no section at all, rather than an empty one.
  expect(groupAndSortWarranties([radio], NOW)).toEqual([{ title: 'Expired', data: [radio] }]);
  expect(groupAndSortWarranties([], NOW)).toEqual([]);
});
