// Written by tools/pictures/vectors.ts.
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import type { Thing } from '../film';

/**
 * Backdrop: a circle of radius 150 whose lower left is pulled out into a rounded corner, inside a
 * box that leaves 5 units of margin. The darker floor starts at y 90 and meets the circle exactly
 * at x 120, because 120² + 90² = 150²; moving the floor line means recomputing that x. The pale
 * disc reaches about 124 units from the centre, so it stays within the outline.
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
        fill="#ccddec"
      />
      <Circle cx="27" cy="-30" r="84" fill="#FFFFFF" opacity="0.35" />
      <Path d="M-150 90H120A150 150 0 0 1 0 150H-111Q-150 150 -150 111Z" fill="#a2c1dd" />
    </Svg>
  ),
};

/**
 * Confetti: 24 pieces whose centres lie roughly 115 to 154 units from the middle, which leaves the
 * centre free for the basket. Each strip is drawn around its own origin, from -3.5 and -8, so
 * rotate spins it in place before translate moves it outwards. Angles above 360 simply wrap, so
 * 391.89 looks like 31.89. The 340 box is needed because the outermost strip reaches about 162
 * units.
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
        <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#0055a2" />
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
      <Circle cx="-109.73" cy="80.09" r="5" fill="#0055a2" />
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
        <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#0055a2" />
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
        <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#0055a2" />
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
 * Handle and dark inner wall, the part that belongs behind the groceries. Position, box and the
 * translate and scale of the group are the same as in basketFront, and both must change together
 * or the halves come apart. The handle's ends at y -84 fall within the front rim's -94 to -77, so
 * the rim hides them when it is drawn on top.
 */
export const basketBack: Thing = {
  x: 175,
  y: 182,
  width: 260,
  height: 240,
  drawing: (
    <Svg width="100%" height="100%" viewBox="-130 -120 260 240">
      <G transform="translate(0 114) scale(1.25)">
        <Path
          d="M-58 -84C-52 -190 52 -190 58 -84"
          fill="none"
          stroke="#004079"
          strokeWidth="9"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path d="M-88 -92H88L82 -70H-82Z" fill="#002b51" />
      </G>
    </Svg>
  ),
};

/**
 * The inner translate of -16 centres a 32 unit icon on the origin, so rotation and scale act
 * around its middle; 32 × 3.25 makes it 104 units wide in a box of 136. The spare room is for the
 * tilt of -28 degrees. Being first in the film, it lands at 1.2 and goes through all five dips.
 */
export const grocery1: Thing = {
  x: 104,
  y: 158,
  width: 136,
  height: 136,
  drawing: (
    <Svg width="100%" height="100%" viewBox="-68 -68 136 136">
      <G transform="translate(0 0) rotate(-28) scale(3.25)">
        <G transform="translate(-16 -16)">
          <G fill="none">
            <Path
              fill="#f3ad61"
              d="M17.23 5.84L17.07 6v2.07H15L12.57 10.5l-.077 2l-2 .077L8.07 15L8 17l-1.99.078l-.158.15a6.31 6.31 0 0 0 0 8.92a6.31 6.31 0 0 0 8.92 0l11.38-11.38a6.31 6.31 0 0 0 0-8.92a6.31 6.31 0 0 0-8.92 0"
            />
            <Path
              fill="#fff3d7"
              d="m5.97 17.10l4.43 4.43a1.55 1.55 0 0 0 2.20 0a1.55 1.55 0 0 0 0-2.20L8.18 14.89zm4.46-4.46l4.44 4.44a1.55 1.55 0 0 0 2.20 0a1.57 1.57 0 0 0 0-2.20l-4.44-4.44zm4.46-4.46l4.43 4.43a1.55 1.55 0 0 0 2.20 0a1.55 1.55 0 0 0 0-2.20l-4.43-4.43z"
            />
          </G>
        </G>
      </G>
    </Svg>
  ),
};

/**
 * Three layers painted in order: dark leaf, lighter leaf, then the veins, which would disappear if
 * they came earlier. The group's fill of none is only a default, so a path added without its own
 * fill would be invisible. At index 1 the film gives it an x offset of -14 and a turn of 80, and
 * it lands at 1.5.
 */
