/**
 * The lettered marks: shops of the group, payment means, carriers, fuels and scores.
 * All are neutral signs of our own; none follows the logo of a company.
 */
import type { IconSource } from '../../src/theme/icons/iconSource.ts';
import {
  dkmColors,
  nordoColors,
  pektoColors,
  petravaColors,
  riloColors,
  terraviColors,
  yeltoColors,
} from '../../src/theme/palettes.ts';
import { yeltoShape } from '../pictures/props.ts';
import { STROKE_WIDTH } from './style.ts';
import { shapes } from './shapes.ts';

const drawing = (content: string, width = 24, height = 24) =>
  `<svg viewBox="0 0 ${width} ${height}" fill="none" stroke-width="${STROKE_WIDTH}" stroke-linecap="round" stroke-linejoin="round">${content}</svg>`;
/** One shape in the icon's colour, in which whatever follows the first path is a hole. */
const stencil = (content: string) =>
  `<svg viewBox="0 0 24 24" data-stencil="" fill="currentColor">${content}</svg>`;

const CAPITAL_HEIGHT = 0.7;
type Lettering = { x?: number; y?: number; size: number; fill?: string; weight?: number };

/** Writes a text around the point given. */
const write = (
  text: string,
  { x = 12, y = 12, size, fill = 'currentColor', weight = 800 }: Lettering,
) =>
  `<text x="${x}" y="${y + (size * CAPITAL_HEIGHT) / 2}" text-anchor="middle" font-size="${size}" font-weight="${weight}" fill="${fill}">${text}</text>`;

const fill = (d: string, color = 'currentColor') => `<path d="${d}" fill="${color}"/>`;
const line = (content: string) => `<g stroke="currentColor">${content}</g>`;

// The shops of the group

type Brand = {
  name: string;
  letters: string;
  color: string;
  shape: string;
  size?: number;
  y?: number;
};

const YELTO_OUTLINE = /d="([^"]*)"/.exec(yeltoShape(20, ''))?.[1] ?? '';
const yeltoOutline = (size: number, x: number, y: number, opacity = 1) =>
  `<path transform="translate(${x} ${y}) scale(${size / 20})" d="${YELTO_OUTLINE}" opacity="${opacity}"/>`;
const YELTO_LETTER =
  'M16.36 8.88L11.53 17.06A1.18 1.18 0 0 1 9.5 15.86L10.95 13.41L8.04 8.92A1.18 1.18 0 0 1 10.01 7.64L12.29 11.14L14.33 7.68A1.18 1.18 0 0 1 16.36 8.88Z';

const brands = {
  cradlo: { name: 'Cradlo', letters: 'C', color: '#C2447E', shape: shapes.heart, y: 11 },
  harvel: {
    name: 'Harvel',
    letters: 'H',
    color: dkmColors.colorPrimary500,
    shape: shapes.house,
    y: 13.5,
  },
  harvelGroup: { name: 'Harvel', letters: 'HG', color: '#63708A', shape: shapes.tile, size: 10 },
  kba: { name: 'Academy', letters: 'KBA', color: '#48526D', shape: shapes.hexagon, size: 7.5 },
  medivo: { name: 'Medivo', letters: 'M', color: '#1E8F4E', shape: shapes.cross, size: 10 },
  nordo: {
    name: 'Nordo',
    letters: 'N',
    color: nordoColors.colorPrimary500,
    shape: shapes.shield,
    y: 11.5,
  },
  pektoDeals: {
    name: 'Deals',
    letters: '%',
    color: pektoColors.colorPrimary500,
    shape: shapes.tag,
    y: 13,
    size: 10,
  },
  petrava: {
    name: 'Petrava',
    letters: '24',
    color: petravaColors.colorPrimary500,
    shape: shapes.drop,
    y: 14,
    size: 10,
  },
  pikwell: {
    name: 'Pikwell',
    letters: 'P',
    color: pektoColors.colorPrimary500,
    shape: shapes.bag,
    y: 15,
    size: 11,
  },
  rilo: { name: 'Rilo', letters: 'R', color: riloColors.colorPrimary500, shape: shapes.hexagon },
  terravi: {
    name: 'Terravi',
    letters: 'T',
    color: terraviColors.colorPrimary500,
    shape: shapes.leaf,
  },
  ulvar: { name: 'Ulvar', letters: 'U', color: '#2F6B4F', shape: shapes.disc },
  vinoteq: { name: 'Vinoteq', letters: 'V', color: '#7B1F3A', shape: shapes.drop, y: 14 },
  wondrix: { name: 'Wondrix', letters: 'W', color: '#6B45A8', shape: shapes.burst, size: 10.5 },
  wrenna: { name: 'Wrenna', letters: 'W', color: '#8A6420', shape: shapes.disc, size: 11 },
  zovin: { name: 'Zovin', letters: 'Z', color: '#0B7285', shape: shapes.diamond, size: 11 },
} satisfies Record<string, Brand>;

