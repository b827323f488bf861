// Written by tools/pictures/vectors.ts.
import Svg, { Circle, Ellipse, G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Draws a figure pointing at a tilted phone whose screen shows signal arcs and a cross badge. The
 * phone's frame is centred on its group's origin, x -60 to 60 and y -120 to 120, so rotate(5)
 * tilts it about its middle. An inner translate(-54 -114) then puts the origin at the screen's top
 * left corner, and the content is placed in plain 0 to 108 by 0 to 228 units. The signal's 54 111
 * is thus 0 -3 in the frame, almost at the phone's centre. The short bar at y -108 uses frame
 * units and is painted after the screen, which would otherwise cover it.
 */
export default function NoInternet(props: SvgProps) {
  // The signal is three quarter circles around the dot at 0 0. Each end point is the radius times
  // 0.7071 on both axes, so radius 17.48 gives 12.36 and 32.19 gives 22.76; change a radius and
  // its ends together, or the arcs lose their shared centre. In the head, the circle at -2.52 -42
  // is painted before the face, so its lower edge is tucked behind it, while the last path lies
  // over the forehead. Eyes and mouth are centred on x 4.2, not 0, for example (-5.8 + 14.2) / 2,
  // which turns the face towards the phone; shift them as a set.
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
      <G transform="translate(98 214) scale(0.56)">
        <G>
          <G transform="translate(0 -319)" />
          <Path
            d="M-15 -168L-17.4 -88.01L-16 -20"
            fill="none"
            stroke="#2E3B56"
            strokeWidth="26"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <Path d="M-3 0v-13h-24q-14 2 -14 13Z" fill="#FFFFFF" />
          <Path
            d="M15 -168L17.4 -88.01L16 -20"
            fill="none"
            stroke="#2E3B56"
            strokeWidth="26"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <Path d="M3 0v-13h24q14 2 14 13Z" fill="#FFFFFF" />
          <Path d="M-11 -300h22v22q-11 12 -22 0Z" fill="#EDB48E" />
          <Path d="M-11 -290q11 9 22 0v6q-11 9 -22 0Z" fill="rgba(80,30,20,0.16)" />
          <Path
            d="M-20 -280Q-42 -276 -44 -254L-34 -160Q0 -152 34 -160L44 -254Q42 -276 20 -280Q0 -272 -20 -280Z"
            fill="#FFCE5C"
          />
          <Path
            d="M-34 -260L-48.24 -205.84L-44 -150"
            fill="none"
            stroke="#EDB48E"
            strokeWidth="15"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <Circle cx="-44" cy="-150" r="10.5" fill="#EDB48E" />
          <Path
            d="M-34 -260L-48.24 -205.84L-44.76 -160.05"
            fill="none"
            stroke="#f0c45c"
            strokeWidth="23"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <Path
            d="M34 -260L22.59 -205.18L76 -222"
            fill="none"
            stroke="#EDB48E"
            strokeWidth="15"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <Circle cx="76" cy="-222" r="10.5" fill="#EDB48E" />
          <Path
            d="M34 -260L22.59 -205.18L66.39 -218.97"
            fill="none"
            stroke="#f0c45c"
            strokeWidth="23"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <G transform="translate(0 -319)">
            <Circle cx="-2.52" cy="-42" r="15" fill="#2B2533" />
            <Ellipse cx="0" cy="0" rx="28" ry="31" fill="#EDB48E" />
            <Circle cx="-26.32" cy="4" r="6" fill="#EDB48E" />
            <Circle cx="29.68" cy="4" r="6" fill="#EDB48E" />
            <Circle cx="-13.64" cy="10" r="4.6" fill="#F0705E" opacity="0.28" />
            <Circle cx="20.36" cy="10" r="4.6" fill="#F0705E" opacity="0.28" />
            <Circle cx="-5.8" cy="1" r="2.6" fill="#2E3B56" />
            <Circle cx="14.2" cy="1" r="2.6" fill="#2E3B56" />
            <Path
              d="M5.67 4v5"
              fill="none"
              stroke="rgba(80,30,20,0.16)"
              strokeWidth="3"
              strokeLinecap="round"
              strokeLinejoin="round"
            />
            <Path
              d="M-1.79 17Q4.2 12 10.2 17"
              fill="none"
              stroke="#2E3B56"
              strokeWidth="2.4"
              strokeLinecap="round"
              strokeLinejoin="round"
            />
            <Path
              d="M-30 -2C-34 -44 34 -44 30 -2C28.84 -14 22.2 -20 14.2 -21C0.20 -20 -22 -18 -30 -2Z"
              fill="#2B2533"
            />
          </G>
        </G>
      </G>
      <G transform="translate(198 126) rotate(5) scale(0.78)">
        <Rect x="-60" y="-120" width="120" height="240" rx="20" fill="#2E3B56" />
        <Rect x="-54" y="-114" width="108" height="228" rx="15" fill="#FFFFFF" />
        <G transform="translate(-54 -114)">
          <Rect x="0" y="0" width="108" height="228" rx="15" fill="#F3F4FA" />
          <Circle cx="54" cy="92" r="42" fill="#FFFFFF" />
          <G transform="translate(54 111)">
            <Path
              d="M-12.36 -12.36A17.48 17.48 0 0 1 12.36 -12.36"
              fill="none"
              stroke="#00ab9e"
              strokeWidth="6.9"
              strokeLinecap="round"
              strokeLinejoin="round"
            />
            <Path
              d="M-22.76 -22.76A32.19 32.19 0 0 1 22.76 -22.76"
              fill="none"
              stroke="#00ab9e"
              strokeWidth="6.9"
              strokeLinecap="round"
              strokeLinejoin="round"
            />
            <Path
              d="M-33.17 -33.17A46.92 46.92 0 0 1 33.17 -33.17"
              fill="none"
              stroke="#00ab9e"
              strokeWidth="6.9"
              strokeLinecap="round"
              strokeLinejoin="round"
            />
            <Circle cx="0" cy="0" r="5.06" fill="#00ab9e" />
          </G>
          <G transform="translate(82 122)">
            <Circle cx="0" cy="0" r="19.38" fill="#FFFFFF" />
            <Circle cx="0" cy="0" r="17" fill="#F2705E" />
            <Path
              d="M-7.48 -7.48L7.48 7.48M7.48 -7.48L-7.48 7.48"
              fill="none"
              stroke="#FFFFFF"
              strokeWidth="5.44"
              strokeLinecap="round"
              strokeLinejoin="round"
            />
          </G>
          <Rect x="24" y="154" width="60" height="8" rx="4" fill="#D5D9E6" />
          <Rect x="34" y="172" width="40" height="8" rx="4" fill="#D5D9E6" />
        </G>
        <Rect x="-16" y="-108" width="32" height="7" rx="3.5" fill="#2E3B56" />
      </G>
    </Svg>
  );
}