export const grocery2: Thing = {
  x: 148,
  y: 142,
  width: 120,
  height: 120,
  drawing: (
    <Svg width="100%" height="100%" viewBox="-60 -60 120 120">
      <G transform="translate(0 0) rotate(-8) scale(2.87)">
        <G transform="translate(-16 -16)">
          <G fill="none">
            <Path
              fill="#25825A"
              d="M12.12 5.38c-2.59-1.35-5.81-.41-7.24 2.16c-.9 1.62-.89 3.51-.11 5.05c-.84.39-1.56 1.04-2.04 1.9a4.57 4.57 0 0 0-.13 4.22c.8 1.68.79 3.64-.12 5.26a3.79 3.79 0 0 0 .83 4.72a3.79 3.79 0 0 0 4.72.83c1.62-.91 3.58-.92 5.26-.12c1.3.62 2.87.63 4.22-.13c.86-.48 1.51-1.2 1.9-2.04c1.54.78 3.43.79 5.05-.11c2.57-1.43 3.51-4.65 2.16-7.24c.48-.13.96-.34 1.4-.64a4.58 4.58 0 0 0 1.55-5.73a4.57 4.57 0 0 0-7.28-1.37a5.4 5.4 0 0 0-1.10-1.32a5.4 5.4 0 0 0-1.32-1.10a4.57 4.57 0 0 0-1.37-7.28a4.58 4.58 0 0 0-5.73 1.55c-.3.44-.51.92-.64 1.4"
            />
            <Path
              fill="#93CB5A"
              d="M23.96 22.06a5.41 5.41 0 0 0 .1-7.55c.43-.26.83-.59 1.17-1c1.43-1.71 1.4-4.25-.07-5.93a4.57 4.57 0 0 0-6.68-.23c-.27.27-.5.57-.69.89a5.41 5.41 0 0 0-7.55.1a5.4 5.4 0 0 0-1.49 4.82c-.91.15-1.78.58-2.48 1.28a4.52 4.52 0 0 0-1.27 4.01c.32 1.83-.23 3.71-1.54 5.03a3.79 3.79 0 0 0 5.36 5.36c1.32-1.32 3.19-1.86 5.03-1.54a4.56 4.56 0 0 0 4.02-1.27c.7-.7 1.12-1.57 1.28-2.48c1.69.31 3.5-.18 4.81-1.49"
            />
            <Path
              fill="#C9E265"
              d="M13.86 11.48a.5.5 0 0 1 .626.33l1.25 4.03l4.24-4.24a.5.5 0 0 1 .707.70l-4.24 4.24l4.04 1.25a.5.5 0 0 1-.296.95l-4.55-1.41l-4.06 4.06l2.84.885a.5.5 0 1 1-.296.95l-3.35-1.04l-2.22 2.22a.5.5 0 1 1-.707-.707l2.22-2.22l-1.04-3.35A.5.5 0 0 1 10 17.86l.884 2.85l4.06-4.06l-1.41-4.54a.5.5 0 0 1 .329-.626"
            />
          </G>
        </G>
      </G>
    </Svg>
  ),
};

/**
 * The second path holds the top face and the round spots in a deeper yellow, so it has to follow
 * the body it is painted on. At 32 × 2.5 = 80 units, tilted 8 degrees, the icon needs about 90 of
 * the 104 unit box. As the middle grocery it gets an x offset of (2 - 2) × 14 = 0 and falls
 * straight down.
 */
export const grocery3: Thing = {
  x: 204,
  y: 146,
  width: 104,
  height: 104,
  drawing: (
    <Svg width="100%" height="100%" viewBox="-52 -52 104 104">
      <G transform="translate(0 0) rotate(8) scale(2.5)">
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
 * Scaled to about 84 units and tilted 24 degrees. The green top is painted first, the orange body
 * covers its foot, and the darker stripes come last. It lands at 2.1 as the fourth grocery, so
 * dips.slice(3) leaves it two dips: its own landing and that of grocery5.
 */
export const grocery4: Thing = {
  x: 244,
  y: 158,
  width: 110,
  height: 110,
  drawing: (
    <Svg width="100%" height="100%" viewBox="-55 -55 110 110">
      <G transform="translate(0 0) rotate(24) scale(2.62)">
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
 * The smallest grocery and the only one without a tilt. It rests lowest, at y 168, and comes last
 * among the groceries in the film, in front of its neighbours if the cast is painted in order. Its
 * landing at 2.4 is also the film's end mark, from which the closing effects are timed. The stem
 * is painted before the body, which covers its lower end.
 */
export const grocery5: Thing = {
  x: 176,
  y: 168,
  width: 86,
  height: 86,
  drawing: (
    <Svg width="100%" height="100%" viewBox="-43 -43 86 86">
      <G transform="translate(0 0) scale(2.06)">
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
 * Body, slats and rim, listed after the groceries so that it can cover their lower parts. The rim
 * spans y -94 to -77 and the body starts at -80, so they overlap by 3 units and no gap shows. The
 * slats narrow from 52.44 to 46 at the outside, following the taper of the body. With the offset
 * of 114 and the scale of 1.25, the rim's top sits at about y 178 in the film, below the centres
 * of all five groceries.
 */
export const basketFront: Thing = {
  x: 175,
  y: 182,
  width: 260,
  height: 240,
  drawing: (
    <Svg width="100%" height="100%" viewBox="-130 -120 260 240">
      <G transform="translate(0 114) scale(1.25)">
        <Path d="M-84 -80L-68 -6Q-66 0 -60 0H60Q66 0 68 -6L84 -80Z" fill="#0055a2" />
        <Path
          d="M-52.44 -60L-46 -16"
          fill="none"
          stroke="#004d92"
          strokeWidth="8"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M-26.22 -60L-23 -16"
          fill="none"
          stroke="#004d92"
          strokeWidth="8"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M0 -60L0 -16"
          fill="none"
          stroke="#004d92"
          strokeWidth="8"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M26.22 -60L23 -16"
          fill="none"
          stroke="#004d92"
          strokeWidth="8"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M52.44 -60L46 -16"
          fill="none"
          stroke="#004d92"
          strokeWidth="8"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Rect x="-95" y="-94" width="190" height="17" rx="8.5" fill="#4c88be" />
      </G>
    </Svg>
  ),
};

/**
 * Closing badge. The white disc of radius 39.9 under the green one of 35 leaves a rim of 4.9 units
 * that sets the badge off from the basket behind it. The tick's round stroke ends stay inside the
 * green, as its furthest point lies about 27 units out and half the stroke adds 5.6. The film
 * brings it in at 2.65, together with the paper.
 */
export const done: Thing = {
  x: 252,
  y: 282,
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
