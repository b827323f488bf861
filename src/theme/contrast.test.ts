/** @jest-environment node */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { baseTheme, brandThemes, darkTheme, lightTheme, type ThemeName } from './colorSets';
import { getPrimaryWords, getReadablePrimary } from './readablePrimary';
import { getTheme } from './theme';
import { getWordsOn } from './wordsOn';

type Colors = Record<string, string>;
type Pair = readonly [text: string, background: string];

/** The pairs that the component kit draws: body texts, buttons, links and messages. */
const NEUTRAL_PAIRS: Pair[] = [
  ...[
    'colorNeutral900',
    'colorNeutral800',
    'colorNeutral700',
    'colorNeutral600',
    'colorNeutral500',
  ].flatMap((text) =>
    ['colorNeutral000', 'colorNeutral100'].map((background): Pair => [text, background]),
  ),
  ['errorForeground', 'colorNeutral000'],
  ['errorForeground', 'errorBackground'],
  ['warningForeground', 'colorNeutral000'],
  ['warningForeground', 'warningBackground'],
  ['colorNeutral000', 'errorForeground'],
  ['colorNeutral000', 'colorError500'],
  ['colorNeutral000', 'colorSuccess500'],
  ['colorNeutral000', 'colorWarning500'],
  ['colorNeutral400', 'colorNeutral000'],
  ['featureCardTitleTextColor', 'featureCardBackground'],
  ['featureCardDescriptionTextColor', 'featureCardBackground'],
];
const BRAND_PAIRS: Pair[] = [
  ['colorNeutral000', 'colorPrimary500'],
  ['colorPrimary500', 'colorNeutral000'],
  ['colorPrimary500', 'colorNeutral100'],
  ['colorPrimary500', 'colorPrimary050'],
  ['colorPrimary600', 'colorNeutral000'],
  ['colorPrimary600', 'colorPrimary100'],
  ['colorNeutral100', 'colorPrimary600'],
  ['colorNeutral200', 'colorPrimary600'],
];
/** What texts of ordinary size need; large ones (24, or 18 in a heavy face) get by with 3. */
const WCAG_AA = 4.5;

const toLinear = (value: number) =>
  value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;

function luminance(color: string) {
  const [red = 0, green = 0, blue = 0] = color
    .match(/\d+/g)!
    .map((value) => toLinear(Number(value) / 255));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function contrast(first: string, second: string) {
  const [dark = 0, light = 0] = [luminance(first), luminance(second)].toSorted((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

function listFailures() {
  const schemes = { light: lightTheme, dark: darkTheme };
  return Object.entries(schemes).flatMap(([scheme, roles]) => {
    const check = (name: string, palette: Colors, pairs: Pair[]) => {
      const colors: Colors = { ...baseTheme, ...palette, ...roles };
      return pairs.flatMap(([text, background]) => {
        const ratio = contrast(colors[text] ?? '', colors[background] ?? '');
        return ratio < WCAG_AA
          ? [`| ${name} | ${scheme} | \`${text}\` | \`${background}\` | ${ratio.toFixed(2)} |`]
          : [];
      });
    };
    return [
      ...check('all', {}, NEUTRAL_PAIRS),
      ...Object.entries(brandThemes).flatMap(([name, palette]) =>
        check(name, palette, BRAND_PAIRS),
      ),
    ];
  });
}

test('the README lists exactly the pairs that are too faint', () => {
  const listed = readFileSync(join(__dirname, 'README.md'), 'utf8')
    .split('\n')
    .map((line) => line.replaceAll(/ +/g, ' '))
    .filter((line) => /^\| \w+ \| (light|dark) \|/.test(line));
  expect(listed).toEqual(listFailures());
});

test.each(Object.keys(brandThemes) as ThemeName[])(
  'words in and on the colour of %s can be read',
  (brand) => {
    const light = getTheme(brand, false).colors;
    const dark = getTheme(brand, true).colors;
    expect(contrast(getReadablePrimary(light, false), light.colorNeutral000)).toBeGreaterThan(
      WCAG_AA,
    );
    expect(contrast(getPrimaryWords(dark, true), dark.colorNeutral000)).toBeGreaterThan(WCAG_AA);
    const ground = dark.colorPrimary500;
    expect(contrast(getWordsOn(ground, dark, true), ground)).toBeGreaterThan(WCAG_AA);
  },
);
