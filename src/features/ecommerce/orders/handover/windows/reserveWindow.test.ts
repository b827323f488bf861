/*
 * Checks how `validateWindow` behaves against a fake server. The first table lets each mutation
 * fail and looks at whether the change recognises its reservation in the basket and context; the
 * second records which address name is sent. Changes are opened and the fake server is set before
 * a slot is sent.
 */
import { ContactNickName, ServiceType } from '@/api/schema/enums';
import { openChangesOf, sendChangesWith } from '@/app/cache/changes/wiring';
import { ClientError } from '@/app/server/clientError';
import type { ChosenWindow } from './chosenWindow';
import { validateWindow } from './reserveWindow';

const wanted = {
  handoverPointId: '5200',
  serviceType: 'Collect',
  date: '2026-03-04',
  startTime: '10:00',
  endTime: '12:00',
} as ChosenWindow;
/**
 * Equal to `wanted` in point, service and times, so each case fails or passes on the one thing it
 * alters.
 */
const handoverPoint = {
  id: '5200',
  serviceType: 'Collect',
  timeSlotDate: '2026-03-04',
  timeSlotStart: '10:00',
  timeSlotEnd: '12:00',
};
const atHome = { serviceType: ServiceType.HomeDelivery, zipCode: '2000' };
/**
 * Spread last into the reply, this replaces the Collect point. Without it a wanted home delivery
 * does not match the service type and counts as not reserved.
 */
const delivered = (zipCode: string) => ({
  handoverPoint: { ...handoverPoint, serviceType: 'HomeDelivery' },
  deliveryAddress: { zipCode },
});

type Case = [name: string, wanted: Partial<ChosenWindow>, context: object, isDone: boolean];

// The basket in the reply holds only milk. Taking out milk has therefore not happened yet, while
// wine being absent shows that the request arrived.
test.each<Case>([
  ['the products to take out are still there', { orderItemsToDelete: ['milk'] }, {}, false],
  ['they are gone', { orderItemsToDelete: ['wine'] }, {}, true],
  ['it is still fetched at that point', atHome, {}, false],
  ['it still goes to another address', atHome, delivered('9000'), false],
  ['it goes to that address', atHome, delivered('2000'), true],
])(
  'a time that was reserved before, after a failure: %s',
  async (name, change, context, isDone) => {
    const failure = new ClientError({ status: 500, errors: [{}] }, { query: '' });
    openChangesOf(name);
    sendChangesWith((async (document: object) => {
      // Queries get one combined reply, from which the basket lookup and the context lookup each
      // read their own part.
      if (String(document).includes('mutation')) throw failure;
      return {
        pektoBasket: { items: [{ orderItemId: 'milk' }] },
        pektoBasketContext: {
          __typename: 'InitialisedPektoBasketContext',
          handoverPoint,
          ...context,
        },
      };
    }) as never);
    // Reduces the outcome to a boolean: the answer resolves if the reservation was found despite
    // the failure, and rejects otherwise.
    const end = await validateWindow({ ...wanted, ...change }).answer.then(
      () => true,
      () => false,
    );
    expect(end).toBe(isDone);
  },
);

test.each([
  [undefined, []],
  [ContactNickName.Alternative, ['Alternative']],
])('the second of two addresses in one town is told by its name: %s', async (name, told) => {
  const sent: unknown[] = [];
  openChangesOf(`two addresses ${name}`);
  sendChangesWith((async (document: object, variables: { contactNickname?: string }) => {
    // The validating mutation passes through here too, so only the one that selects a point is
    // recorded.
    if (String(document).includes('mutation pektoSelect')) sent.push(variables.contactNickname);
    return {
      pektoBasketContext: { __typename: 'InitialisedPektoBasketContext', catalogId: '1' },
    };
  }) as never);
  await validateWindow({ ...wanted, ...atHome, contactNickname: name }).answer;
  // Without a nickname `chooseAddress` returns before any request and the list stays empty; with
  // one, it sends exactly one selection.
  expect(sent).toEqual(told);
});
