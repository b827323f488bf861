import { place } from '../../tools/pictures/draw.ts';
import { food } from '../../tools/pictures/food.ts';
import { CORAL, WHITE, YELTO } from '../../tools/pictures/palette.ts';
import { CAST, person } from '../../tools/pictures/people.ts';
import { kitchen, shopping, till } from '../../tools/pictures/places.ts';
import { bowl } from '../../tools/pictures/props.ts';

const WIDTH = 390;
const HEIGHT = 844;
/** Pixels for each point: the pictures fill a phone. */
const DENSITY = 2.5;

/** What greets customers in a shop, with the people of the app's own pictures. A card covers the lower quarter. */
const GREETINGS: Record<string, () => string> = {
  list: () => shopping(WIDTH, HEIGHT, 520, YELTO, CAST.amina, 1.08),
  offers: () => till(WIDTH, HEIGHT, 500, YELTO, CAST.tom, 1.1),
  recipes: () =>
    kitchen(
      WIDTH,
      HEIGHT,
      470,
      YELTO,
      place(
        person({ ...CAST.lea, apron: WHITE }, { left: [-50, -190], right: [60, -204], gaze: 0.6 }),
        195,
        690,
        1.35,
      ),
      place(bowl(CORAL, food('green-salad', 0, -70, 92)), 4, 2, 0.94) +
        food('tomato', -104, -22, 42) +
        food('carrot', -144, -18, 44, 30) +
        food('bread', 124, -26, 58),
    ),
};

export const drawGreeting = (name: string) =>
  Object.hasOwn(GREETINGS, name)
    ? `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}" width="${WIDTH * DENSITY}" height="${HEIGHT * DENSITY}">${GREETINGS[name]!()}</svg>`
    : null;
