import { enoughOf } from './enoughOf.ts';
import { fullName, PRODUCTS } from './products.ts';

test.each([
  ['Terravi Gepelde tomaten 400 g', '933,33 g gepelde tomaten', 3, 'Piece'],
  ['Harvel Halfvolle melk 1 L', '250 ml halfvolle melk', 1, 'Piece'],
  ['Harvel Bleekselder 1 st', '2 stengels bleekselder', 1, 'Piece'],
  ['Harvel Aubergine 1 st', '3 aubergines', 3, 'Piece'],
  ['Terravi Avocado 2 st', '3 avocado’s', 2, 'Piece'],
  ['Harvel Appel Jonagold 1 kg', '5 pommes', 1, 'Weight'],
  ['Harvel Appel Jonagold 1 kg', '1 appel', 0.2, 'Weight'],
  ['Harvel Bloemkool 1 st', '4 cuillères à soupe chou-fleur', 1, 'Piece'],
  ['Harvel Kipfilet 500 g', '3 kipfilets', 1, 'Piece'],
  ['Plenko Gemengd gehakt 1 kg', '350 g gemengd gehakt', 0.5, 'Weight'],
])('enough of %s for %s', (name, line, quantity, unit) => {
  const product = PRODUCTS.find((each) => fullName(each, 'nl') === name)!;
  expect(enoughOf(product, line)).toEqual({ quantity, unit });
});
