// Written by tools/pictures/vectors.ts.
import Svg, { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Draws a letter in an open envelope with a clock badge at the lower right corner. The mark on the
 * letter repeats the backdrop's outline at another size: both have one tighter corner that starts
 * at 0.74 of the radius, 118 giving 87.32 and 16 giving 11.84. The clock is placed in canvas
 * units, outside the envelope's rotated group, so it stays upright and does not follow when the
 * envelope moves. Its hands are a single path bending at 218 187, so a move must change that path
 * and both circles.
 */
export default function RestrictionNotVerified(props: SvgProps) {
  // The envelope works by paint order: back with raised flap, then the letter, then the front
  // pocket. The letter reaches down to y 44, but the pocket's edge dips only to about y 36 in the
  // middle and climbs to y -16 at the sides, so the letter's lower part looks tucked in. The
  // second text bar spans y 5 to 11 and stays visible, since at its left end, x -32, the pocket's
  // edge is at about y 16. Lowering the bars or raising that edge would start to hide them.
  return (
    <Svg width={300} height={250} viewBox="0 0 300 250" {...props}>
      <G transform="translate(150 126)">
        <Path
          d="M0 -118C65.17 -118 118 -65.17 118 0C118 65.17 65.17 118 0 118H-87.32Q-118 118 -118 87.32V0C-118 -65.17 -65.17 -118 0 -118Z"
          fill="#cceeec"
        />
        <Circle cx="21.24" cy="-23.6" r="66.08" fill="#FFFFFF" opacity="0.35" />
        <Path d="M-118 70.8H94.4A118 118 0 0 1 0 118H-87.32Q-118 118 -118 87.32Z" fill="#a2e0dc" />
      </G>
      <G transform="translate(146 142) rotate(-4) scale(1.02)">
        <Path d="M-80 -18L0 -76L80 -18V62H-80Z" fill="#d9b45b" />
        <G>
          <Rect x="-58" y="-66" width="116" height="110" rx="8" fill="#FFFFFF" />
          <G transform="translate(0 -34)">
            <Path
              d="M0 -16C8.83 -16 16 -8.83 16 0C16 8.83 8.83 16 0 16H-11.84Q-16 16 -16 11.84V0C-16 -8.83 -8.83 -16 0 -16Z"
              fill="#00ab9e"
            />
            <Path
              d="M-4.76 -5.95L0.39 1.98M5.35 -5.95L-2.38 7.14"
              fill="none"
              stroke="#FFFFFF"
              strokeWidth="3.77"
              strokeLinecap="round"
              strokeLinejoin="round"
            />
          </G>
          <Rect x="-32" y="-8" width="64" height="6" rx="3" fill="#D5D9E6" />
          <Rect x="-32" y="5" width="44" height="6" rx="3" fill="#D5D9E6" />
        </G>
        <Path
          d="M-80 -16L-6 34Q0 38 6 34L80 -16V56Q80 64 72 64H-72Q-80 64 -80 56Z"
          fill="#FFCE5C"
        />
        <Path
          d="M-74 60L-14 22M74 60L14 22"
          fill="none"
          stroke="#e6bc5b"
          strokeWidth="4"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
      <Circle cx="218" cy="186" r="30" fill="#FFFFFF" />
      <Circle cx="218" cy="186" r="26" fill="#7A5C9E" />
      <Path
        d="M218 170V187L229 193"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth="6"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx="72" cy="70" r="6" fill="#F2705E" />
      <Circle cx="236" cy="96" r="5" fill="#00ab9e" />
    </Svg>
  );
}
