/** @jest-environment node */
import { PRODUCTS } from './products.ts';
import { correctTerm, searchProducts } from './productSearch.ts';

test.each([
  ['melk', /melk$/],
  ['milk', /melk$/],
  ['pasta', /penne|Spaghetti|tagliatelle/],
  ['rijst', /rijst$/],
  ['ei', /eieren$/],
  ['oeuf', /eieren$/],
  ['tomaat', /tomaten$/],
  ['kip', /^Kip/],
  ['ham', /^Gekookte ham$/],
  ['wijn rood', /^Rode wijn/],
  ['verse melk', /melk$/],
  ['banaan', /^Bananen$/],
  ['zout', /^Zeezout$/],
  ['wc-papier', /^Toiletpapier$/],
  ['melkk', /melk$/],
  ['yogurt', /^Yoghurt/],
  ['chocolde', /chocolade/i],
  ['Harvel spaghetti', /^Spaghetti$/],
  ['Merkloos wortelen 1 kg', /wortelen$/i],
])('who types “%s” finds %s first', (term, name) => {
  const [first, second] = searchProducts(PRODUCTS, term);
  expect(first?.name.nl).toMatch(name);
  // With a single hit the first is checked twice, so a row doesn't need two products. No hit at
  // all fails, since toMatch refuses undefined.
  expect(second?.name.nl ?? first?.name.nl).toMatch(name);
});

test('who looks for an alternative to an article finds other brands after it', () => {
  const found = searchProducts(PRODUCTS, 'Plenko Kristalsuiker 1 kg');
  // The size at the end makes the term an article, so "Plenko" need not match. It still counts in
  // the distance, 9 at most where it is absent, which keeps Harvel second.
  expect(found.map(({ brand, name }) => `${brand} ${name.nl}`)).toEqual([
    'Plenko Kristalsuiker',
    'Harvel Kristalsuiker',
  ]);
});

test('organic products are found by that word', () => {
  const found = searchProducts(PRODUCTS, 'bio melk');
  expect(found[0]?.name.nl).toMatch(/melk$/);
  // `every` also holds for an empty list; the line above rules that out.
  expect(found.every(({ maker }) => maker === 'b')).toBe(true);
});

test('a star stands for everything', () => {
  expect(searchProducts(PRODUCTS, '*')).toHaveLength(PRODUCTS.length);
});

test.each([
  ['yogurt natuur', 'yoghurt natuur'],
  ['yoghurt', null],
  ['xylofoon', null],
])('“%s” is corrected to %s', (term, corrected) => {
  // Null covers both a word that is already known and one that nothing in the vocabulary comes
  // near.
  expect(correctTerm(PRODUCTS, term)).toBe(corrected);
});
