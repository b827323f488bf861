/** Turns SVG text into the few fields that the app draws. */
import { fileURLToPath } from 'node:url';

import { Resvg } from '@resvg/resvg-js';

import type { Drawing, Layer } from '../../src/theme/icons/drawing.ts';

import { STROKE_WIDTH } from './style.ts';

type Paint = {
  fill: string;
  stroke: string;
  strokeWidth?: string;
  fillRule?: string;
  opacity?: string;
};
type Matrix = [number, number, number, number, number, number];

const GRID = 24;
/** Stands for the icon's colour while the renderer works: it knows no `currentColor` in its answer. */
const COLOR = '#010203';
const font = (weight: string) =>
  fileURLToPath(
    new URL(
      `../../node_modules/@expo-google-fonts/hanken-grotesk/${weight}/HankenGrotesk_${weight}.ttf`,
      import.meta.url,
    ),
  );
const fonts = ['600SemiBold', '700Bold', '800ExtraBold'].map(font);

export function compile(svg: string): Drawing {
  const [, , width = GRID, height = GRID] = (/viewBox="([^"]*)"/.exec(svg)?.[1] ?? '')
    .split(' ')
    .map(Number);
  // Icons of the sets are paths already, in a shorter form than the renderer would write.
  const isPlain = !/<(?!\/?(svg|g|path)\b)|transform=|style=/.test(svg);
  const parts = readLayers(isPlain ? svg : flatten(svg, width, height));
  const layers = svg.includes('data-stencil') ? [cutOut(parts)] : join(parts);
  if (layers.length === 0) throw new Error(`Nothing is drawn: ${svg}`);

  const [first] = layers;
  if (width === GRID && height === GRID)
    return layers.length === 1 && typeof first === 'string' ? first : { layers };
  return { width, height, layers };
}

/** Writes circles, rectangles and letters as paths. */
function flatten(svg: string, width: number, height: number) {
  const root = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" color="${COLOR}" font-family="Hanken Grotesk"`;
  const sized = svg.replace(
    /<svg([^>]*)/,
    (_, own: string) => root + own.replace(/\s(xmlns|width|height)="[^"]*"/g, ''),
  );
  return new Resvg(sized, { font: { loadSystemFonts: false, fontFiles: fonts } }).toString();
}

function readLayers(svg: string): Layer[] {
  const layers: Layer[] = [];
  const groups: { paint: Paint; matrix?: Matrix }[] = [
    { paint: { fill: 'black', stroke: 'none' } },
  ];
  for (const [, closing, tag, attributes = '', selfClosing] of svg.matchAll(
    /<(\/?)(\w+)([^>]*?)(\/?)>/g,
  )) {
    if (closing) {
      if (tag !== 'path') groups.pop();
      continue;
    }
    const parent = groups.at(-1)!;
    const read = (name: string) => new RegExp(`(?:^|\\s)${name}="([^"]*)"`).exec(attributes)?.[1];
    const color = (name: string) =>
      read(name)?.toLowerCase() === COLOR ? 'currentColor' : read(name);
    const paint: Paint = {
      fill: color('fill') ?? parent.paint.fill,
      stroke: color('stroke') ?? parent.paint.stroke,
      strokeWidth: read('stroke-width') ?? parent.paint.strokeWidth,
      fillRule: read('fill-rule') ?? parent.paint.fillRule,
      opacity:
        read('opacity') ?? read('fill-opacity') ?? read('stroke-opacity') ?? parent.paint.opacity,
    };
    const own = read('transform')
      ?.match(/-?[\d.]+(?:e-?\d+)?/g)
      ?.map(Number) as Matrix | undefined;
    const matrix = own && parent.matrix ? multiply(parent.matrix, own) : (own ?? parent.matrix);
    if (tag === 'path') layers.push(toLayer(shorten(read('d') ?? '', matrix), paint, matrix));
    else if (!selfClosing) groups.push({ paint, matrix });
  }
  return layers;
}

const multiply = ([a, b, c, d, e, f]: Matrix, [g, h, i, j, k, l]: Matrix): Matrix => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];

/** The renderer writes absolute pairs of coordinates; steps from point to point are a third shorter. */
function shorten(d: string, [a, b, c, e, x, y]: Matrix = [1, 0, 0, 1, 0, 0]) {
  if (!d.includes('M ')) return d.replace(/^m([^a-z]*)/i, startAbsolutely);
  let [fromX, fromY] = [0, 0];
  let [startX, startY] = [0, 0];
  return d.replace(/([MLQCZ])([^MLQCZ]*)/g, (_, command: string, text: string) => {
    if (command === 'Z') {
      [fromX, fromY] = [startX, startY];
      return 'z';
    }
    const numbers = text
      .trim()
      .split(/[\s,]+/)
      .map(Number);
    const steps: number[] = [];
    let end: [number, number] = [fromX, fromY];
    for (let index = 0; index < numbers.length; index += 2) {
      const [px = 0, py = 0] = numbers.slice(index, index + 2);
      end = [round(a * px + c * py + x), round(b * px + e * py + y)];
      steps.push(...(command === 'M' ? end : [round(end[0] - fromX), round(end[1] - fromY)]));
    }
    [fromX, fromY] = end;
    if (command === 'M') [startX, startY] = end;
    return (
      (command === 'M' ? 'M' : command.toLowerCase()) +
      steps.map(toShortText).join(' ').replaceAll(' -', '-')
    );
  });
}

const round = (value: number) => Math.round(value * 100) / 100;
const toShortText = (value: number) => String(value).replace(/^(-?)0\./, '$1.');

/** Several paths become one, where a leading `m` would no longer count from the corner. */
const startAbsolutely = (_: string, numbers: string) => {
  const [x, y, ...rest] = numbers.match(/-?(?:\d+\.\d+|\.\d+|\d+)/g) ?? [];
  return `M${x} ${y}${rest.length > 0 ? `l${rest.join(' ')}` : ''}`;
};

function toLayer(
  d: string,
  { fill, stroke, strokeWidth, fillRule, opacity }: Paint,
  matrix?: Matrix,
): Layer {
  const isLine = stroke !== 'none';
  const scale = matrix ? Math.hypot(matrix[0], matrix[1]) : 1;
  const width = strokeWidth && String(round(Number(strokeWidth) * scale));
  const hasOwnWidth = isLine && width !== STROKE_WIDTH;
  if (fill === 'none' && stroke === 'currentColor' && !hasOwnWidth && !opacity) return d;
  return {
    d,
    ...(fill !== 'none' && { fill }),
    ...(fill !== 'none' && fillRule === 'evenodd' && { fillRule }),
    ...(isLine && { stroke }),
    ...(hasOwnWidth && { strokeWidth: Number(width) }),
    ...(opacity && opacity !== '1' && { opacity: Number(opacity) }),
  };
}

/** Lines of the same colour can be drawn at once. */
const join = (layers: Layer[]) =>
  layers.reduce<Layer[]>((joined, layer) => {
    const last = joined.at(-1);
    return typeof layer === 'string' && typeof last === 'string'
      ? [...joined.slice(0, -1), last + layer]
      : [...joined, layer];
  }, []);

/** The paths after the first become holes in it. */
const cutOut = (layers: Layer[]): Layer => {
  const paths = layers.map((layer) => (typeof layer === 'string' ? layer : layer.d));
  const [first] = layers;
  return { ...(typeof first === 'object' ? first : {}), d: paths.join(''), fillRule: 'evenodd' };
};
