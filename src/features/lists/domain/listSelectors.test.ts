import type { GetShoppingListQuery } from '@/api/schema';
import { getQueryVariables } from './listQueryVariables';
import { selectTextListItemByDescription } from './listSelectors';

const item = (id: string, description: string, technicalArticleNumber?: string) => ({
  id,
  description,
  product: technicalArticleNumber === undefined ? null : { technicalArticleNumber },
});
const answer = {
  list: { items: [item('old', 'Zout'), item('product', 'Melk', '7'), item('text', ' melk ', '')] },
} as GetShoppingListQuery;

test.each([
  ['MELK', 'text'],
  ['zout', undefined],
  ['', undefined],
])('the words "%s" are found in item %s', (words, id) => {
  expect(selectTextListItemByDescription(words)(answer)?.id).toBe(id);
});

test.each([
  ['dkm', { id: 'x', placeId: 'gent', ensignCountryCode: 'HarvelBelgium' }],
  ['rilo', { id: 'x', placeId: 'gent', ensignCountryCode: 'HarvelBelgium' }],
  ['transversal', { id: 'x' }],
  [undefined, { id: 'x' }],
] as const)('a list of kind %s is asked for with %j', (subType, variables) => {
  expect(getQueryVariables('x', subType, 'gent')).toEqual(variables);
});
