import { ListSubTypeV2 } from '@/api/schema/enums';
import { findDefinition, findLayers } from '@/app/cache/changes/kinds';
import type { ShoppingListSummary } from '../domain/listTypes';
import './createBrandList';
import './joinList';
import type { Overview } from './shownLists';

const { Dkm, Transversal } = ListSubTypeV2;
const list = (id: string, subType: ListSubTypeV2 = Transversal) =>
  ({ id, subType }) as ShoppingListSummary;
const overviewOf = (...pages: ShoppingListSummary[][]) =>
  ({ pages: pages.map((nodes) => ({ lists: { nodes } })), pageParams: [] }) as unknown as Overview;

test.each([
  ['the brand’s list takes the place of one’s own', list('theirs', Dkm), [['theirs', 'week'], []]],
  ['any other is one more', list('party'), [['party', 'week'], ['mine']]],
])('who joins sees it before the lists are asked for anew: %s', (_name, joined, shown) => {
  const [inOverview] = findLayers('lists.joinList');
  const about = { isAccepted: true, reply: { acceptListShare: { list: joined } } } as never;
  const lay = (overview: Overview) => inOverview!.lay(overview, {}, about) as Overview;
  const after = lay(overviewOf([list('week')], [list('mine', Dkm)]));
  expect(after.pages.map(({ lists }) => lists!.nodes.map(({ id }) => id))).toEqual(shown);
  expect(lay(after)).toBe(after);
});

test.each([
  ['that an earlier try has made is found', [list('mine', Dkm)], 'mine'],
  ['that nobody has made yet is made', [], 'new'],
])('a brand’s list %s', async (_name, nodes, id) => {
  const request = async (document: unknown) =>
    String(document).includes('createList')
      ? { createList: list('new', Dkm) }
      : { lists: { nodes } };
  const made = findDefinition('lists.createBrandList')!.send({} as never, { request } as never);
  expect(await made).toMatchObject({ id });
});