const letter = ({ letters, size = 12.5, y = 12 }: Brand, color?: string) =>
  write(letters, { y, size, fill: color });

/** The shop's sign in one colour. */
const sign = (brand: Brand) => stencil(fill(brand.shape) + letter(brand));

const TILE = 'M5 0h14a5 5 0 0 1 5 5v14a5 5 0 0 1-5 5H5a5 5 0 0 1-5-5V5a5 5 0 0 1 5-5Z';

/** The sign on a tile in the shop's colour, for maps and rows. */
const badge = (brand: Brand) =>
  drawing(
    fill(TILE, toHex(brand.color)) +
      `<g transform="translate(3.6 3.6) scale(0.7)">${fill(brand.shape, 'white')}${letter(brand, toHex(brand.color))}</g>`,
  );

/** The tile with the whole name, for cards with more room. */
const nameBadge = ({ name, color }: Brand, language?: string) =>
  drawing(
    fill(TILE, toHex(color)) +
      write(name, {
        size: 33 / Math.max(name.length, 5),
        y: language ? 10.5 : 12,
        fill: 'white',
        weight: 700,
      }) +
      (language ? write(language, { size: 4.5, y: 16.5, fill: 'white', weight: 600 }) : ''),
  );

/** The palettes write rgba(…), which the renderer wouldn't keep as it is. */
function toHex(color: string) {
  const [red, green, blue] = color.match(/[\d.]+/g)?.map(Number) ?? [];
  if (color.startsWith('#') || blue === undefined) return color;
  return `#${[red, green, blue].map((part) => Number(part).toString(16).padStart(2, '0')).join('')}`;
}

// Payment, carriers, fuels

const card = (letters: string, size: number) =>
  drawing(line('<rect x="2" y="5" width="20" height="14" rx="2.5"/>') + write(letters, { size }));

/** Meal vouchers and lottery tickets have a notch at both ends. */
const voucher = (letters: string, size: number) =>
  drawing(
    line(
      '<path d="M4 5h16a2 2 0 0 1 2 2v2.5a2.5 2.5 0 0 0 0 5V17a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2v-2.5a2.5 2.5 0 0 0 0-5V7a2 2 0 0 1 2-2Z"/>',
    ) + write(letters, { size }),
  );

const parcel = (letters: string, size: number) =>
  drawing(
    line('<rect x="3" y="3" width="18" height="18" rx="2.5"/><path d="M9 3v4.5h6V3"/>') +
      write(letters, { size, y: 14.5 }),
  );

/** Pumps in all of Europe carry these: a circle for petrol, a square for diesel, a diamond for gas. */
const petrol = (letters: string, size: number) =>
  drawing(line('<circle cx="12" cy="12" r="9.5"/>') + write(letters, { size }));
const diesel = (letters: string, size: number) =>
  drawing(line('<rect x="3" y="3" width="18" height="18" rx="2"/>') + write(letters, { size }));
const gas = (letters: string, size: number) =>
  drawing(
    line(
      '<path d="M11 2.4a1.4 1.4 0 0 1 2 0L21.6 11a1.4 1.4 0 0 1 0 2L13 21.6a1.4 1.4 0 0 1-2 0L2.4 13a1.4 1.4 0 0 1 0-2Z"/>',
    ) + write(letters, { size }),
  );

// Scores

const GRADES = ['A', 'B', 'C', 'D', 'E'] as const;
type Grade = (typeof GRADES)[number];
const INK = '#1B1F27';
const GREY = '#9FAAC0';
const PALE = '#E2E4ED';
const gradeColor = (grade: Grade) => toHex(yeltoColors[`colorEcoScore${grade}`]);
/** White letters are too faint on the three light grades. */
const gradeInk = (grade: Grade) => (grade === 'A' || grade === 'E' ? 'white' : INK);

const gradeTile = (grade?: Grade) =>
  drawing(
    fill(shapes.tile, grade ? gradeColor(grade) : PALE) +
      (grade
        ? write(grade, { size: 13, fill: gradeInk(grade) })
        : `<path d="M8.5 12h7" stroke="${GREY}" stroke-width="2.5"/>`),
  );

