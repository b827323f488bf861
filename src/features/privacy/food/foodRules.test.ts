/*
 * Pins down two of the food rules: which consents `chooseConsents` sends for a set of chosen
 * codes, and which titles `summarize` puts into its text.
 */
import { chooseConsents, type Consent, summarize } from './foodRules';

/**
 * The cast allows for leaving out the remaining fields; these three are the ones that
 * `chooseConsents` reads.
 */
const consent = (consentCode: string, acceptStatus: boolean, serviceCode: string | null = null) =>
  ({ consentCode, acceptStatus, serviceCode }) as Consent;

// In the last case a is off and not chosen, yet it is sent as false because it has a service code.
// In the first case b is just as off but has none, and is left out.
test.each([
  ['gives what was chosen', [consent('a', false), consent('b', false)], ['a'], { a: true }],
  [
    'withdraws what was on',
    [consent('a', true), consent('b', false)],
    ['b'],
    { a: false, b: true },
  ],
  [
    'names every service',
    [consent('a', false, 's'), consent('b', false)],
    ['b'],
    { a: false, b: true },
  ],
])('a choice %s', (_name, consents, chosen, expected) => {
  // Comparing as an object ignores the order of the choices.
  const sent = chooseConsents(consents, chosen);
  expect(Object.fromEntries(sent.map((each) => [each.consentCode, each.acceptStatus]))).toEqual(
    expected,
  );
});

const preference = (title: string | null, checked: boolean) => ({
  id: String(title),
  title,
  checked,
  description: null,
  consents: null,
});

test('the summary names what is ticked, as far as it has a name', () => {
  const category = { categoryCode: 'c', categoryLabel: null, categoryDescription: null };
  const preferences = [preference('Vegan', true), preference('', true), preference('Nuts', false)];
  expect(
    summarize([
      { ...category, preferences },
      { ...category, preferences: null },
      { ...category, preferences: [preference('Milk', true)] },
    ]),
  ).toBe('Vegan, Milk');
});
