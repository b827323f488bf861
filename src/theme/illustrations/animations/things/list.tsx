// Written by tools/pictures/vectors.ts.
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import type { Thing } from '../film';

/**
 * Same outline, place and box as the ground of the basket set, in other colours, so both sets
 * share one backdrop shape. The floor's right end at (120, 90) lies exactly on the circle of
 * radius 150, and its lower left follows the same rounded corner as the main path. Change the
 * outline and the floor together, or the floor will stick out past the edge.
 */
export const ground: Thing = {
  x: 175,
  y: 178,
  width: 310,
  height: 310,
  drawing: (
    <Svg width="100%" height="100%" viewBox="-155 -155 310 310">
      <Path
        d="M0 -150C82.84 -150 150 -82.84 150 0C150 82.84 82.84 150 0 150H-111Q-150 150 -150 111V0C-150 -82.84 -82.84 -150 0 -150Z"
        fill="#fde4d5"
      />
      <Circle cx="27" cy="-30" r="84" fill="#FFFFFF" opacity="0.35" />
      <Path d="M-150 90H120A150 150 0 0 1 0 150H-111Q-150 150 -150 111Z" fill="#fbcdb2" />
    </Svg>
  ),
};

/**
 * Confetti with the same pieces and positions as in the basket set; only the fifth colour of the
 * repeating cycle differs, here the orange of the list's header. The middle is empty out to about
 * 115 units, so most of the sheet stays uncovered. The centre sits at y 160, 18 above the ground
 * and the list, which shifts the whole burst upwards.
 */
export const paper: Thing = {
  x: 175,
  y: 160,
  width: 340,
  height: 340,
  drawing: (
    <Svg width="100%" height="100%" viewBox="-170 -170 340 340">
      <Circle cx="126.84" cy="24.06" r="5" fill="#FFCE5C" />
      <G transform="translate(135.1 44.49) rotate(108.23)">
        <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#F2705E" />
      </G>
      <G transform="translate(100.2 76) rotate(57.18)">
        <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#9CC923" />
      </G>
      <Circle cx="66.43" cy="98" r="5" fill="#7A5C9E" />
      <G transform="translate(32.32 117.94) rotate(164.67)">
        <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#f5782d" />
      </G>
      <G transform="translate(0.23 114.81) rotate(109.89)">
        <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#FFCE5C" />
      </G>
      <Circle cx="-12.64" cy="148.96" r="5" fill="#F2705E" />
      <G transform="translate(-46.53 139.69) rotate(198.42)">
        <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#9CC923" />
      </G>
      <G transform="translate(-92.39 116) rotate(148.54)">
        <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#7A5C9E" />
      </G>
      <Circle cx="-109.73" cy="80.09" r="5" fill="#f5782d" />
      <G transform="translate(-110.69 43.1) rotate(248.72)">
        <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#FFCE5C" />
      </G>
      <G transform="translate(-130.95 31.38) rotate(186.52)">
        <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#F2705E" />
      </G>
      <Circle cx="-117.04" cy="-33.72" r="5" fill="#9CC923" />
      <G transform="translate(-133.27 -40.11) rotate(286.75)">
        <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#7A5C9E" />
      </G>
      <G transform="translate(-97.75 -91.22) rotate(243.02)">
        <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#f5782d" />
      </G>
      <Circle cx="-84.55" cy="-92.67" r="5" fill="#FFCE5C" />
      <G transform="translate(-62.71 -140.54) rotate(335.95)">
        <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#F2705E" />
      </G>
      <G transform="translate(-24.68 -125.89) rotate(278.91)">
        <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#9CC923" />
      </G>
      <Circle cx="25.64" cy="-138.84" r="5" fill="#7A5C9E" />
      <G transform="translate(70.55 -113.38) rotate(391.89)">
        <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#f5782d" />
      </G>
      <G transform="translate(90.02 -86.99) rotate(335.98)">
        <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#FFCE5C" />
      </G>
      <Circle cx="121.37" cy="-85.77" r="5" fill="#F2705E" />
      <G transform="translate(115.12 -57.55) rotate(423.44)">
        <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#9CC923" />
      </G>
      <G transform="translate(131.57 -6.53) rotate(377.16)">
        <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#7A5C9E" />
      </G>
    </Svg>
  ),
};

/**
 * The sheet that the items and ticks must match. x and y mark the centre, so a row circle at (-62,
 * -46) ends up at 175 - 62 = 113 and 178 - 46 = 132, exactly where tick1 sits. Rows are 42 apart,
 * at -46, -4, 38 and 80. The square orange strip from y -94 to -72 covers the rounded lower
 * corners of the header. Moving the sheet or a row means moving its item and tick too.
 */