const BAR = { width: 88, height: 56, left: 4, right: 84, top: 17, side: 22, corner: 5 };
const MARKER_WIDTH = 28;

/**
 * Five steps in a row. The product's own stands out, on a shape that tells the two scores apart.
 * Without a grade the shape is there as well, grey and with a dash.
 */
function scale(marker: (x: number, color: string) => string, own?: Grade) {
  const { left, right, top, side, corner, width, height } = BAR;
  const marked = own ?? 'C';
  const narrow = (right - left - MARKER_WIDTH) / 4;
  let x = left;
  const steps = GRADES.map((grade, index) => {
    const start = x;
    const stepWidth = grade === marked ? MARKER_WIDTH : narrow;
    x += stepWidth;
    const center = start + stepWidth / 2;
    if (grade === own)
      return (
        marker(center, gradeColor(grade)) +
        write(grade, { x: center, y: 28, size: 25, fill: gradeInk(grade) })
      );
    if (grade === marked)
      return (
        marker(center, GREY) + `<path d="M${center - 5} 28h10" stroke="white" stroke-width="4"/>`
      );
    const [before, after] = [index === 0 ? corner : 0, index === 4 ? corner : 0];
    return (
      fill(bar(start, top, stepWidth, side, before, after), own ? gradeColor(grade) : PALE) +
      write(grade, {
        x: center,
        y: 28,
        size: 10.5,
        weight: 700,
        fill: own ? gradeInk(grade) : GREY,
      })
    );
  });
  return drawing(steps.join(''), width, height);
}

/** A rectangle whose left and right corners are rounded apart. */
const bar = (x: number, y: number, width: number, height: number, left: number, right: number) =>
  `M${x + left} ${y}h${width - left - right}a${right} ${right} 0 0 1 ${right} ${right}v${height - 2 * right}a${right} ${right} 0 0 1 ${-right} ${right}h${left + right - width}a${left} ${left} 0 0 1 ${-left} ${-left}v${2 * left - height}a${left} ${left} 0 0 1 ${left} ${-left}Z`;

const pillMarker = (x: number, color: string) =>
  `<rect x="${x - 12.5}" y="8" width="25" height="40" rx="8" fill="${color}"/>`;
const leafMarker = (x: number, color: string) =>
  `<path transform="translate(${x - 12.5} 8)" d="M3 0h7c9 0 15 8 15 18v19a3 3 0 0 1-3 3h-7C6 40 0 32 0 22V3a3 3 0 0 1 3-3Z" fill="${color}"/>`;

const grades = Object.fromEntries(
  GRADES.flatMap((grade) => [
    [`Score${grade}`, gradeTile(grade)],
    [`ScoreEcoscore${grade}`, scale(leafMarker, grade)],
    [`ScoreNutriscore${grade}`, scale(pillMarker, grade)],
  ]),
);

