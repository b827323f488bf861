import { createTextSeal } from './textSeal';

test('a long text comes back whole, and only whole', () => {
  const seal = createTextSeal('k'.repeat(32));
  const text = 'crème 👩‍🍳 '.repeat(20_000);
  const sealed = seal.close(text, 'recipes');
  expect(seal.open(sealed, 'recipes')).toBe(text);

  const pieces = sealed.split('.');
  for (const changed of [pieces.toReversed(), pieces.slice(1), [...pieces, pieces[0]]]) {
    expect(() => seal.open(changed.join('.'), 'recipes')).toThrow();
  }
  expect(() => seal.open(sealed, 'lists')).toThrow();
});
