// Written by tools/pictures/vectors.ts.
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import type { Thing } from '../film';

/**
 * The sheet that is shown before the turn. Place, box, header, rows and bars are the same as in
 * list, because the film narrows this one to nothing and then widens the other on the same spot; a
 * difference in layout would show as a jump. Only the accent colour and the header mark differ.
 * The mark is a circle of radius 13 with its lower left pulled out into a rounded corner, in the
 * same proportion as ground: 3.38 of 13 and 39 of 150 are both 0.26.
 */
export const otherList: Thing = {
  x: 175,
  y: 178,
  width: 190,
  height: 250,
  drawing: (
    <Svg width="100%" height="100%" viewBox="-95 -125 190 250">
      <Rect x="-88" y="-118" width="176" height="236" rx="18" fill="#FFFFFF" />
      <Rect x="-88" y="-118" width="176" height="46" rx="18" fill="#00ab9e" />
      <Rect x="-88" y="-94" width="176" height="22" fill="#00ab9e" />
      <Rect x="-40" y="-101" width="84" height="11" rx="5.5" fill="#FFFFFF" />
      <G transform="translate(-62 -95)">
        <G transform="translate(0 0)">
          <Path
            d="M0 -13C7.17 -13 13 -7.17 13 0C13 7.17 7.17 13 0 13H-9.62Q-13 13 -13 9.62V0C-13 -7.17 -7.17 -13 0 -13Z"
            fill="#FFFFFF"
          />
          <Path
            d="M-3.86 -4.83L0.32 1.61M4.35 -4.83L-1.93 5.80"
            fill="none"
            stroke="#00ab9e"
            strokeWidth="3.06"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </G>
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
