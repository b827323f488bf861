/** The smallest set of shapes that every picture is made of. Everything returns SVG text. */

type Value = string | number | undefined;

const element = (name: string, attributes: Record<string, Value>, content = '') => {
  const written = Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => ` ${key}="${typeof value === 'number' ? round(value) : value}"`)
    .join('');
  return content === '' ? `<${name}${written}/>` : `<${name}${written}>${content}</${name}>`;
};

export const round = (value: number) => Math.round(value * 100) / 100;

export const rect = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  radius = 0,
  opacity?: number,
) => element('rect', { x, y, width, height, rx: radius || undefined, fill, opacity });

export const circle = (cx: number, cy: number, r: number, fill: string, opacity?: number) =>
  element('circle', { cx, cy, r, fill, opacity });

export const ellipse = (
  cx: number,
  cy: number,
  rx: number,
  ry: number,
  fill: string,
  opacity?: number,
) => element('ellipse', { cx, cy, rx, ry, fill, opacity });

export const shape = (d: string, fill: string, opacity?: number) =>
  element('path', { d, fill, opacity });

export const stroke = (d: string, color: string, width: number, opacity?: number) =>
  element('path', {
    d,
    fill: 'none',
    stroke: color,
    'stroke-width': width,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
    opacity,
  });

export const group = (content: string | string[], transform?: string, opacity?: number) =>
  element('g', { transform, opacity }, Array.isArray(content) ? content.join('') : content);

/** Moves a drawing made around its own origin to its place. A negative `width` factor mirrors it. */
export const place = (
  content: string | string[],
  x: number,
  y: number,
  scale = 1,
  { turn = 0, mirror = false }: { turn?: number; mirror?: boolean } = {},
) =>
  group(
    content,
    `translate(${round(x)} ${round(y)})${turn ? ` rotate(${round(turn)})` : ''}${
      mirror ? ` scale(${-scale} ${scale})` : scale === 1 ? '' : ` scale(${scale})`
    }`,
  );

/** The same sequence on every run, so that an unchanged source gives an unchanged picture. */
export function dice(seed: number) {
  let state = seed;
  return () => {
    state = (state * 1_103_515_245 + 12_345) % 2_147_483_648;
    return state / 2_147_483_648;
  };
}

/** Bold lettering. Only for marks, numbers and signs that read alike in every language. */
export const lettering = (
  text: string,
  x: number,
  y: number,
  size: number,
  fill: string,
  spacing = 0,
) =>
  element(
    'text',
    {
      x,
      y,
      fill,
      'font-family': 'Hanken Grotesk',
      'font-weight': 800,
      'font-size': size,
      'letter-spacing': spacing || undefined,
      'text-anchor': 'middle',
    },
    text,
  );

const channel = (color: string, index: number) =>
  parseInt(color.slice(1 + index * 2, 3 + index * 2), 16);

/** A colour between two others: 0 gives the first, 1 the second. Both are written #RRGGBB. */
export function mix(from: string, to: string, share: number) {
  const mixed = [0, 1, 2].map((index) =>
    Math.round(channel(from, index) * (1 - share) + channel(to, index) * share)
      .toString(16)
      .padStart(2, '0'),
  );
  return `#${mixed.join('')}`;
}