export const list: Thing = {
  x: 175,
  y: 178,
  width: 190,
  height: 250,
  drawing: (
    <Svg width="100%" height="100%" viewBox="-95 -125 190 250">
      <Rect x="-88" y="-118" width="176" height="236" rx="18" fill="#FFFFFF" />
      <Rect x="-88" y="-118" width="176" height="46" rx="18" fill="#f5782d" />
      <Rect x="-88" y="-94" width="176" height="22" fill="#f5782d" />
      <Rect x="-40" y="-101" width="84" height="11" rx="5.5" fill="#FFFFFF" />
      <G transform="translate(-62 -95)">
        <Circle cx="0" cy="0" r="11" fill="#FFFFFF" />
        <Path
          d="M-4 0l3 3.5l6 -7"
          fill="none"
          stroke="#f5782d"
          strokeWidth="3"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
      <Circle cx="-62" cy="-46" r="12" fill="#D5D9E6" />
      <Circle cx="-62" cy="-46" r="8.5" fill="#FFFFFF" />
      <Rect x="2" y="-51" width="66" height="10" rx="5" fill="#D5D9E6" />
      <Circle cx="-62" cy="-4" r="12" fill="#D5D9E6" />
      <Circle cx="-62" cy="-4" r="8.5" fill="#FFFFFF" />
      <Rect x="2" y="-9" width="50" height="10" rx="5" fill="#D5D9E6" />
      <Circle cx="-62" cy="38" r="12" fill="#D5D9E6" />
      <Circle cx="-62" cy="38" r="8.5" fill="#FFFFFF" />
      <Rect x="2" y="33" width="60" height="10" rx="5" fill="#D5D9E6" />
      <Circle cx="-62" cy="80" r="12" fill="#D5D9E6" />
      <Circle cx="-62" cy="80" r="8.5" fill="#FFFFFF" />
      <Rect x="2" y="75" width="44" height="10" rx="5" fill="#D5D9E6" />
    </Svg>
  ),
};

/**
 * Sits on the first row, between the circle and the grey bar: the icon is about 34 units wide, so
 * it spans roughly 134 to 168, while the circle ends at 125 and the bar begins at 177. It has the
 * same paths as grocery5, at scale 1.06 instead of 2.06.
 */
export const item1: Thing = {
  x: 151,
  y: 132,
  width: 44,
  height: 44,
  drawing: (
    <Svg width="100%" height="100%" viewBox="-22 -22 44 44">
      <G transform="translate(0 0) scale(1.06)">
        <G transform="translate(-16 -16)">
          <G fill="none">
            <Path fill="#25825A" d="M15.99 5a1 1 0 0 1 1 1v4.42a1 1 0 1 1-2 0V6a1 1 0 0 1 1-1" />
            <Path
              fill="#EB5247"
              d="M19.97 9.99H12c-5.53 0-10 4.48-10 10c0 5.53 4.48 10 10 10h7.96c5.53 0 10-4.48 10-10c.01-5.52-4.47-10-9.99-10"
            />
            <Path
              fill="#4DBB7B"
              d="M15.4 12.66H9.64c-3.13 0-5.66-2.53-5.66-5.66h5.76c3.13 0 5.66 2.53 5.66 5.66M27.97 7h-5.76c-3.13 0-5.66 2.53-5.66 5.66h5.76c3.13 0 5.66-2.53 5.66-5.66"
            />
            <Path
              fill="#63C98B"
              d="M5.75 15.07h5.77a5.65 5.65 0 0 0 4.46-2.18a5.65 5.65 0 0 0 4.47 2.18h5.76c0-3.12-2.54-5.66-5.66-5.66h-9.15c-3.13 0-5.66 2.53-5.66 5.66"
            />
          </G>
        </G>
      </G>
    </Svg>
  ),
};

/**
 * Second row, 174 = 178 - 4. In the flying film its index is odd, so it comes from the other side
 * than item1, with x 150, y 10 and a turn of 120, starting at 1.14. The paths are those of
 * grocery4 without the tilt, since icons in the list stand upright.
 */
