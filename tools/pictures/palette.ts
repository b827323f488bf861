/** The colours of the pictures: per brand its own scale, and what the brands share. */
import {
  dkmColors,
  pektoColors,
  petravaColors,
  riloColors,
  terraviColors,
  yeltoColors,
} from '../../src/theme/palettes.ts';

export type Brand = Record<
  'mist' | 'pale' | 'soft' | 'light' | 'main' | 'deep' | 'dark' | 'night',
  string
>;

/**
 * Takes the first three runs of digits as decimal channels and ignores a fourth, such as an
 * opacity. "rgb(0, 77, 146)" becomes #004d92. A colour already written in hex would be misread,
 * because its digits would be taken for decimals.
 */
const toHex = (color: string) =>
  `#${[...color.matchAll(/\d+/g)]
    .slice(0, 3)
    .map(([channel]) => Number(channel).toString(16).padStart(2, '0'))
    .join('')}`;

/**
 * The keys are joined from the scale and the step, as in `colorPrimary500`, and the eight steps
 * from 100 to 800 become the eight names from light to dark.
 */
const brand = (colors: Record<string, string>, scale = 'colorPrimary'): Brand => {
  // The `!` only quiets the type checker. A scale without one of these steps throws while this
  // module loads, which stops every script that imports it.
  const step = (name: string) => toHex(colors[scale + name]!);
  return {
    mist: step('100'),
    pale: step('200'),
    soft: step('300'),
    light: step('400'),
    main: step('500'),
    deep: step('600'),
    dark: step('700'),
    night: step('800'),
  };
};

export const YELTO = brand(yeltoColors);
export const DKM = brand(dkmColors);
export const PEKTO = brand(pektoColors);
export const RILO = brand(riloColors);
export const TERRAVI = brand(terraviColors);
export const PETRAVA = brand(petravaColors);
/**
 * The greys come from the same brand's colours, read through its other scale.
 */
export const NEUTRAL = brand(yeltoColors, 'colorNeutral');

export const WHITE = '#FFFFFF';
export const CREAM = '#FFF9F1';
export const PAPER = '#F3F4FA';
export const LINE = '#D5D9E6';
export const INK = '#2E3B56';
export const SLATE = '#63708A';
export const WOOD = '#D9A066';
export const WOOD_DARK = '#B97F49';
export const KRAFT = '#E3B98A';
export const KRAFT_DARK = '#CF9F6C';
export const LEAF = '#3FA66B';
export const LEAF_DARK = '#25825A';
export const LEAF_LIGHT = '#8CCB7B';
export const SUN = '#FFCE5C';
export const CORAL = '#F2705E';
export const ROSE = '#F6A5A0';
export const PLUM = '#7A5C9E';
export const LIME = '#9CC923';
export const GREEN = '#009A3E';
export const RED = '#E62D32';

export const SKIN = {
  fair: '#F9D2B8',
  warm: '#EDB48E',
  olive: '#D49A6F',
  brown: '#A66B45',
  deep: '#7A4A30',
};
export const HAIR = {
  black: '#2B2533',
  brown: '#5C3B2E',
  chestnut: '#8A4F32',
  blond: '#E2B15B',
  red: '#C4572F',
  grey: '#B4B8C6',
};
