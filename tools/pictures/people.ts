/**
 * The people of the pictures. A standing adult is 350 units tall; the origin lies on the ground between the feet.
 * Limbs are given by where hand and foot are: the elbow and the knee find their own place.
 */
import { circle, ellipse, group, mix, place, round, shape, stroke } from './draw.ts';
import { HAIR, INK, SKIN, WHITE } from './palette.ts';

type Point = [number, number];

export type Hair = 'short' | 'bob' | 'bun' | 'long' | 'curly' | 'bald' | 'scarf' | 'cap' | 'tail';

/**
 * Each field may be left out: `person` and its helpers then use fair skin, short brown hair, a
 * white top and ink trousers, so an empty look can still be drawn.
 */
export type Look = {
  skin?: string;
  hair?: Hair;
  /**
   * Also colours the beard, the cap and the scarf.
   */
  hairColor?: string;
  beard?: boolean;
  glasses?: boolean;
  top?: string;
  sleeves?: 'long' | 'short';
  trousers?: string;
  /**
   * Setting it also turns the legs from trousers into bare skin.
   */
  skirt?: string;
  apron?: string;
  shoes?: string;
};

export type Pose = {
  /** Hands, relative to the origin. */
  left?: Point;
  right?: Point;
  /**
   * Left foot first, then right, relative to the origin like the hands.
   */
  feet?: [Point, Point];
  /** Where the face looks: -1 left to 1 right. */
  gaze?: number;
  /**
   * Degrees, clockwise when positive. Only the head and the hair behind it turn.
   */
  tilt?: number;
  /**
   * Only an explicit `false` draws the sad mouth; left out, the person smiles.
   */
  happy?: boolean;
  /** Drawn between the body and the front arm. */
  holding?: string;
};

/**
 * The y axis points down, so heights above the ground are negative.
 */
const SHOULDER_Y = -262;
const HIP_Y = -168;

/**
 * Finds the elbow or knee of a limb made of two parts of equal `length`. It goes to the middle
 * between both ends and then sideways by the height of the triangle. From (0, 0) to (0, 60) with
 * length 50, half the way is 30 and the height 40, so `bend` 1 gives (-40, 30) and -1 gives (40,
 * 30). A smaller `bend` flattens the limb.
 */
function joint([ax, ay]: Point, [bx, by]: Point, length: number, bend: number): Point {
  const dx = bx - ax;
  const dy = by - ay;
  // Limits the reach to just under two lengths, so a little bend remains when the target is too
  // far away. The end itself doesn't move, so such a limb is drawn stretched.
  const distance = Math.min(Math.hypot(dx, dy), length * 1.98) || 1;
  const height = Math.sqrt(Math.max(0, length * length - (distance / 2) ** 2));
  // Uses the real distance, not the limited one, to get a direction of length 1. The fallback
  // avoids dividing by zero when both ends coincide.
  const unit = Math.hypot(dx, dy) || 1;
  return [ax + dx / 2 + (-dy / unit) * height * bend, ay + dy / 2 + (dx / unit) * height * bend];
}

/** Hair that falls behind the shoulders. */
function mane(look: Look) {
  const hair = look.hairColor ?? HAIR.brown;
  if (look.hair === 'long')
    return shape(
      'M-33 -4C-36 -44 36 -44 33 -4C35 24 44 50 40 78C12 86 -12 86 -40 78C-44 50 -35 24 -33 -4Z',
      hair,
    );
  if (look.hair === 'tail') return shape('M14 -30C58 -36 62 22 48 62C38 50 32 24 22 0Z', hair);
  return '';
}

const point = ([x, y]: Point) => `${round(x)} ${round(y)}`;

/**
 * `side` is -1 for the left arm and 1 for the right. For a right arm from (34, -260) to (44, -150)
 * the elbow can lie near (30, -204) or (48, -206). Their sort values are about -194 and -189, so
 * the outer one comes first and is taken.
 */
