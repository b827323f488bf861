import { openChangesOf, sendChangesWith } from '@/app/cache/changes/wiring';
import { ClientError } from '@/app/server/clientError';
import type { ChosenWindow } from './chosenWindow';
import { validateWindow } from './reserveWindow';

const wanted = {
  handoverPointId: '5200',
  date: '2026-03-04',
  startTime: '10:00',
  endTime: '12:00',
  orderItemsToDelete: ['wine'],
} as ChosenWindow;
const pektoBasketContext = {
  __typename: 'InitialisedPektoBasketContext',
  handoverPoint: {
    id: '5200',
    timeSlotDate: '2026-03-04',
    timeSlotStart: '10:00',
    timeSlotEnd: '12:00',
  },
};

test.each([
  ['has failed while the products to take out are still there', ['milk', 'wine'], false],
  ['is done once they are gone', ['milk'], true],
])('a time that was reserved before %s', async (_, left, isDone) => {
  const failure = new ClientError({ status: 500, errors: [{}] }, { query: '' });
  const pektoBasket = { items: left.map((orderItemId) => ({ orderItemId })) };
  openChangesOf(String(isDone));
  sendChangesWith((async (document: object) => {
    if (String(document).includes('mutation')) throw failure;
    return { pektoBasket, pektoBasketContext };
  }) as never);
  const { answer } = validateWindow(wanted);
  const end = await answer.then(
    () => true,
    () => false,
  );
  expect(end).toBe(isDone);
});
