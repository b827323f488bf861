/*
 * Walks one scope through choosing, applying, leaving and resetting, with a second scope beside it
 * that has to stay untouched.
 */
import { createRecipesSearchActions, useRecipesSearchStore } from './useRecipesSearchFilters';

test('only applied filters count, in the shop where they were chosen', () => {
  const own = createRecipesSearchActions('dkm');
  // Written first, so that the last check can show that resetting 'dkm' leaves it alone.
  createRecipesSearchActions('transversal').setFilters({ course: ['soup'] });

  own.setFilters({ course: ['soup'] });
  own.applyFilters();
  // Replaces `course` and adds `time`, but only among the pending filters.
  own.setFilters({ course: ['soup', 'dessert'], time: ['time-30'] });
  expect(useRecipesSearchStore.getState().dkm!.activeFilters).toEqual({ course: ['soup'] });

  // The filter screens were left without their button, and are opened again.
  own.beginFilters();
  expect(useRecipesSearchStore.getState().dkm!.filters).toEqual({ course: ['soup'] });

  own.resetFilters();
  expect(useRecipesSearchStore.getState()).toMatchObject({
    dkm: { activeFilters: {}, filters: {} },
    transversal: { activeFilters: {}, filters: { course: ['soup'] } },
  });
});
