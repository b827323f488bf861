/*
 * Follows one icon from an empty svg through a failed fetch to its drawing, with the clock under
 * the test's control.
 */
import { act, render } from '@testing-library/react';
import type { Drawings } from './drawing';
import { Icon } from './Icon';
import { loadLaterDrawings } from './laterDrawings';

// The mock has no laterDrawings, so the store starts out incomplete and has to load.
jest.mock('./laterDrawings', () => ({ loadLaterDrawings: jest.fn() }));
const load = jest.mocked(loadLaterDrawings);

test('an icon keeps its place while its drawing is fetched, also when the first try fails', async () => {
  jest.useFakeTimers();
  load.mockRejectedValueOnce(new Error('offline'));
  load.mockResolvedValueOnce({ CategoryWine: 'M1 1h2' } satisfies Drawings);

  const { container } = render(<Icon source="CategoryWine" size={32} />);
  const measures = () => [
    container.querySelector('svg')?.getAttribute('width'),
    container.querySelectorAll('path').length,
  ];
  expect(measures()).toEqual(['32', 0]);

  // The retry comes 3000 ms after the failure: not yet at 2900, but done at 3100.
  await act(() => jest.advanceTimersByTimeAsync(2900));
  expect(measures()).toEqual(['32', 0]);
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(measures()).toEqual(['32', 1]);
  expect(load).toHaveBeenCalledTimes(2);
});
