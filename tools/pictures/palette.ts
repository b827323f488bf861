/** The colours of the pictures: per brand its own scale, and what the brands share. */

export type Brand = {
  mist: string;
  pale: string;
  soft: string;
  light: string;
  main: string;
  deep: string;
  dark: string;
  night: string;
};

const brand = (
  mist: string,
  pale: string,
  soft: string,
  light: string,
  main: string,
  deep: string,
  dark: string,
  night: string,
): Brand => ({
  mist,
  pale,
  soft,
  light,
  main,
  deep,
  dark,
  night,
});

export const YELTO = brand(
  '#E5F7F5',
  '#CCEEEC',
  '#80D5CF',
  '#4CC4BB',
  '#00AB9E',
  '#009A8E',
  '#008077',
  '#00564F',
);
export const DKM = brand(
  '#FEF1EA',
  '#FDE4D5',
  '#FABB96',
  '#F8A06C',
  '#F5782D',
  '#DC6C29',
  '#B85A22',
  '#7B3C17',
);
export const PEKTO = brand(
  '#E5EEF6',
  '#CCDDEC',
  '#80AAD0',
  '#4C88BE',
  '#0055A2',
  '#004D92',
  '#004079',
  '#002B51',
);
export const RILO = brand(
  '#E5EBF6',
  '#CCD8ED',
  '#809DD2',
  '#4C77BF',
  '#003CA4',
  '#003694',
  '#002D7B',
  '#001E52',
);
export const TERRAVI = brand(
  '#EBF1F8',
  '#D7E2F1',
  '#9BB7DB',
  '#739ACD',
  '#376FB7',
  '#3164A5',
  '#295389',
  '#1B375B',
);
export const PETRAVA = brand(
  '#E5EFF1',
  '#CCDFE3',
  '#80AFBA',
  '#4D8E9E',
  '#005E75',
  '#005569',
  '#004658',
  '#002F3A',
);
export const NEUTRAL = brand(
  '#F3F4FA',
  '#E2E4ED',
  '#BBC1D3',
  '#9FAAC0',
  '#818DA5',
  '#63708A',
  '#48526D',
  '#2E3B56',
);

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
