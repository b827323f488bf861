import { guardBrandAction } from './guardBrandAction';

const READY = {
  hasPreferredStore: true,
  preferredStorePlace: { isActive: true },
  listId: 'list',
  isCarouselDue: false,
};

type Case = [name: string, change: object, outcome: { runs?: true; holds?: true; opens?: true }];

test.each<Case>([
  ['runs at once', {}, { runs: true }],
  ['the place is still on its way', { preferredStorePlace: undefined }, { runs: true }],
  ['no store yet', { hasPreferredStore: false }, { holds: true, opens: true }],
  ['no list yet', { listId: undefined }, { holds: true, opens: true }],
  ['slides to see first', { isCarouselDue: true }, { holds: true, opens: true }],
  ['the store has closed', { preferredStorePlace: { isActive: false } }, { opens: true }],
  [
    'closed, but slides come first',
    { preferredStorePlace: { isActive: false }, isCarouselDue: true },
    { holds: true, opens: true },
  ],
])('an action of a brand: %s', (_name, change, { runs = false, holds = false, opens = false }) => {
  const [action, hold, openStoreInfo] = [jest.fn(), jest.fn(), jest.fn()];
  guardBrandAction({ ...READY, ...change, hold, openStoreInfo }, action);
  expect(action).toHaveBeenCalledTimes(Number(runs));
  expect(hold).toHaveBeenCalledTimes(Number(holds));
  expect(openStoreInfo).toHaveBeenCalledTimes(Number(opens));
});
