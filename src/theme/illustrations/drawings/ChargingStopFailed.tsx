// Written by tools/pictures/vectors.ts.
import Svg, { Circle, Ellipse, G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Draws a charging post cabled to a car, with a stop badge and a smaller warning badge above. The
 * backdrop group moves its origin to 150 126, so a shape of radius 118 covers x 32 to 268 and y 8
 * to 244 and stays inside the canvas. The ground band ends at 94.4 70.8, which lies on that same
 * circle because 94.4² + 70.8² = 118². Its arc can therefore follow the backdrop's edge down to 0
 * 118. Changing the radius or the band's height alone would make the band spill over the edge or
 * fall short of it.
 */
export default function ChargingStopFailed(props: SvgProps) {
  // The cable is drawn in canvas units and has to match two scaled groups by hand. It starts at
  // 226 146, inside the socket disc, whose centre is at 210 - 72 * 0.86 = 148.08 with a radius of
  // about 11. It ends at 172 184, under the plug's body, so the plug must be painted after it to
  // hide the round end. The badges are sized from their coloured discs: the white ring is 1.14
  // times the radius, 29 giving 33.06 and 14 giving 15.96. The small badge comes last because it
  // overlaps the large one, and its ring keeps the two apart.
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
      <G transform="translate(226 210) scale(0.86)">
        <Rect x="-44" y="-8" width="88" height="8" rx="4" fill="#63708A" />
        <Rect x="-34" y="-180" width="68" height="174" rx="18" fill="#FFFFFF" />
        <Path d="M10 -180h6q18 0 18 18v156h-24Z" fill="#F3F4FA" />
        <Rect x="-22" y="-164" width="44" height="52" rx="9" fill="#005e75" />
        <G transform="translate(0 -138)">
          <Path d="M3.59 -18L-10.79 3H-0.89L-3.59 18L10.79 -3.59H0.89Z" fill="#9CC923" />
        </G>
        <Rect x="-22" y="-100" width="44" height="7" rx="3.5" fill="#9CC923" />
        <Circle cx="0" cy="-72" r="13" fill="#2E3B56" />
        <Circle cx="-4" cy="-74" r="2.5" fill="#D5D9E6" />
        <Circle cx="4" cy="-74" r="2.5" fill="#D5D9E6" />
        <Circle cx="0" cy="-67" r="2.5" fill="#D5D9E6" />
      </G>
      <Path
        d="M226 146C188 150 206 208 172 184"
        fill="none"
        stroke="#2E3B56"
        strokeWidth="6"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <G transform="translate(98 216) scale(0.62)">
        <Ellipse cx="0" cy="0" rx="138" ry="7" fill="rgba(46,59,86,0.14)" />
        <Path d="M-78 -62C-66 -102 -52 -106 -22 -106H22C50 -106 66 -84 82 -60Z" fill="#da6a5d" />
        <Path d="M-66 -62C-58 -92 -48 -96 -24 -96H-6V-62Z" fill="#D6EEF8" />
        <Path d="M4 -62V-96H20C42 -96 54 -80 66 -62Z" fill="#D6EEF8" />
        <Path
          d="M-122 -20V-44Q-122 -62 -100 -64H80C112 -62 126 -50 128 -30V-20Q128 -12 120 -12H-114Q-122 -12 -122 -20Z"
          fill="#F2705E"
        />
        <Path d="M-122 -30H128V-20Q128 -12 120 -12H-114Q-122 -12 -122 -20Z" fill="#d7695d" />
        <Rect x="8" y="-52" width="18" height="5" rx="2.5" fill="#FFFFFF" opacity="0.7" />
        <Path d="M112 -50Q126 -46 127 -36H116Q108 -40 112 -50Z" fill="#FFCE5C" />
        <Rect x="-122" y="-50" width="9" height="14" rx="3" fill="#F2705E" />
        <Circle cx="-72" cy="-14" r="21" fill="#2E3B56" />
        <Circle cx="-72" cy="-14" r="10" fill="#D5D9E6" />
        <Circle cx="-72" cy="-14" r="4" fill="#63708A" />
        <Circle cx="76" cy="-14" r="21" fill="#2E3B56" />
        <Circle cx="76" cy="-14" r="10" fill="#D5D9E6" />
        <Circle cx="76" cy="-14" r="4" fill="#63708A" />
      </G>
      <G transform="translate(160 176) rotate(10) scale(0.6)">
        <Rect x="0" y="-8" width="11" height="5" rx="2" fill="#63708A" />
        <Rect x="0" y="4" width="11" height="5" rx="2" fill="#63708A" />
        <Path d="M10 -15V15H28Q42 15 42 0Q42 -15 28 -15Z" fill="#2E3B56" />
        <Rect x="18" y="-15" width="5" height="30" fill="#9CC923" />
      </G>
      <G transform="translate(122 84)">
        <Circle cx="0" cy="0" r="33.06" fill="#FFFFFF" />
        <Circle cx="0" cy="0" r="29" fill="#F2705E" />
        <Rect x="-11" y="-11" width="22" height="22" rx="4" fill="#FFFFFF" />
      </G>
      <G transform="translate(148 62)">
        <Circle cx="0" cy="0" r="15.96" fill="#FFFFFF" />
        <Circle cx="0" cy="0" r="14" fill="#FFCE5C" />
        <Path
          d="M0 -6.72V1.12"
          fill="none"
          stroke="#2E3B56"
          strokeWidth="3.64"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Circle cx="0" cy="7" r="2.1" fill="#2E3B56" />
      </G>
    </Svg>
  );
}
