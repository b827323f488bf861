import { onlineManager } from '@tanstack/react-query';
import { sendChangesWith } from '@/app/cache/changes/wiring';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import { moveMeal, removeMeal } from './mealChanges';
import { planMeal } from './planMeal';
import { MEALPLANNING_KEYS } from './queryKeys';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));

const HOLD = { holdFor: 3_500 };
const dayOf = (day: number) => `2026-03-0${day}T18:30:00.000Z`;
const meal = (id: string, day: number) => ({
  id,
  calendarDateTime: dayOf(day),
  servings: 2,
  warehouses: [],
  textItem: { title: id },
});

const askServer = () =>
  client.fetchQuery({
    queryKey: MEALPLANNING_KEYS.mealPlanOverview,
    queryFn: () => ({ mealplanOverview: [meal('soup', 1), meal('pizza', 2)] }),
    staleTime: 0,
  });

const readPlan = () =>
  client
    .getQueryData(MEALPLANNING_KEYS.mealPlanOverview)
    ?.mealplanOverview?.map(({ id, calendarDateTime }) => `${id} ${calendarDateTime.slice(8, 10)}`);

const sent = jest.fn();

beforeEach(async () => {
  jest.useFakeTimers();
  sent.mockReset().mockResolvedValue({});
  onlineManager.setOnline(true);
  sendChangesWith((_document, variables) => sent(variables));
  client.clear();
  await askServer();
});

test('what was taken back is not sent, and the rest stays as it shows', async () => {
  const removal = removeMeal({ id: 'soup', name: 'Soup' }, HOLD);
  const move = { id: 'pizza', kind: 'TextItem', name: 'Pizza' } as const;
  moveMeal({ ...move, calendarTimestamp: dayOf(4) }, HOLD);
  const secondMove = moveMeal({ ...move, calendarTimestamp: dayOf(5) }, HOLD);
  expect(readPlan()).toEqual(['pizza 05']);

  // An answer that knows of none of this.
  await askServer();
  expect(readPlan()).toEqual(['pizza 05']);

  secondMove.undo();
  removal.undo();
  expect(readPlan()).toEqual(['soup 01', 'pizza 04']);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(sent.mock.calls).toEqual([[{ id: 'pizza', calendarTimestamp: dayOf(4) }]]);
});

test('what was planned shows although the plan can’t be asked for again', async () => {
  sent.mockResolvedValue({ addTextItemMeal: { id: 'leftovers', calendarDateTime: dayOf(3) } });
  planMeal({ title: 'Leftovers', calendarTimestamp: dayOf(3), known: [] });
  await jest.advanceTimersByTimeAsync(0);
  expect(readPlan()).toEqual(['soup 01', 'pizza 02', 'leftovers 03']);
});