export const item2: Thing = {
  x: 151,
  y: 174,
  width: 44,
  height: 44,
  drawing: (
    <Svg width="100%" height="100%" viewBox="-22 -22 44 44">
      <G transform="translate(0 0) scale(1.06)">
        <G transform="translate(-16 -16)">
          <G fill="none">
            <Path
              fill="#4DBB7B"
              d="m28.90 8.36l-.01.01a3.73 3.73 0 0 1-.24 5.01a3.72 3.72 0 0 1-5.27 0a3.72 3.72 0 0 1-1.07-2.27L20.5 12.90l-1.41-1.41l1.74-1.74a3.7 3.7 0 0 1-2.13-1.05a3.72 3.72 0 0 1 0-5.27a3.73 3.73 0 0 1 4.92-.31l.02-.02c1.45-1.46 3.81-1.45 5.27 0a3.72 3.72 0 0 1 0 5.27"
            />
            <Path
              fill="#F58A42"
              d="m4.64 29.89l15.75-5.1c4.51-1.46 5.88-7.17 2.53-10.52l-5.2-5.2c-3.35-3.35-9.06-1.97-10.52 2.53l-5.1 15.75c-.51 1.57.97 3.05 2.54 2.54"
            />
            <Path
              fill="#ff6723"
              d="M12.37 19.41c.49-.49.49-1.28 0-1.78l-5.38-5.38l-.87 2.68l4.47 4.47c.49.5 1.29.5 1.78.01m-3.78 4.55c-.49.49-.49 1.28 0 1.78l2.17 2.17l2.68-.87l-3.08-3.08a1.25 1.25 0 0 0-1.77 0m7.66-4.98c-.49-.5-.49-1.29 0-1.78s1.28-.49 1.78.01l5.43 5.43c-.5.66-1.14 1.22-1.9 1.65z"
            />
          </G>
        </G>
      </G>
    </Svg>
  ),
};

/**
 * Third row, 216 = 178 + 38. This icon has no counterpart among the basket's groceries. The
 * lighter cut face is painted over the two darker sides, and the small specks come last so they
 * show on top of it. In the flying film it starts at 1.48 with a y offset of 40 - 2 × 30 = -20.
 */
export const item3: Thing = {
  x: 151,
  y: 216,
  width: 44,
  height: 44,
  drawing: (
    <Svg width="100%" height="100%" viewBox="-22 -22 44 44">
      <G transform="translate(0 0) scale(1.06)">
        <G transform="translate(-16 -16)">
          <G fill="none">
            <Path fill="#f3ad61" d="M27.34 25.59L15 30V16.5L29 13v10.23a2.5 2.5 0 0 1-1.66 2.35" />
            <Path
              fill="#e19747"
              d="M14.59 3.26L3.20 7.55L17 19l10.98-3.8A3 3 0 0 0 30 12.36v-.904a5 5 0 0 0-3.23-4.67l-9.35-3.52a4 4 0 0 0-2.82 0"
            />
            <Path
              fill="#ffdea7"
              d="M3 13.5v9.95a3 3 0 0 0 1.90 2.79l9.36 3.67A2 2 0 0 0 17 28.06V19l.157-.235a5.02 5.02 0 0 0-2.41-7.48L4.70 7.51A2 2 0 0 0 2 9.38v1.40a4 4 0 0 0 .672 2.21z"
            />
            <Path
              fill="#e19747"
              d="M8 13.5a.5.5 0 1 1-1 0a.5.5 0 0 1 1 0m-2 1a.5.5 0 1 1-1 0a.5.5 0 0 1 1 0M7.5 17a.5.5 0 1 0 0-1a.5.5 0 0 0 0 1m-1.5.5a.5.5 0 1 1-1 0a.5.5 0 0 1 1 0M9.5 16a.5.5 0 1 0 0-1a.5.5 0 0 0 0 1m2.5-1.5a.5.5 0 1 1-1 0a.5.5 0 0 1 1 0m1.5 3.5a.5.5 0 1 0 0-1a.5.5 0 0 0 0 1m-1.5.5a.5.5 0 1 1-1 0a.5.5 0 0 1 1 0M9.5 20a.5.5 0 1 0 0-1a.5.5 0 0 0 0 1m-1.5.5a.5.5 0 1 1-1 0a.5.5 0 0 1 1 0M5.5 22a.5.5 0 1 0 0-1a.5.5 0 0 0 0 1m4.5 1.5a.5.5 0 1 1-1 0a.5.5 0 0 1 1 0m1.5-.5a.5.5 0 1 0 0-1a.5.5 0 0 0 0 1m2.5-1.5a.5.5 0 1 1-1 0a.5.5 0 0 1 1 0m-.5 3.5a.5.5 0 1 0 0-1a.5.5 0 0 0 0 1"
            />
          </G>
        </G>
      </G>
    </Svg>
  ),
};

/**
 * Last row, 258 = 178 + 80. Being last in the items array, it sets the end of both list films:
 * there the closing badge and paper wait for its landing plus 0.2 seconds. Its paths are those of
 * grocery3, so a change to the icon belongs in both places.
 */
