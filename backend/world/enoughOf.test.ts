import { enoughOf } from './enoughOf.ts';
import { fullName, PRODUCTS } from './products.ts';

test.each([
  ['Terravi Gepelde tomaten 400 g', '933,33 g gepelde tomaten', 3, 'Piece'],
  ['Harvel Halfvolle melk 1 L', '250 ml halfvolle melk', 1, 'Piece'],
  ['Harvel Bleekselder 1 st', '2 stengels bleekselder', 1, 'Piece'],
  ['Plenko Gemengd gehakt 1 kg', '350 g gemengd gehakt', 0.5, 'Weight'],
])('enough of %s for %s', (name, line, quantity, unit) => {
  const product = PRODUCTS.find((each) => fullName(each, 'nl') === name)!;
  expect(enoughOf(product, line)).toEqual({ quantity, unit });
});
