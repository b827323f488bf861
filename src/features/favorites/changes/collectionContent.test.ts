import { onlineManager } from '@tanstack/react-query';
import { openChangesOf } from '@/app/cache/changes/wiring';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import { FAVORITES_KEYS } from '../data/queryKeys';
import { setInCollection } from './collectionContent';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));

test('offline, a collection counts what was put into it, and no longer what was taken out', () => {
  onlineManager.setOnline(false);
  openChangesOf('emma');
  const key = FAVORITES_KEYS.favoriteCollectionsWithProducts();
  const collections = ['party', 'picnic'].map((collectionId) => ({
    collectionId,
    itemCount: 3,
    products: null,
  }));
  client.setQueryData(key, { favoriteCollections: { nodes: collections } } as never);
  const put = (collectionId: string, isIn: boolean) => {
    setInCollection({
      collectionId,
      product: { technicalArticleNumber: '300100' } as never,
      isIn,
    });
    const shown = client.getQueryData(key) as {
      favoriteCollections: { nodes: { itemCount: number }[] };
    };
    return shown.favoriteCollections.nodes.map(({ itemCount }) => itemCount);
  };
  expect(put('party', true)).toEqual([4, 3]);
  expect(put('picnic', true)).toEqual([4, 4]);
  expect(put('party', false)).toEqual([3, 4]);
});
