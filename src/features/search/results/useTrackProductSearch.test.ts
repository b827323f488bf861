import { renderHook } from '@testing-library/react';
import { Analytics } from '@/identity/analytics/analytics';
import { useTrackProductSearch } from './useTrackProductSearch';

test.each([
  ['each answer', false, [60, 60, 4]],
  ['the first answer only', true, [60]],
])('reports %s', (_, isOnce, reported) => {
  const report = jest.spyOn(Analytics, 'trackEvent').mockReset().mockImplementation();
  const search = (total: number, pages?: unknown[]) => ({
    searchTerm: 'melk',
    total,
    pages,
    isOnce,
    tracking: { searchMethod: 'user submitted' },
  });
  const { rerender } = renderHook(useTrackProductSearch, { initialProps: search(0) });
  rerender(search(60, ['page 1']));
  rerender(search(60, ['page 1', 'page 2']));
  // Another filter
  rerender(search(0));
  rerender(search(4, ['page 1']));
  expect(report.mock.calls.map(([event]) => event.search_results)).toEqual(reported);
});
