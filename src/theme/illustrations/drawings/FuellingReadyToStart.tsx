// Written by tools/pictures/vectors.ts.
import Svg, { Circle, Ellipse, G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Draws a fuel pump whose hose and nozzle reach the rear of a car, with a drop badge above. The
 * defaults give a 6 to 5 shape; a caller who passes a square size gets empty margins and not a
 * stretched picture, since the viewBox is fitted whole by default. The pump's darker top is two
 * rectangles: the first, from y -190 to -150, has rounded corners, and the second, from -168 to
 * -150, squares off the lower two so that the band meets the casing in a straight line. Both have
 * to move or change height together.
 */
export default function FuellingReadyToStart(props: SvgProps) {
  // The nozzle group uses scale(-0.8 0.8): the negative x mirrors it so that the spout points
  // right, towards the car. Local x 2 lands at 160 - 1.6 = 158.4, on the dark circle at 158 181,
  // which must be painted after the car and before the nozzle. The hose starts at 102 150, on the
  // pump's right edge (62 + 48 * 0.84 = 102.32), and ends at 131 204 inside the handle, which is
  // painted later and hides the end. Moving the pump, car or nozzle means redoing these points.
  // The drop's lower half is a half circle of radius 10 from 10 4.5 to -10 4.5.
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
      <G transform="translate(62 210) scale(0.84)">
        <Rect x="-58" y="-10" width="116" height="10" rx="4" fill="#63708A" />
        <Rect x="-48" y="-190" width="96" height="184" rx="14" fill="#005e75" />
        <Rect x="-48" y="-190" width="96" height="40" rx="14" fill="#004658" />
        <Rect x="-48" y="-168" width="96" height="18" fill="#004658" />
        <Rect x="-34" y="-138" width="68" height="46" rx="7" fill="#FFFFFF" />
        <Rect x="-34" y="-82" width="68" height="10" rx="5" fill="#4d8e9e" />
        <G transform="translate(0 -170)">
          <Path
            d="M0 -11C6.07 -11 11 -6.07 11 0C11 6.07 6.07 11 0 11H-8.14Q-11 11 -11 8.14V0C-11 -6.07 -6.07 -11 0 -11Z"
            fill="#9CC923"
          />
        </G>
        <G transform="translate(0 -116)">
          <Path
            d="M-14.39 0.96L-3.84 11.52L15.36 -10.56"
            fill="none"
            stroke="#009A3E"
            strokeWidth="7.68"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </G>
      </G>
      <G transform="translate(216 216) scale(0.62)">
        <Ellipse cx="0" cy="0" rx="138" ry="7" fill="rgba(46,59,86,0.14)" />
        <Path d="M-78 -62C-66 -102 -52 -106 -22 -106H22C50 -106 66 -84 82 -60Z" fill="#069e95" />
        <Path d="M-66 -62C-58 -92 -48 -96 -24 -96H-6V-62Z" fill="#D6EEF8" />
        <Path d="M4 -62V-96H20C42 -96 54 -80 66 -62Z" fill="#D6EEF8" />
        <Path
          d="M-122 -20V-44Q-122 -62 -100 -64H80C112 -62 126 -50 128 -30V-20Q128 -12 120 -12H-114Q-122 -12 -122 -20Z"
          fill="#00ab9e"
        />
        <Path d="M-122 -30H128V-20Q128 -12 120 -12H-114Q-122 -12 -122 -20Z" fill="#069b94" />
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
      <Path
        d="M102 150C126 156 108 218 118 219C127 220 132 214 131 204"
        fill="none"
        stroke="#2E3B56"
        strokeWidth="5"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx="158" cy="181" r="6" fill="#2E3B56" />
      <G transform="translate(160 181) scale(-0.8 0.8)">
        <Path
          d="M2 1H18"
          fill="none"
          stroke="#63708A"
          strokeWidth="8"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M19 8Q18 22 30 23"
          fill="none"
          stroke="#63708A"
          strokeWidth="3.5"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M12 -10H33Q45 -10 45 2V25Q45 32 38 32H34Q27 32 27 25V10H12Q9 10 9 7V-7Q9 -10 12 -10Z"
          fill="#9CC923"
        />
      </G>
      <G transform="translate(190 88)">
        <Circle cx="0" cy="0" r="25.08" fill="#FFFFFF" />
        <Circle cx="0" cy="0" r="22" fill="#9CC923" />
        <Path d="M0 -14C7 -5 10 0 10 4.50a10 10 0 0 1 -20 0C-10 0 -7 -5 0 -14Z" fill="#2E3B56" />
      </G>
    </Svg>
  );
}
