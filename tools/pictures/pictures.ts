/** Every picture of the app. */
import type { Picture } from './picture.ts';
import { stills } from './scenes/animations.ts';
import { cards } from './scenes/cards.ts';
import { headers } from './scenes/headers.ts';
import { illustrations, unlinked } from './scenes/illustrations.ts';
import { marks } from './scenes/marks.ts';
import { pages } from './scenes/pages.ts';
import { welcome } from './scenes/welcome.ts';

/**
 * The contact sheet filters this list and keeps its order. `unlinked` is a single picture rather
 * than a list, so it goes in without being spread.
 */
export const pictures: Picture[] = [
  ...illustrations,
  ...stills,
  unlinked,
  ...marks,
  ...pages,
  ...headers,
  ...cards,
  ...welcome,
];
