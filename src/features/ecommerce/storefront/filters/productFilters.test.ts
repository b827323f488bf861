import { usePektoProductFilterStore } from './productFilterStore';
import {
  calculateNumberOfFiltersEnabled,
  PEKTO_ECO_SCORE_FILTER,
  transformFilters,
} from './productFilters';

const { actions } = usePektoProductFilterStore.getState();
const state = () => usePektoProductFilterStore.getState();

test('a query gets each chosen value, and no empty list of filters', () => {
  expect(transformFilters({})).toBeUndefined();
  expect(transformFilters({ brand: [] })).toBeUndefined();
  expect(transformFilters({ [PEKTO_ECO_SCORE_FILTER]: ['A', 'B'], brand: [] })).toEqual([
    { entryValue: 'A', groupValue: PEKTO_ECO_SCORE_FILTER },
    { entryValue: 'B', groupValue: PEKTO_ECO_SCORE_FILTER },
  ]);
});

test('what was chosen but not applied is forgotten, and one group changes without the others', () => {
  actions.setFilters({ brand: ['Harvel', 'Terravi'], score: ['A'] });
  expect(calculateNumberOfFiltersEnabled(state().filters)).toBe(3);
  actions.setActiveFilters(state().filters);

  actions.setFilters(({ score = [] }) => ({ brand: [], score: [...score, 'B'] }));
  expect(state().filters).toEqual({ brand: [], score: ['A', 'B'] });
  expect(actions.isFilterActive('brand')).toBe(true);

  actions.clearUnactiveFilters();
  expect(state().filters).toEqual({ brand: ['Harvel', 'Terravi'], score: ['A'] });
  actions.resetFilters();
  expect(actions.isFilterActive('brand')).toBe(false);
});
