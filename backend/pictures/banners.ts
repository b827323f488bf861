/*
 * Turns a banner name into an SVG of 800 by 450, or into null when the advertisement, its scene or
 * its headline in that language is missing. The scene gives the background colour and the things
 * on the right; the headline is broken into short lines and centred vertically on the left.
 */
import { findAdvertisement } from '../world/advertisements.ts';
import type { Language } from '../world/language.ts';
import { circle, rect, shade, svg, thing } from './drawing.ts';
import { SCENES } from './scenes.ts';

const WIDTH = 800;
const HEIGHT = 450;
const LETTERS = 54;
/**
 * Distance between baselines. Two lines start at 225 - 32 + 18 = 211 and 275.
 */
const LINE = 64;
/** In letters: the things stand beside the words. */
const LONGEST_LINE = 14;

/** The first is the largest. */
const PLACES = [
  [612, 236, 210, 0],
  [498, 104, 80, -12],
  [726, 92, 96, 10],
  [498, 372, 80, 8],
  [728, 364, 92, -8],
] as const;

/** An advertisement, such as "ad-fresh.nl": its headline beside what it is about. */
export function drawBanner(name: string): string | null {
  // Parts after a second dot are ignored, and a missing part becomes an empty string.
  const [id = '', language = ''] = name.split('.');
  const { scene, says } = findAdvertisement(id) ?? {};
  const headline = says && Object.hasOwn(says, language) && says[language as Language];
  if (!scene || !headline) return null;
  const { color, things } = SCENES[scene]!;
  const lines = breakLines(headline);
  const top = HEIGHT / 2 - ((lines.length - 1) * LINE) / 2 + LETTERS / 3;
  return svg(
    WIDTH,
    HEIGHT,
    rect(0, 0, WIDTH, HEIGHT, shade(color, 0.72)),
    circle(612, 236, 176, shade(color, 0.48)),
    circle(20, 30, 90, shade(color, 0.6)),
    ...things.map((drawing, index) => {
      // A scene can hold at most five things: a sixth has no place and would throw here.
      const [x, y, size, turn] = PLACES[index]!;
      return thing(drawing, x, y, size, turn);
    }),
    ...lines.map(
      (line, index) =>
        `<text x="44" y="${top + index * LINE}" font-family="Hanken Grotesk" font-weight="700" font-size="${LETTERS}" fill="${shade(color, -0.72)}">${line}</text>`,
    ),
  );
}

/**
 * Fills each line greedily. A word above the limit is never split but gets a line of its own.
 */
function breakLines(headline: string): string[] {
  const lines: string[] = [];
  // A question mark stays with its word, also in French.
  for (const word of headline.replace(' ?', '\u00A0?').split(' ')) {
    // For the first word this reads 'undefined …'; the length check below keeps that out.
    const longer = `${lines.at(-1)} ${word}`;
    if (lines.length > 0 && longer.length <= LONGEST_LINE) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}
