import type { Change } from '@/app/cache/changes/change';
import { findDefinition } from '@/app/cache/changes/kinds';
import { createOrder } from '@/app/cache/changes/order';
import './collectionContent';

const put = (id: string, collectionId: string, isIn = true): Change => ({
  id,
  kind: 'favorites.setInCollection',
  input: { collectionId, isIn, product: { technicalArticleNumber: '300100' } },
});

test('a product goes into each chosen collection, and the last word on one of them counts', () => {
  const { findReplaced } = createOrder(findDefinition);
  const waiting = [put('1', 'breakfast'), put('2', 'party')];
  expect(findReplaced(waiting, put('3', 'picnic'))).toEqual([]);
  expect(findReplaced(waiting, put('3', 'party', false))).toEqual([waiting[1]]);
});
