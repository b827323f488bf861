/** Where the scenes take place, and the light that falls on them. */
import { circle, ellipse, group, mix, place, rect, round, shape } from './draw.ts';
import { LEAF, LEAF_LIGHT, SUN, WHITE, WOOD, YELTO, type Brand } from './palette.ts';
import { cloud, shelves, tree, yeltoShape } from './props.ts';

/** Soft light through a window: two slanting beams. */
export const light = (x: number, height: number, width = 90, opacity = 0.16) =>
  shape(
    `M${x} 0H${x + width}L${x + width - height * 0.45} ${height}H${x - height * 0.45}Z`,
    WHITE,
    opacity,
  ) +
  shape(
    `M${x + width * 1.25} 0H${x + width * 1.6}L${x + width * 1.6 - height * 0.45} ${height}H${x + width * 1.25 - height * 0.45}Z`,
    WHITE,
    opacity,
  );

/** The shape behind the free-standing illustrations. It carries them on light, dark and coloured pages. Centred. */
export function spot(
  size: number,
  {
    ground = YELTO.pale as string,
    floor,
    floorAt = 0.3,
  }: { ground?: string; floor?: string; floorAt?: number } = {},
) {
  // With a size of 200, `r` is 100, the floor line lies 60 below the centre and `right` is 80.
  const r = size / 2;
  const y = r * floorAt * 2;
  // The floor line meets the circle of radius `r` here, so the arc can run from this point down to
  // the bottom. A `floorAt` beyond 0.5 would take the root of a negative number, and one above
  // 0.37 already puts the line below the start of the rounded corner on the left.
  const right = Math.sqrt(r * r - y * y);
  const corner = r * 0.26;
  return (
    yeltoShape(size, ground) +
    circle(r * 0.18, -r * 0.2, r * 0.56, WHITE, 0.35) +
    shape(
      `M${-r} ${y}H${round(right)}A${r} ${r} 0 0 1 0 ${r}H${-r + corner}Q${-r} ${r} ${-r} ${r - corner}Z`,
      floor ?? mix(ground, YELTO.soft, 0.55),
    )
  );
}

/**
 * `aisle` turns `lit` off because it lays the same beams over its shelves afterwards.
 */
export function interior(
  width: number,
  height: number,
  floorY: number,
  brand: Brand,
  { wall = brand.pale, floor = brand.soft as string, lit = true } = {},
) {
  // Later pieces cover earlier ones: the floor comes after the pale circle and hides whatever part
  // of it hangs below `floorY`.
  return (
    rect(0, 0, width, height, wall) +
    circle(width * 0.62, floorY * 0.46, width * 0.44, WHITE, 0.28) +
    rect(0, floorY, width, height - floorY, floor) +
    rect(0, floorY, width, 6, mix(floor, '#2E3B56', 0.08)) +
    (lit ? light(width * 0.5, floorY, width * 0.2) : '')
  );
}

/** The inside of a store: shelves along the wall. */
export const aisle = (width: number, height: number, floorY: number, brand: Brand, seed = 3) =>
  interior(width, height, floorY, brand, { lit: false }) +
  group(place(shelves(width + 20, 4, 74, WOOD, seed), -10, floorY - 318), undefined, 0.62) +
  light(width * 0.5, floorY, width * 0.2);

/**
 * `sun` holds shares, the first of the width and the second of `groundY`. At a width of 400 and a
 * `groundY` of 300 the default puts it at 312, 60.
 */
export function outdoors(
  width: number,
  height: number,
  groundY: number,
  {
    sky = '#D3EEF6',
    grass = LEAF_LIGHT as string,
    hills = true,
    trees = true,
    clouds = true,
    sun = [0.78, 0.2] as [number, number],
  } = {},
) {
  const back = mix(grass, sky, 0.45);
  const middle = mix(grass, sky, 0.2);
  // The order is the depth, from the sky to the ground. The hills are centred 30 below `groundY`
  // and 30 taller for it, so with a `groundY` of 300 the back one peaks at 240. The ground comes
  // last to cover their lower halves and the feet of the trees.
  return [
    rect(0, 0, width, height, sky),
    circle(width * sun[0], groundY * sun[1], width * 0.17, WHITE, 0.4),
    circle(width * sun[0], groundY * sun[1], width * 0.105, SUN),
    clouds
      ? place(cloud(width * 0.28), width * 0.2, groundY * 0.3) +
        place(cloud(width * 0.18), width * 0.92, groundY * 0.5)
      : '',
    hills
      ? ellipse(width * 0.2, groundY + 30, width * 0.55, groundY * 0.2 + 30, back) +
        ellipse(width * 0.86, groundY + 30, width * 0.5, groundY * 0.14 + 30, middle)
      : '',
    trees
      ? place(tree(width * 0.3, LEAF), width * 0.07, groundY + 4) +
        place(tree(width * 0.22, mix(LEAF, sky, 0.2)), width * 0.19, groundY + 2) +
        place(tree(width * 0.26, LEAF), width * 0.95, groundY + 4)
      : '',
    rect(0, groundY, width, height - groundY, grass),
  ].join('');
}

/**
 * A dash of 34 begins every 60, the first at 10. Rounding up lets the last one cross the edge: a
 * width of 400 gets seven dashes, ending at 404.
 */
export const road = (width: number, y: number, height: number) =>
  rect(0, y, width, height, '#8A94AD') +
  Array.from({ length: Math.ceil(width / 60) }, (_, index) =>
    rect(index * 60 + 10, y + height * 0.45, 34, 5, WHITE, 2.5, 0.85),
  ).join('');