function arm(shoulder: Point, hand: Point, side: number, look: Look) {
  // An elbow hangs: of its two possible places it takes the lower, or the one away from the body.
  const [elbow] = [joint(shoulder, hand, 56, 1), joint(shoulder, hand, 56, -1)].toSorted(
    ([ax, ay], [bx, by]) => by + bx * side * 0.35 - (ay + ax * side * 0.35),
  ) as [Point, Point];
  const skin = look.skin ?? SKIN.fair;
  // Slightly darker than the torso, so that an arm stays visible in front of it. `mix` reads hex
  // digits, so `top` must be written #RRGGBB.
  const top = mix(look.top ?? WHITE, INK, 0.07);
  // A long sleeve ends at 82 percent of the forearm and leaves some skin before the hand.
  const wrist: Point = [
    elbow[0] + (hand[0] - elbow[0]) * 0.82,
    elbow[1] + (hand[1] - elbow[1]) * 0.82,
  ];
  const whole = `M${point(shoulder)}L${point(elbow)}L${point(hand)}`;
  const sleeve =
    look.sleeves === 'short'
      ? `M${point(shoulder)}L${point([shoulder[0] + (elbow[0] - shoulder[0]) * 0.62, shoulder[1] + (elbow[1] - shoulder[1]) * 0.62])}`
      : `M${point(shoulder)}L${point(elbow)}L${point(wrist)}`;
  // The full arm is drawn in skin first and the wider sleeve covers its upper part, so the order
  // matters.
  return (
    stroke(whole, skin, 15) +
    circle(hand[0], hand[1], 10.5, skin) +
    stroke(sleeve, top, look.sleeves === 'short' ? 26 : 23)
  );
}

/**
 * Draws around the middle of the face and returns the layers from back to front. `person` moves
 * the result to its height.
 */