export const item4: Thing = {
  x: 151,
  y: 258,
  width: 44,
  height: 44,
  drawing: (
    <Svg width="100%" height="100%" viewBox="-22 -22 44 44">
      <G transform="translate(0 0) scale(1.06)">
        <G transform="translate(-16 -16)">
          <G fill="none">
            <Path
              fill="#FFD45C"
              d="M29 15.07c-1.27 0-2.38-1.03-2.38-2.31c0-1.31 1.09-2.31 2.38-2.31v-2.03c0-.87-.8-1.52-1.65-1.33l-10.94-.717l-11.34 5.62c-.62.14-1.07.69-1.07 1.33v9.01a2.12 2.12 0 0 1 0 4.24v2.01c0 .87.8 1.52 1.65 1.33l22.28-4.91c.62-.14 1.07-.69 1.07-1.33z"
            />
            <Path
              fill="#FFBE4A"
              d="m15.74 2.56l-11.02 9.56l23.35-4.99l-9.78-4.89c-.84-.42-1.84-.29-2.55.32m8.74 13.87a3.67 3.67 0 1 1-7.34 0a3.67 3.67 0 0 1 7.34 0m-11.87 5.55a2.12 2.12 0 1 0 0-4.24a2.12 2.12 0 0 0 0 4.24m6.35 1.14a1.14 1.14 0 1 1-2.28 0a1.14 1.14 0 0 1 2.28 0"
            />
          </G>
        </G>
      </G>
    </Svg>
  ),
};

/**
 * Covers the empty circle of the first row. Its radius of 13 is one more than the grey ring's 12,
 * so nothing of the ring shows around it. It scales up from 0 at the moment item1 lands: 1.3 in
 * the flying film and 1.95 in the one with the turning sheet.
 */
export const tick1: Thing = {
  x: 113,
  y: 132,
  width: 30,
  height: 30,
  drawing: (
    <Svg width="100%" height="100%" viewBox="-15 -15 30 30">
      <Circle cx="0" cy="0" r="13" fill="#f5782d" />
      <G transform="translate(0 0)">
        <Path
          d="M-5.7 0.38L-1.52 4.56L6.08 -4.18"
          fill="none"
          stroke="#FFFFFF"
          strokeWidth="3.04"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </Svg>
  ),
};

/**
 * Same drawing as tick1, one row of 42 units lower. The order of the ticks array links it to
 * item2, not anything in the drawing, so swapping entries there would tick the wrong row. It
 * appears at 1.64 or 2.02, depending on the film.
 */
export const tick2: Thing = {
  x: 113,
  y: 174,
  width: 30,
  height: 30,
  drawing: (
    <Svg width="100%" height="100%" viewBox="-15 -15 30 30">
      <Circle cx="0" cy="0" r="13" fill="#f5782d" />
      <G transform="translate(0 0)">
        <Path
          d="M-5.7 0.38L-1.52 4.56L6.08 -4.18"
          fill="none"
          stroke="#FFFFFF"
          strokeWidth="3.04"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </Svg>
  ),
};

/**
 * Third row, level with item3 at y 216. The tick mark's points reach about 7.4 units from the
 * centre and half the stroke adds 1.5, so it stays well inside the disc of 13. The box of 30
 * leaves 2 units around the disc.
 */
export const tick3: Thing = {
  x: 113,
  y: 216,
  width: 30,
  height: 30,
  drawing: (
    <Svg width="100%" height="100%" viewBox="-15 -15 30 30">
      <Circle cx="0" cy="0" r="13" fill="#f5782d" />
      <G transform="translate(0 0)">
        <Path
          d="M-5.7 0.38L-1.52 4.56L6.08 -4.18"
          fill="none"
          stroke="#FFFFFF"
          strokeWidth="3.04"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </Svg>
  ),
};

/**
 * Fourth row, level with item4. In the flying film it starts at 2.32 and takes 0.3 seconds, so it
 * is still growing when the closing badge begins at 2.52. In the turning film it starts at 2.16,
 * again 0.2 before the badge.
 */
export const tick4: Thing = {
  x: 113,
  y: 258,
  width: 30,
  height: 30,
  drawing: (
    <Svg width="100%" height="100%" viewBox="-15 -15 30 30">
      <Circle cx="0" cy="0" r="13" fill="#f5782d" />
      <G transform="translate(0 0)">
        <Path
          d="M-5.7 0.38L-1.52 4.56L6.08 -4.18"
          fill="none"
          stroke="#FFFFFF"
          strokeWidth="3.04"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </Svg>
  ),
};

/**
 * Same drawing as the basket's badge, but placed 6 units further right and down. Its centre at
 * (258, 288) lies close to the sheet's lower right corner at (263, 296), so the badge overlaps
 * that corner, and its white rim keeps the green apart from what lies behind. It stays clear of
 * tick4 and item4 in the last row.
 */
export const done: Thing = {
  x: 258,
  y: 288,
  width: 84,
  height: 84,
  drawing: (
    <Svg width="100%" height="100%" viewBox="-42 -42 84 84">
      <Circle cx="0" cy="0" r="39.9" fill="#FFFFFF" />
      <Circle cx="0" cy="0" r="35" fill="#009A3E" />
      <Path
        d="M-21 1.40L-5.60 16.8L22.40 -15.4"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth="11.2"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  ),
};
