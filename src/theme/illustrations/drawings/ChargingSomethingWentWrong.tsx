// Written by tools/pictures/vectors.ts.
import Svg, { Circle, Ellipse, G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Draws a charging post, a standing figure with a hand at its head and a cross badge on one 300 by
 * 250 canvas. The props spread comes after width, height and viewBox, so a caller's values win.
 * Passing width 150 and height 125 halves the picture, because the viewBox still maps 300 by 250
 * units onto that area. Passing a viewBox replaces the coordinate system that the shapes below are
 * placed in, so it can crop or shift the picture. The nested JSX children take precedence over
 * children in props. No state or hook is used, so the output depends on props alone.
 */
export default function ChargingSomethingWentWrong(props: SvgProps) {
  // Later elements paint over earlier ones, so the order is backdrop, post, figure, cable, plug,
  // badge. Each arm needs it too: a 15 wide line and a hand circle come first, then a 23 wide
  // sleeve hides the line. The sleeve ends about 10 units before the hand's centre (-39.06 -311.58
  // against -30 -316) and its round cap adds 11.5, so just the outer part of the hand stays clear
  // of it. The cable lies outside the post's group, in canvas units. The socket's centre is at 210
  // - 72 * 0.96 = 140.88, close to the cable's start at 186 140, so move both together.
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
      <G transform="translate(186 210) scale(0.96)">
        <Rect x="-44" y="-8" width="88" height="8" rx="4" fill="#63708A" />
        <Rect x="-34" y="-180" width="68" height="174" rx="18" fill="#FFFFFF" />
        <Path d="M10 -180h6q18 0 18 18v156h-24Z" fill="#F3F4FA" />
        <Rect x="-22" y="-164" width="44" height="52" rx="9" fill="#005e75" />
        <G transform="translate(0 -138)">
          <Path d="M3.59 -18L-10.79 3H-0.89L-3.59 18L10.79 -3.59H0.89Z" fill="#F2705E" />
        </G>
        <Rect x="-22" y="-100" width="44" height="7" rx="3.5" fill="#F2705E" />
        <Circle cx="0" cy="-72" r="13" fill="#2E3B56" />
        <Circle cx="-4" cy="-74" r="2.5" fill="#D5D9E6" />
        <Circle cx="4" cy="-74" r="2.5" fill="#D5D9E6" />
        <Circle cx="0" cy="-67" r="2.5" fill="#D5D9E6" />
      </G>
      <G transform="translate(92 214) scale(0.56)">
        <G>
          <G transform="translate(0 -319) rotate(4)" />
          <Path
            d="M-15 -168L-17.4 -88.01L-16 -20"
            fill="none"
            stroke="#48526D"
            strokeWidth="26"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <Path d="M-3 0v-13h-24q-14 2 -14 13Z" fill="#FFFFFF" />
          <Path
            d="M15 -168L17.4 -88.01L16 -20"
            fill="none"
            stroke="#48526D"
            strokeWidth="26"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <Path d="M3 0v-13h24q14 2 14 13Z" fill="#FFFFFF" />
          <Path d="M-11 -300h22v22q-11 12 -22 0Z" fill="#F9D2B8" />
          <Path d="M-11 -290q11 9 22 0v6q-11 9 -22 0Z" fill="rgba(80,30,20,0.16)" />
          <Path
            d="M-20 -280Q-42 -276 -44 -254L-34 -160Q0 -152 34 -160L44 -254Q42 -276 20 -280Q0 -272 -20 -280Z"
            fill="#4CC4BB"
          />
          <Path
            d="M-34 -260L-80.33 -291.45L-30 -316"
            fill="none"
            stroke="#F9D2B8"
            strokeWidth="15"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <Circle cx="-30" cy="-316" r="10.5" fill="#F9D2B8" />
          <Path
            d="M-34 -260L-80.33 -291.45L-39.06 -311.58"
            fill="none"
            stroke="#4abab4"
            strokeWidth="23"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <Path
            d="M34 -260L48.24 -205.84L44 -150"
            fill="none"
            stroke="#F9D2B8"
            strokeWidth="15"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <Circle cx="44" cy="-150" r="10.5" fill="#F9D2B8" />
          <Path
            d="M34 -260L48.24 -205.84L44.76 -160.05"
            fill="none"
            stroke="#4abab4"
            strokeWidth="23"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <G transform="translate(0 -319) rotate(4)">
            <Ellipse cx="0" cy="0" rx="28" ry="31" fill="#F9D2B8" />
            <Circle cx="-26.32" cy="4" r="6" fill="#F9D2B8" />
            <Circle cx="29.68" cy="4" r="6" fill="#F9D2B8" />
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
              fill="#E2B15B"
            />
          </G>
        </G>
      </G>
      <Path
        d="M186 140C230 140 214 206 246 196"
        fill="none"
        stroke="#2E3B56"
        strokeWidth="6"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <G transform="translate(246 197) rotate(168) scale(0.7)">
        <Rect x="0" y="-8" width="11" height="5" rx="2" fill="#63708A" />
        <Rect x="0" y="4" width="11" height="5" rx="2" fill="#63708A" />
        <Path d="M10 -15V15H28Q42 15 42 0Q42 -15 28 -15Z" fill="#2E3B56" />
        <Rect x="18" y="-15" width="5" height="30" fill="#9CC923" />
      </G>
      <G transform="translate(226 50)">
        <Circle cx="0" cy="0" r="25.08" fill="#FFFFFF" />
        <Circle cx="0" cy="0" r="22" fill="#F2705E" />
        <Path
          d="M-9.68 -9.68L9.68 9.68M9.68 -9.68L-9.68 9.68"
          fill="none"
          stroke="#FFFFFF"
          strokeWidth="7.04"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </Svg>
  );
}
