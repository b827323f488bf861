/** @jest-environment node */
import commonEn from './en';
import brandsEn from './en/brands';
import commonFr from './fr';
import brandsFr from './fr/brands';
import commonNl from './nl';
import brandsNl from './nl/brands';

/**
 * The brand file comes second, so its namespaces replace those of the same name from the common
 * file whole, not key by key. A replaced namespace keeps its place, so all three languages list
 * their namespaces in one order.
 */
const en = { ...commonEn, ...brandsEn };
const fr = { ...commonFr, ...brandsFr };
const nl = { ...commonNl, ...brandsNl };

/** Where the wording differs: the screen passes every value and draws every link that one of them uses. */
const DIFFERENT_MARKS = new Set([
  'accessibility:Profile.Receipts.Overview.Digital.Subtitle.NumberOfFilters_one',
  'accessibility:Profile.Receipts.Overview.Digital.Subtitle.NumberOfReceipts_one',
  'app:Recipe.Detail.Tabs.Ingredients.AddToList.Dkm.SuccessScreen.DescriptionFromMealplanner.MaxAmount',
  'app:Recipe.Detail.Tabs.Ingredients.AddToBasket.SuccessScreen.DescriptionFromMealplanner.MaxAmount',
  'dkm:TransversalListToDKMList.Steps.Success.Body',
  'pekto:ProductSearch.Autocorrect.Body',
]);

/**
 * Blanks inside the braces go first, so "{{ n }}" equals "{{n}}". Repeats count once, and sorting
 * lets each language use its own word order: "See <0>{{ n }}</0>" gives "</0>", "<0>", "{{n}}". A
 * text without marks gives an empty list.
 */
const marksOf = (text: string) =>
  [
    ...new Set(text.replaceAll(/\s+(?=\}\})|(?<=\{\{)\s+/g, '').match(/\{\{.*?\}\}|<\/?\d>/g)),
  ].toSorted();

const marksByKey = (language: Record<string, Record<string, string>>) =>
  Object.entries(language).flatMap(([namespace, texts]) =>
    Object.entries(texts).map(([path, text]) => {
      const key = `${namespace}:${path}`;
      // A listed key stands alone, so it must still exist and keep its place.
      return [key, ...(DIFFERENT_MARKS.has(key) ? [] : marksOf(text))].join(' ');
    }),
  );

test.each([
  ['fr', fr],
  ['nl', nl],
])(
  '%s holds the same keys, placeholders and marked words as English, in the same order',
  (_code, language) => {
    expect(marksByKey(language)).toEqual(marksByKey(en));
  },
);

test('no line of a French text begins with a mark that has a blank before it', () => {
  // Only a plain blank matches; the no-break one that joinMarks puts in does not. The words before
  // it show up in the failure.
  expect(JSON.stringify(fr).match(/\S+ [?!:;»]/g)).toBeNull();
});

test.each([
  ['en', en],
  ['fr', fr],
  ['nl', nl],
])(
  'no %s text opens a gap, with a line break at its end or two blanks in a row',
  (_code, language) => {
    // In JSON a line break is a backslash and an "n", and a quote bounds the text, so this finds
    // breaks at either end.
    expect(JSON.stringify(language).match(/[^"]*(?:"\\n|\\n\s*")/g)).toBeNull();
    expect(JSON.stringify(language).match(/[^" ]+ {2,}[^" ]+/g)).toBeNull();
  },
);
