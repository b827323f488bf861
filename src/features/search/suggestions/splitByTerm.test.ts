/*
 * Writes each run that matches in square brackets and joins them all, so one string shows where
 * the cuts fall and that no letter gets lost.
 */
import { splitByTerm } from './splitByTerm';

test.each([
  ['Apple juice', 'app', '[App]le juice'],
  ['halfvolle melk', 'melk', 'halfvolle [melk]'],
  ['halfvolle melk', 'melk ', 'halfvolle [melk]'],
  ['banana', 'an', 'b[an][an]a'],
  ['1.5 l (six)', '(s', '1.5 l [(s]ix)'],
  ['1x5 l', '1.5', '1x5 l'],
  ['melk', '', 'melk'],
  ['İzmir figs', 'figs', 'İzmir figs'],
])('%s, looking for "%s"', (text, term, expected) => {
  const runs = splitByTerm(text, term);
  expect(runs.map((run) => (run.isMatch ? `[${run.text}]` : run.text)).join('')).toBe(expected);
});