export const marks: Partial<Record<IconSource, string>> = {
  ShopCradlo: sign(brands.cradlo),
  ShopHarvel: sign(brands.harvel),
  ShopHarvelGroupAcademy: sign(brands.harvelGroup),
  ShopKba: sign(brands.kba),
  ShopMedivo: sign(brands.medivo),
  ShopNordo: sign(brands.nordo),
  ShopPektoDeals: sign(brands.pektoDeals),
  ShopPetrava24: sign(brands.petrava),
  ShopPikwell: sign(brands.pikwell),
  ShopRilo: sign(brands.rilo),
  ShopTerravi: sign(brands.terravi),
  ShopWondrix: sign(brands.wondrix),
  ShopWrenna: sign(brands.wrenna),
  ShopYelto: stencil(
    fill(YELTO_OUTLINE).replace('<path', '<path transform="translate(12 12)"') + fill(YELTO_LETTER),
  ),
  ShopZovin: sign(brands.zovin),
  ShopZovinFr: nameBadge(brands.zovin, 'FR'),
  ShopZovinNl: nameBadge(brands.zovin, 'NL'),

  LogoBadgedCradlo: badge(brands.cradlo),
  LogoBadgedCradloNew: nameBadge(brands.cradlo),
  LogoBadgedHarvel: badge(brands.harvel),
  LogoBadgedHarvelGroup: badge(brands.harvelGroup),
  LogoBadgedKba: badge(brands.kba),
  LogoBadgedKbaNew: nameBadge(brands.kba),
  LogoBadgedNordo: badge(brands.nordo),
  LogoBadgedNordoNew: nameBadge(brands.nordo),
  LogoBadgedPekto: badge(brands.pikwell),
  LogoBadgedPektoDeals: badge(brands.pektoDeals),
  LogoBadgedPetrava24: badge(brands.petrava),
  LogoBadgedRilo: badge(brands.rilo),
  LogoBadgedRiloNew: nameBadge(brands.rilo),
  LogoBadgedTerravi: badge(brands.terravi),
  LogoBadgedTerraviNew: nameBadge(brands.terravi),
  LogoBadgedUlvar: badge(brands.ulvar),
  LogoBadgedVinoteqFr: nameBadge(brands.vinoteq, 'Vins'),
  LogoBadgedVinoteqNl: nameBadge(brands.vinoteq, 'Wijnen'),
  LogoBadgedWondrix: badge(brands.wondrix),
  LogoBadgedWondrixNew: nameBadge(brands.wondrix),
  LogoBadgedWrenna: badge(brands.wrenna),
  LogoBadgedYelto: drawing(
    fill(TILE, toHex(yeltoColors.colorPrimary500)) +
      `<g transform="translate(3.6 3.6) scale(0.7)"><path transform="translate(12 12)" d="${YELTO_OUTLINE}" fill="white"/>${fill(YELTO_LETTER, toHex(yeltoColors.colorPrimary500))}</g>`,
  ),
  LogoBadgedZovin: badge(brands.zovin),
  LogoFreeFormHarvelGroupGray: drawing(
    `<g transform="translate(0 2) scale(0.83)">${fill(shapes.house, GREY)}${letter(brands.harvel, 'white')}</g>` +
      write('Harvel Group', { x: 75, y: 12.5, size: 16.5, weight: 700, fill: GREY }),
    128,
  ),
  LogoFreeFormPektoDisabled: sign(brands.pikwell).replaceAll('currentColor', GREY),
  LogoFreeFormPetrava24Wide: drawing(
    `<g transform="translate(0 2) scale(1.2)">${fill(shapes.drop, toHex(brands.petrava.color))}${letter(brands.petrava, 'white')}</g>` +
      write('Petrava', { x: 73, y: 17, size: 22, weight: 800, fill: toHex(brands.petrava.color) }),
    120,
    32,
  ),
  LogoMinimalPetrava24: stencil(fill(shapes.drop) + fill('M13 8l-5 7h3.5l-.5 4.5l5-7h-3.5Z')),

  HomeYeltoShape: drawing(`<g fill="currentColor">${yeltoOutline(32, 16, 16)}</g>`, 32, 32),
  MiscHomeScreenYeltoLogoBackground: drawing(
    `<g fill="${toHex(yeltoColors.colorPrimary500)}">${yeltoOutline(150, 132, 28, 0.1)}${yeltoOutline(54, 44, 84, 0.08)}${yeltoOutline(20, 84, 18, 0.12)}</g>`,
    184,
    130,
  ),

  PaymentBancontact: card('BC', 9.5),
  PaymentEdenred: voucher('Ed', 9),
  PaymentLotto: voucher('LO', 8.5),
  PaymentMaestro: card('MAE', 7.5),
  PaymentMastercard: card('MC', 9),
  PaymentMonizze: voucher('Mo', 9),
  PaymentNationaleLotterij: voucher('NL', 9),
  PaymentSodexo: voucher('So', 9),
  PaymentVisa: card('VISA', 7),
  PaymentVpay: card('VPAY', 6.2),

  DeliveryBPost: parcel('bp', 9.5),
  DeliveryDpd: parcel('DPD', 7),
  DeliveryMondialRelay: parcel('MR', 8.5),
  DeliveryPostNl: parcel('PNL', 7),
  DeliveryUps: parcel('UPS', 7),

  FuelB7: diesel('B7', 10),
  FuelCng: gas('CNG', 6.5),
  FuelE10: petrol('E10', 8.5),
  FuelE5: petrol('E5', 9.5),
  FuelH2: gas('H2', 8.5),
  FuelAdBlue: drawing(
    line('<path d="M12 2.5c4.7 4.3 8 7.7 8 11.5a8 8 0 0 1-16 0c0-3.8 3.3-7.2 8-11.5Z"/>') +
      write('Ad', { size: 8, y: 14 }),
  ),
  FoodPreferencesSulfiet: drawing(
    line(`<path d="${shapes.hexagon}"/>`) +
      write('SO', { x: 10.6, size: 8 }) +
      write('2', { x: 17.2, y: 14.5, size: 5 }),
  ),

  ...grades,
  ScoreDisabled: gradeTile(),
  ScoreEcoscoreDisabled: scale(leafMarker),
  ScoreNutriscoreDisabled: scale(pillMarker),
};
