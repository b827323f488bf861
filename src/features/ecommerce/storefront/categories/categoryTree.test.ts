import { flatCategoryListToHierarchy, type FlatCategory } from './categoryTree';

const category = (id: string, parentIdsV2: string[], subCategoriesIds: string[]): FlatCategory => ({
  id,
  categoryName: id,
  parentIdsV2,
  subCategoriesIds,
});

const ALL = [
  category('apples', ['fruit', 'offers'], []),
  category('pears', ['fruit'], []),
  category('new', ['fruit'], []),
  category('fruit', [], ['pears', 'apples']),
  category('offers', [], []),
  category('lost', ['gone'], []),
  category('found', ['gone'], []),
];

test.each([
  ['the first level as it comes', undefined, ['fruit', 'offers']],
  ['the first level for an empty id', '', ['fruit', 'offers']],
  [
    'parts as their parent orders them, after what it does not know',
    'fruit',
    ['new', 'pears', 'apples'],
  ],
  ['a part of two categories in the second too', 'offers', ['apples']],
  ['parts of a category that is not in the list', 'gone', ['lost', 'found']],
  ['nothing for one without parts', 'pears', []],
])('%s', (_case, parentId, expected) => {
  expect(flatCategoryListToHierarchy(ALL, parentId).map(({ id }) => id)).toEqual(expected);
});