function head(look: Look, pose: Pose) {
  const skin = look.skin ?? SKIN.fair;
  const hair = look.hairColor ?? HAIR.brown;
  // A gaze of 1 shifts the eyes by 7 units. The nose moves further, the cheeks and ears less, and
  // the bun the other way, which makes the head seem to turn.
  const gaze = (pose.gaze ?? 0) * 7;
  const style = look.hair ?? 'short';

  // Only the entry for the chosen style is used. Styles without one here add nothing at this
  // layer; `long` and `tail` get their back hair from `mane`.
  const behind: Partial<Record<Hair, string>> = {
    bob: shape(
      'M-33 -4C-36 -44 36 -44 33 -4C36 12 37 24 31 33Q24 36 18 33V0H-18V33Q-24 36 -31 33C-37 24 -36 12 -33 -4Z',
      hair,
    ),
    bun: circle(-gaze * 0.6, -42, 15, hair),
    curly: [
      [-28, -8, 17],
      [28, -8, 17],
      [-26, 12, 14],
      [26, 12, 14],
      [0, -26, 24],
    ]
      .map(([x, y, r]) => circle(x!, y!, r!, hair))
      .join(''),
    scarf: shape(
      'M-34 0C-36 -44 36 -44 34 0C36 22 42 44 44 58C16 70 -16 70 -44 58C-42 44 -36 22 -34 0Z',
      hair,
    ),
  };
  // The hairline shared by `short`, `bob`, `bun` and `tail`; its parting follows the gaze.
  const cap = `M-30 -2C-34 -44 34 -44 30 -2C${28 + gaze * 0.2} -14 ${18 + gaze} -20 ${10 + gaze} -21C${-4 + gaze} -20 -22 -18 -30 -2Z`;
  // The scarf's path holds an outer and an inner outline. The even-odd rule leaves the inner one
  // open for the face, and it is patched in because `shape` has no such parameter.
  const front: Partial<Record<Hair, string>> = {
    short: shape(cap, hair),
    bob: shape(cap, hair),
    long: shape(
      `M-31 4C-36 -42 36 -42 31 4C28 -12 ${12 + gaze} -18 ${2 + gaze} -24C${-6 + gaze} -14 -26 -10 -31 4Z`,
      hair,
    ),
    bun: shape(cap, hair),
    tail: shape(cap, hair),
    curly: [
      [-21, -20, 13],
      [-6, -27, 14],
      [10, -27, 14],
      [23, -19, 12],
    ]
      .map(([x, y, r]) => circle(x!, y!, r!, hair))
      .join(''),
    scarf: shape(
      'M-34 4C-38 -44 38 -44 34 4C34 26 20 38 0 40C-20 38 -34 26 -34 4ZM-23 4C-22 22 -12 30 0 30C12 30 22 22 23 4C23 -20 -23 -20 -23 4Z',
      hair,
    ).replace('<path', '<path fill-rule="evenodd"'),
    cap:
      shape('M-30 -8C-32 -42 32 -42 30 -8Z', hair) +
      shape(`M${-20 + gaze * 2.4} -12h40c12 0 14 8 4 8h-46c-8 0 -8 -8 2 -8Z`, hair),
  };
  const shade = 'rgba(80,30,20,0.16)';
  const eyes = [-10, 10].map((x) => circle(x + gaze, 1, 2.6, INK)).join('');
  const mouth =
    pose.happy === false
      ? stroke(`M${-6 + gaze} 17Q${gaze} 12 ${6 + gaze} 17`, INK, 2.4)
      : shape(
          `M${-8 + gaze} 12Q${gaze} 15 ${8 + gaze} 12Q${gaze + 6} 22 ${gaze} 22Q${gaze - 6} 22 ${-8 + gaze} 12Z`,
          WHITE,
        );
  const cheeks = [-17, 17].map((x) => circle(x + gaze * 0.8, 10, 4.6, '#F0705E', 0.28)).join('');
  const beard = look.beard
    ? shape(
        `M-28 2C-28 40 28 40 28 2C24 12 ${14 + gaze} 6 ${gaze} 7C${-14 + gaze} 6 -24 12 -28 2Z`,
        hair,
      )
    : '';
  // The rims are written by hand because `circle` can only fill. They shift with the eyes.
  const glasses = look.glasses
    ? [-10.5, 10.5]
        .map(
          (x) =>
            circle(x + gaze, 1, 8, WHITE, 0.35) +
            `<circle cx="${x + gaze}" cy="1" r="8" fill="none" stroke="${INK}" stroke-width="2"/>`,
        )
        .join('') + stroke(`M${-2.5 + gaze} 0h5`, INK, 2)
    : '';
  // Later entries cover earlier ones: hair lies over the face, and glasses over the hair. `bald`
  // has no entry in either record and so shows the plain head.
  return [
    behind[style] ?? '',
    ellipse(0, 0, 28, 31, skin),
    style === 'scarf'
      ? ''
      : circle(-28 + gaze * 0.4, 4, 6, skin) + circle(28 + gaze * 0.4, 4, 6, skin),
    beard,
    cheeks,
    eyes,
    stroke(`M${gaze * 1.35} 4v5`, shade, 3),
    mouth,
    front[style] ?? '',
    glasses,
  ].join('');
}

