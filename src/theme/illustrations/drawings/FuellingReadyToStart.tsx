// Written by tools/pictures/vectors.ts.
import Svg, { Circle, G, Path, Rect, Text, type SvgProps } from 'react-native-svg';

export default function FuellingReadyToStart(props: SvgProps) {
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
      <G transform="translate(118 210) scale(0.88)">
        <Rect x="-58" y="-10" width="116" height="10" rx="4" fill="#63708A" />
        <Rect x="-48" y="-190" width="96" height="184" rx="14" fill="#005e75" />
        <Rect x="-48" y="-190" width="96" height="40" rx="14" fill="#004658" />
        <Rect x="-48" y="-168" width="96" height="18" fill="#004658" />
        <Rect x="-34" y="-138" width="68" height="46" rx="7" fill="#FFFFFF" />
        <Text
          x="0"
          y="-106"
          fill="#005e75"
          fontFamily="Hanken Grotesk"
          fontWeight="800"
          fontSize="30"
          textAnchor="middle"
        />
        <Rect x="-34" y="-82" width="68" height="10" rx="5" fill="#4d8e9e" />
        <G transform="translate(0 -170)">
          <Path
            d="M0 -11C6.07 -11 11 -6.07 11 0C11 6.07 6.07 11 0 11H-8.14Q-11 11 -11 8.14V0C-11 -6.07 -6.07 -11 0 -11Z"
            fill="#9CC923"
          />
        </G>
        <Path
          d="M-18 -115L-5 -102L20 -130"
          fill="none"
          stroke="#009A3E"
          strokeWidth="11"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
      <Path
        d="M160 172C204 176 182 98 206 92"
        fill="none"
        stroke="#2E3B56"
        strokeWidth="7"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <G transform="translate(216 96) rotate(-8) scale(1.1)">
        <Path d="M-6 -12H24Q34 -12 34 -2V26Q34 34 26 34H18Q12 34 12 26V12H-6Z" fill="#9CC923" />
        <Path
          d="M-8 0H-26L-38 10"
          fill="none"
          stroke="#63708A"
          strokeWidth="8"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
      <Path
        d="M172 128C180 140 184 146 184 152a12 12 0 0 1 -24 0C160 146 164 140 172 128Z"
        fill="#FFCE5C"
      />
      <Path
        d="M226 60l4 -12M244 68l9 -8M208 60l-3 -11"
        fill="none"
        stroke="#9CC923"
        strokeWidth="5"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
