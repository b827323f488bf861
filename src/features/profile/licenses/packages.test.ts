/** @jest-environment node */
import { dependencies } from '../../../../package.json';
import packages from './packages.json';

test('whatever the app is built on is named: otherwise `npm run licenses` lists it anew', () => {
  const named = new Set(packages.map((entry) => entry.package));
  // Comparing the missing names with an empty list makes a failure print them. Only `dependencies`
  // count, not `devDependencies`.
  expect(Object.keys(dependencies).filter((name) => !named.has(name))).toEqual([]);
});
