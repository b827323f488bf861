// Written by tools/pictures/vectors.ts.
import Svg, { Circle, Ellipse, G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Draws a cheering figure beside a phone, with confetti behind them and a tick badge on top. Each
 * confetti strip is a 7 by 16 rectangle centred on its own origin and placed by translate followed
 * by rotate, so it spins on the spot; with the two swapped it would swing around the confetti
 * group's origin. Angles above 360 just wrap, 434.78 being the same as 74.78. The confetti must
 * come before the figure and phone, because some pieces lie underneath: the strip at 58.3 68.34
 * lands at 210.3 176.34 on the canvas, inside the phone, and is painted over.
 */
export default function SuccessLoggedIn(props: SvgProps) {
  // The figure's hair is split around the face: five circles are painted before the face ellipse
  // and show only beyond its edge, and four more come after the features to cover the forehead.
  // Moving one set across the ellipse would hide the face or bare the forehead. On the phone, the
  // tick's origin at 54 154 is the middle of the button below it, 14 + 80 / 2 and 142 + 24 / 2, so
  // both move together. The large badge is placed in canvas units and painted last, as it overlaps
  // the phone's upper right corner; it neither tilts nor scales with the phone.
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
      <G transform="translate(152 108)">
        <Circle cx="90.6" cy="17.18" r="5" fill="#FFCE5C" />
        <G transform="translate(92.52 41.98) rotate(114.4)">
          <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#F2705E" />
        </G>
        <G transform="translate(58.3 68.34) rotate(69.53)">
          <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#9CC923" />
        </G>
        <Circle cx="22.75" cy="81.45" r="5" fill="#7A5C9E" />
        <G transform="translate(-14.24 86.18) rotate(189.38)">
          <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#00ab9e" />
        </G>
        <G transform="translate(-41.95 70.47) rotate(140.77)">
          <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#FFCE5C" />
        </G>
        <Circle cx="-71.32" cy="79.47" r="5" fill="#F2705E" />
        <G transform="translate(-92.56 49.93) rotate(241.66)">
          <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#9CC923" />
        </G>
        <G transform="translate(-105.86 3.79) rotate(197.95)">
          <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#7A5C9E" />
        </G>
        <Circle cx="-91.49" cy="-32.33" r="5" fill="#00ab9e" />
        <G transform="translate(-64.53 -55.09) rotate(310.49)">
          <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#FFCE5C" />
        </G>
        <G transform="translate(-55.9 -78.27) rotate(254.47)">
          <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#F2705E" />
        </G>
        <Circle cx="0.29" cy="-87" r="5" fill="#9CC923" />
        <G transform="translate(12.19 -98.66) rotate(367.05)">
          <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#7A5C9E" />
        </G>
        <G transform="translate(60.73 -73.7) rotate(329.49)">
          <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#00ab9e" />
        </G>
        <Circle cx="68.91" cy="-57.27" r="5" fill="#FFCE5C" />
        <G transform="translate(106.07 -28.87) rotate(434.78)">
          <Rect x="-3.5" y="-8" width="7" height="16" rx="3.5" fill="#F2705E" />
        </G>
      </G>
      <G transform="translate(112 214) scale(0.56)">
        <G>
          <G transform="translate(0 -319)" />
          <Path
            d="M-15 -168L-17.4 -88.01L-16 -20"
            fill="none"
            stroke="#004D92"
            strokeWidth="26"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <Path d="M-3 0v-13h-24q-14 2 -14 13Z" fill="#FFFFFF" />
          <Path
            d="M15 -168L17.4 -88.01L16 -20"
            fill="none"
            stroke="#004D92"
            strokeWidth="26"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <Path d="M3 0v-13h24q14 2 14 13Z" fill="#FFFFFF" />
          <Path d="M-11 -300h22v22q-11 12 -22 0Z" fill="#7A4A30" />
          <Path d="M-11 -290q11 9 22 0v6q-11 9 -22 0Z" fill="rgba(80,30,20,0.16)" />
          <Path
            d="M-20 -280Q-42 -276 -44 -254L-34 -160Q0 -152 34 -160L44 -254Q42 -276 20 -280Q0 -272 -20 -280Z"
            fill="#F5782D"
          />
          <Path
            d="M-34 -260L-89.93 -262.89L-80 -318"
            fill="none"
            stroke="#7A4A30"
            strokeWidth="15"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <Circle cx="-80" cy="-318" r="10.5" fill="#7A4A30" />
          <Path
            d="M-34 -260L-89.93 -262.89L-81.79 -308.08"
            fill="none"
            stroke="#e77430"
            strokeWidth="23"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <Path
            d="M34 -260L29.94 -204.15L76 -236"
            fill="none"
            stroke="#7A4A30"
            strokeWidth="15"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <Circle cx="76" cy="-236" r="10.5" fill="#7A4A30" />
          <Path
            d="M34 -260L29.94 -204.15L67.71 -230.27"
            fill="none"
            stroke="#e77430"
            strokeWidth="23"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <G transform="translate(0 -319)">
            <Circle cx="-28" cy="-8" r="17" fill="#2B2533" />
            <Circle cx="28" cy="-8" r="17" fill="#2B2533" />
            <Circle cx="-26" cy="12" r="14" fill="#2B2533" />
            <Circle cx="26" cy="12" r="14" fill="#2B2533" />
            <Circle cx="0" cy="-26" r="24" fill="#2B2533" />
            <Ellipse cx="0" cy="0" rx="28" ry="31" fill="#7A4A30" />
            <Circle cx="-26.6" cy="4" r="6" fill="#7A4A30" />
            <Circle cx="29.4" cy="4" r="6" fill="#7A4A30" />
            <Circle cx="-14.2" cy="10" r="4.6" fill="#F0705E" opacity="0.28" />
            <Circle cx="19.8" cy="10" r="4.6" fill="#F0705E" opacity="0.28" />
            <Circle cx="-6.5" cy="1" r="2.6" fill="#2E3B56" />
            <Circle cx="13.5" cy="1" r="2.6" fill="#2E3B56" />
            <Path
              d="M4.72 4v5"
              fill="none"
              stroke="rgba(80,30,20,0.16)"
              strokeWidth="3"
              strokeLinecap="round"
              strokeLinejoin="round"
            />
            <Path d="M-4.5 12Q3.5 15 11.5 12Q9.5 22 3.5 22Q-2.5 22 -4.5 12Z" fill="#FFFFFF" />
            <Circle cx="-21" cy="-20" r="13" fill="#2B2533" />
            <Circle cx="-6" cy="-27" r="14" fill="#2B2533" />
            <Circle cx="10" cy="-27" r="14" fill="#2B2533" />
            <Circle cx="23" cy="-19" r="12" fill="#2B2533" />
          </G>
        </G>
      </G>
      <G transform="translate(204 126) rotate(6) scale(0.74)">
        <Rect x="-60" y="-120" width="120" height="240" rx="20" fill="#2E3B56" />
        <Rect x="-54" y="-114" width="108" height="228" rx="15" fill="#FFFFFF" />
        <G transform="translate(-54 -114)">
          <Rect x="0" y="0" width="108" height="228" rx="15" fill="#FFF9F1" />
          <Circle cx="54" cy="82" r="34" fill="#cceeec" />
          <Circle cx="54" cy="73" r="13" fill="#00ab9e" />
          <Path d="M30 101q24 -24 48 0q-24 20 -48 0Z" fill="#00ab9e" />
          <Rect x="14" y="142" width="80" height="24" rx="12" fill="#00ab9e" />
          <G transform="translate(54 154)">
            <Path
              d="M-5.39 0.36L-1.44 4.32L5.76 -3.96"
              fill="none"
              stroke="#FFFFFF"
              strokeWidth="2.88"
              strokeLinecap="round"
              strokeLinejoin="round"
            />
          </G>
        </G>
        <Rect x="-16" y="-108" width="32" height="7" rx="3.5" fill="#2E3B56" />
      </G>
      <G transform="translate(240 62)">
        <Circle cx="0" cy="0" r="23.94" fill="#FFFFFF" />
        <Circle cx="0" cy="0" r="21" fill="#009A3E" />
        <Path
          d="M-12.6 0.84L-3.36 10.08L13.44 -9.24"
          fill="none"
          stroke="#FFFFFF"
          strokeWidth="6.72"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </Svg>
  );
}
