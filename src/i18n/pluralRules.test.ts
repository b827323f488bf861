/** @jest-environment node */
import { completePluralRules } from './pluralRules';

test('the stand-in picks what a complete engine would', () => {
  const complete = Intl.PluralRules;
  // `completePluralRules` leaves existing rules alone, so they have to go before it will put in
  // its own.
  Reflect.deleteProperty(Intl, 'PluralRules');
  completePluralRules();
  const standIn = Intl.PluralRules;
  // The full rules return before anything is compared, as `Intl` is shared with whatever else runs
  // here.
  Object.assign(Intl, { PluralRules: complete });

  expect(standIn).not.toBe(complete);
  // The fractions and zero tell the languages apart: 1.5 is "one" in French and "other" in English
  // and Dutch.
  const choices = (Rules: typeof complete) =>
    ['en', 'fr', 'nl'].map((language) =>
      [0, 0.5, 1, 1.5, 2, 11].map((count) => new Rules(language).select(count)),
    );
  expect(choices(standIn)).toEqual(choices(complete));
});
