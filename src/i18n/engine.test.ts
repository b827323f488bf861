/** @jest-environment node */
import {
  handleMissingTexts,
  isTextKey,
  showLanguage,
  translate,
  translateParts,
  type TextValues,
} from './engine';
import type { TextKey } from './textKey';

/**
 * Goes through the languages one at a time, since of overlapping `showLanguage` calls only the
 * last takes effect. The texts come back in the order English, French, Dutch, and Dutch stays on
 * screen afterwards.
 */
const inEveryLanguage = async (key: TextKey, values?: TextValues) => {
  const texts = [];
  for (const language of ['en', 'fr', 'nl'] as const) {
    await showLanguage(language);
    texts.push(translate(key, values));
  }
  return texts;
};

describe('the wording for a count or an account', () => {
  const points = 'EnergyStationFinder.EnergyStationSummary.AvailabilityCount';
  const results = 'dkm:Stores.PromotionsFilter.ButtonTitle';
  const receipts =
    'accessibility:Profile.DigitalReceiptsAndWarranties.Filter.receipts.NumberOfReceipts';
  const data = 'Profile.Privacy.MyData.RightOfDeletion.AlertPrimaryButton';
  const myData = 'Profile.Privacy.MenuCardTitle.MyData';

  // Each row ends with the patterns for English, French and Dutch. For a count of 0, a text with
  // the ending `_zero` goes first; without one the plural rule decides, which is "one" in French
  // and "other" in the other two. Full plural rules put a million in French under "many", and the
  // text must still read as a plural.
  test.each<[string, TextKey, TextValues, RegExp, RegExp, RegExp]>([
    ['own words for none', points, { count: 0 }, /^No re/, /^Aucun point/, /^Geen laadpunt/],
    [
      'zero is singular in French only',
      results,
      { count: 0 },
      /Results$/,
      /résultat$/,
      /resultaten$/,
    ],
    ['one', results, { count: 1 }, /1 result$/, /1 résultat$/, /1 resultaat$/],
    ['a million, a form of its own in French', results, { count: 1e6 }, /s$/, /résultats$/, /en$/],
    ['a plural without an ending', receipts, { count: 3 }, /3/, /3/, /3/],
    ['an account state', data, { context: 'registered' }, /my account$/, /mon compte/, /account/],
    [
      'an account state without words of its own',
      myData,
      { context: 'registered' },
      /^(?!Del)/,
      /./,
      /./,
    ],
  ])('%s', async (_case, key, values, en, fr, nl) => {
    expect(await inEveryLanguage(key, values)).toEqual([
      expect.stringMatching(en),
      expect.stringMatching(fr),
      expect.stringMatching(nl),
    ]);
  });
});

test('values go in as they are, and a value that was not passed leaves its place visible', async () => {
  await showLanguage('en');
  const key = 'pekto:ProductSearch.Autocorrect.Body';
  // The value holds a mark, a nesting call and the name of another placeholder. Were it read again
  // as a template, `{{autoCorrectedTo}}` would turn into the empty text passed for it; were it
  // escaped, "&" would become "&amp;".
  const searchTerm = '<0>$t(BottomNavTab.Home) {{autoCorrectedTo}} & co';
  expect(translate(key, { searchTerm, autoCorrectedTo: '' })).toContain(`'${searchTerm}'`);
  expect(translate(key, { searchTerm: 'x' })).toContain("'{{autoCorrectedTo}}");
});

test('marked words are told apart, whatever the values hold', async () => {
  await showLanguage('en');
  // The address sits inside slot 0 of the text. Filled in before the split, its "</0>" would close
  // the slot at once and leave "<b>" outside; filled in afterwards, it stays in one piece.
  expect(
    translateParts('Profile.SecureDevice.GetVerificationCode.BodyText', { email: '</0><b>' }),
  ).toEqual([{ words: "We'll send your verification code to " }, { words: '</0><b>', slot: 0 }]);
});

test('a text that does not exist shows its path and is reported once', async () => {
  await showLanguage('nl');
  const report = jest.fn();
  // This handling belongs to the module and stays in force for the tests below.
  handleMissingTexts({ fallbackLanguage: 'nl', show: (path) => `! ${path}`, report });
  const key = 'errors:Nowhere.Title';
  expect(isTextKey(key)).toBe(false);
  // @ts-expect-error: such a key doesn't compile either
  expect(translate(key, { count: 2 })).toBe('! Nowhere.Title');
  // Asks again, now without a count. The engine remembers reported keys for as long as the module
  // lives, so this adds no report.
  translate(key as TextKey);
  // The one report names the bare key, without a plural ending despite the count of 2, and the
  // `isTextKey` check has added none.
  expect(report.mock.calls).toEqual([[key]]);
});

test('of two languages chosen in quick succession the last one stays', async () => {
  // Both calls wait before they compare their language with the one wanted last, even if the texts
  // are already there. By then that is "nl", so the French call ends without changing anything.
  await Promise.all([showLanguage('fr'), showLanguage('nl')]);
  expect(translate('BottomNavTab.Profile')).toBe('Profiel');
});