export function person(look: Look, pose: Pose = {}) {
  const skin = look.skin ?? SKIN.fair;
  const top = look.top ?? WHITE;
  const trousers = look.trousers ?? INK;
  const shoes = look.shoes ?? '#FFFFFF';
  // The shoes reach 8 units below the foot's point, so a foot at y -8 stands on the ground.
  const [leftFoot, rightFoot] = pose.feet ?? [
    [-16, -8],
    [16, -8],
  ];
  // The small bend keeps a standing leg nearly straight: with the default feet the knee moves
  // outward by only about 2 units. The shoe points outward too, by `side`.
  const leg = (hip: Point, foot: Point, side: number) => {
    const knee = joint(hip, foot, 81, -side * 0.15);
    const bare = look.skirt !== undefined;
    return (
      stroke(
        `M${point(hip)}L${point(knee)}L${point([foot[0], foot[1] - 12])}`,
        bare ? skin : trousers,
        bare ? 17 : 26,
      ) +
      shape(
        `M${foot[0] - side * 13} ${foot[1] + 8}v-13h${side * 24}q${side * 14} 2 ${side * 14} 13Z`,
        shoes,
      )
    );
  };
  const torso = shape(
    `M-20 -280Q-42 -276 -44 -254L-34 ${HIP_Y + 8}Q0 ${HIP_Y + 16} 34 ${HIP_Y + 8}L44 -254Q42 -276 20 -280Q0 -272 -20 -280Z`,
    top,
  );
  const skirt = look.skirt ? shape('M-33 -186L-48 -96Q0 -84 48 -96L33 -186Z', look.skirt) : '';
  const apron = look.apron
    ? shape('M-20 -252h40l6 40q12 6 11 26l2 74q-39 10 -78 0l2 -74q-1 -20 11 -26Z', look.apron) +
      stroke('M-19 -250L-15 -276M19 -250L15 -276', look.apron, 5) +
      stroke('M-16 -168q16 7 32 0', 'rgba(0,0,0,0.14)', 3)
    : '';
  const left = pose.left ?? [-44, -150];
  const right = pose.right ?? [44, -150];
  // The order is the depth. Both arms follow `holding`, so the hands lie over what is held. The
  // mane comes first but shares place and tilt with the head, otherwise the hair would come apart
  // when the head leans.
  return group([
    place(mane(look), 0, -319, 1, { turn: pose.tilt ?? 0 }),
    leg([-15, HIP_Y], leftFoot, -1),
    leg([15, HIP_Y], rightFoot, 1),
    skirt,
    shape('M-11 -300h22v22q-11 12 -22 0Z', skin) +
      shape('M-11 -290q11 9 22 0v6q-11 9 -22 0Z', 'rgba(80,30,20,0.16)'),
    torso,
    apron,
    pose.holding ?? '',
    arm([-34, SHOULDER_Y + 2], left, -1, look),
    arm([34, SHOULDER_Y + 2], right, 1, look),
    place(head(look, pose), 0, -319, 1, { turn: pose.tilt ?? 0 }),
  ]);
}

/** The cast. The same people return from picture to picture, so that the app feels like one neighbourhood. */
export const CAST = {
  noor: {
    skin: SKIN.warm,
    hair: 'bun',
    hairColor: HAIR.black,
    top: '#FFCE5C',
    trousers: '#2E3B56',
  },
  emma: { skin: SKIN.fair, hair: 'bob', hairColor: HAIR.red, top: '#4C88BE', trousers: '#2E3B56' },
  sam: {
    skin: SKIN.brown,
    hair: 'short',
    hairColor: HAIR.black,
    beard: true,
    top: '#F2705E',
    trousers: '#2E3B56',
  },
  louis: {
    skin: SKIN.fair,
    hair: 'short',
    hairColor: HAIR.grey,
    glasses: true,
    top: '#7A5C9E',
    trousers: '#63708A',
  },
  amina: {
    skin: SKIN.olive,
    hair: 'scarf',
    hairColor: '#00AB9E',
    top: '#FFF9F1',
    skirt: '#2E3B56',
  },
  grace: {
    skin: SKIN.deep,
    hair: 'curly',
    hairColor: HAIR.black,
    top: '#F5782D',
    trousers: '#004D92',
  },
  tom: {
    skin: SKIN.fair,
    hair: 'short',
    hairColor: HAIR.blond,
    top: '#4CC4BB',
    trousers: '#48526D',
  },
  lea: {
    skin: SKIN.warm,
    hair: 'long',
    hairColor: HAIR.chestnut,
    top: '#E62D32',
    trousers: '#2E3B56',
  },
} satisfies Record<string, Look>;
