/*
 * Draws a shop front as one string of SVG, from back to front: wall, sign, window and door, then
 * the awning over their upper edges, and last a crate with four kinds of food. Measures across
 * mostly follow the width, while heights are fixed. The origin is the middle of the doorstep line,
 * so everything above has a negative y.
 */
import { circle, place, rect, shape } from './draw.ts';
import { food } from './food.ts';
import { CREAM, SUN, WHITE, WOOD, type Brand } from './palette.ts';
import { sign } from './signs.ts';

/** A store, `width` wide and 210 high, standing on the origin, with its brand's awning. */
export function store(brand: Brand, width = 240) {
  const half = width / 2;
  const stripes = Math.round(width / 28);
  // The awning juts out 10 on each side. A width of 240 gives 9 stripes of about 28.9, which fill
  // those 260 exactly.
  const stripe = (width + 20) / stripes;
  return (
    rect(-half, -206, width, 206, CREAM, 8) +
    rect(-half - 8, -214, width + 16, 50, brand.main, 8) +
    place(sign(brand, 36), 0, -190) +
    rect(-half + 16, -122, width * 0.5, 92, '#CDEAF5', 6) +
    shape(`M${-half + 26} -30L${-half + 76} -122H${-half + 104}L${-half + 54} -30Z`, WHITE, 0.45) +
    rect(half - width * 0.33, -122, width * 0.25, 122, brand.dark, 6) +
    rect(half - width * 0.33 + 8, -114, width * 0.25 - 16, 82, '#CDEAF5', 4) +
    circle(half - width * 0.12, -54, 4, SUN) +
    Array.from({ length: stripes }, (_, index) =>
      shape(
        `M${-half - 10 + index * stripe} -166h${stripe}v32a${stripe / 2} ${stripe / 2} 0 0 1 ${-stripe} 0Z`,
        index % 2 ? WHITE : brand.light,
      ),
    ).join('') +
    rect(-half + 16, -30, width * 0.5, 30, WOOD, 4) +
    [0.08, 0.2, 0.32, 0.44]
      .map((share, index) =>
        food(
          ['tomato', 'tangerine', 'green-apple', 'eggplant'][index]!,
          -half + 12 + width * share,
          -34,
          28,
        ),
      )
      .join('')
  );
}
