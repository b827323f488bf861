/*
 * Draws a promotion as an SVG poster: a large sign with a tick beside it, and below, on a white
 * panel, its first product's package scaled down. Free home delivery gets its own ground and sign.
 */
import { ONLINE_PROMOTIONS } from '../world/promotions.ts';
import { circle, rect, svg, thing } from './drawing.ts';
import { drawProduct } from './packages.ts';

const WIDTH = 248;
const HEIGHT = 364;

/** What a promotion gives above what it is given for, as the web shop's editors hang it out. */
export function drawPoster(promotionId: string): string | null {
  const promotion = ONLINE_PROMOTIONS.find(({ id }) => id === promotionId);
  // An unknown id and a promotion without products both give undefined here, and so null below.
  const product = promotion?.products[0];
  if (!product) return null;
  const isDelivery = promotion.type === 'FREE_HOME_DELIVERY_COST';
  return svg(
    WIDTH,
    HEIGHT,
    rect(0, 0, WIDTH, HEIGHT, isDelivery ? '#CFE3F5' : '#D8EBD2', 20),
    thing(isDelivery ? 'delivery-truck' : 'shopping-cart', WIDTH / 2, 76, 104),
    circle(WIDTH / 2 + 52, 40, 20, '#FFFFFF'),
    thing('check-mark-button', WIDTH / 2 + 52, 40, 30),
    rect(16, 146, WIDTH - 32, 202, '#FFFFFF', 14),
    `<g transform="translate(32 155) scale(0.46)">${drawProduct(product)}</g>`,
  );
}
