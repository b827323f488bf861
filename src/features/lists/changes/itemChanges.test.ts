import { findDefinition, findLayers } from '@/app/cache/changes/kinds';
import type { ShoppingListItem } from '../domain/listTypes';
import { putInto } from './itemChanges';
import './listChanges';

const item = (id: string, completedAt: string | null = null, price?: number) =>
  ({
    id,
    description: id,
    completedAt,
    product: {
      technicalArticleNumber: id,
      quantity: 1,
      unitCode: 'Piece',
      data: price ? { price: { unitPrice: price } } : null,
    },
  }) as ShoppingListItem;

test('many items find their places, and a list keeps the prices of its own store', () => {
  const shown = [item('milk', null, 1.5), item('bread')];
  const items = [item('salt'), item('oil'), item('milk', 'now', 9)];
  const after = putInto(shown, items);
  expect(after).toEqual([item('salt'), item('oil'), item('milk', 'now', 1.5), item('bread')]);
  expect(after[3]).toBe(shown[1]);
  // An answer that has them already is left alone.
  expect(putInto(after, items)).toBe(after);
});

test.each([
  ['that never came', [], ['getShoppingListItems', 'createOrUpdateListItems']],
  ['that have arrived', ['oil'], ['getShoppingListItems']],
])('what a list had makes way for items %s', async (_name, there, asked) => {
  const sent: string[] = [];
  const request = async (document: unknown) => {
    sent.push(/(?:query|mutation) (\w+)/.exec(String(document))![1]!);
    return { listItems: there.map((id) => item(id)) };
  };
  const input = { listId: 'week', items: [item('milk')], at: 'now', replacedBy: ['oil', 'salt'] };
  await findDefinition('lists.putItems')!.send(input as never, { request } as never);
  expect(sent).toEqual(asked);
});

const MILK_AND_BREAD = [item('milk', 'ticked'), item('bread')];

test.each([
  ['clearList', false, ['milk', 'bread'], [], ['removeAllListItems']],
  ['clearList', false, ['milk', 'bread', 'gone'], [item('nappies')], ['milk', 'bread']],
  ['clearList', true, ['milk'], [item('nappies')], ['removeAllListItems']],
  ['clearList', true, ['milk'], [item('nappies', 'ticked')], ['milk']],
  ['resetList', true, ['milk'], [item('nappies')], ['completeAllShoppingListItems']],
  ['resetList', true, ['milk'], [item('nappies', 'ticked')], ['milk']],
  ['resetList', true, ['milk', 'nappies'], [item('nappies', '2026-03-02T10:30:00Z')], ['milk']],
] as const)(
  '%s (ticked only: %s) of %s leaves what somebody else has done since',
  async (kind, completedOnly, itemIds, since, changed) => {
    const listItems = [...since, ...MILK_AND_BREAD];
    const sent: string[] = [];
    const request = async (document: unknown, { id }: { id: string }) => {
      const [, name] = /(?:query|mutation) (\w+)/.exec(String(document))!;
      if (name !== 'getShoppingListItems') sent.push(name!.endsWith('ListItem') ? id : name!);
      return { listItems };
    };
    const lastTick = Date.parse('2026-03-02T10:15:00Z');
    const input = { listId: 'week', itemIds, lastTick, completedOnly, at: 'now' };
    await findDefinition(`lists.${kind}`)!.send(input as never, { request } as never);
    expect(sent).toEqual(changed);

    const [inList] = findLayers(`lists.${kind}`);
    const answer = { list: { items: listItems } };
    const shown = inList!.lay(answer, input, {} as never) as typeof answer;
    expect(shown.list.items).toEqual(expect.arrayContaining([...since]));
  },
);

test.each([
  ['what is ticked off', true, ['bread']],
  ['everything', false, []],
])('clearing %s leaves the rest', (_name, completedOnly, left) => {
  const [inList] = findLayers('lists.clearList');
  const answer = { list: { items: [item('milk', 'now'), item('bread')] } };
  const shown = inList!.lay(answer, { completedOnly, at: 'now' }, {} as never) as typeof answer;
  expect(shown.list.items.map(({ id }) => id)).toEqual(left);
});

test('who changes an amount and moves the list at once moves that amount', () => {
  const [, inConversion] = findLayers('lists.updateItem');
  const lay = (answer: object, milk: ShoppingListItem) =>
    inConversion!.lay(answer, { listId: 'week', item: milk }, {} as never);
  const answer = (milk: ShoppingListItem) => ({
    transversalListToDkmList: {
      availableItems: [milk, item('bread')],
      unavailableItems: [],
      textItems: [],
    },
  });
  const six = (price?: number) => {
    const milk = item('milk', null, price);
    return { ...milk, product: { ...milk.product!, quantity: 6 } };
  };
  const after = lay(answer(item('milk', null, 1.5)), six());
  expect(after).toEqual(answer(six(1.5)));
  // The server's own answer has it by then.
  expect(lay(after as object, six())).toBe(after);
});

test.each([
  ['ticks it off', 'tickItem', 'now', ['bread']],
  ['takes its tick away', 'tickItem', null, ['milk', 'bread']],
  ['removes it', 'deleteItem', undefined, ['bread']],
])('who %s and moves the list at once moves what the list shows', (_what, kind, at, moved) => {
  const [, inConversion] = findLayers(`lists.${kind}`);
  const answer = {
    transversalListToDkmList: {
      availableItems: [item('milk'), item('bread')],
      unavailableItems: [],
      textItems: [],
    },
  };
  const input = { listId: 'week', item: item('milk'), completedAt: at };
  const shown = inConversion!.lay(answer, input, {} as never) as typeof answer;
  expect(shown.transversalListToDkmList.availableItems.map(({ id }) => id)).toEqual(moved);
});
