/** The names under which the font files are loaded. Android cuts the medium one's name short, so it is spelt so everywhere. */
export const FontFaces = {
  bold: 'NeueHaasDisplay-Bold',
  medium: 'NeueHaasDisplay-Mediu',
  regular: 'NeueHaasDisplay-Roman',
} as const;
