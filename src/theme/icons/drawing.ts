/** One path of a drawing. A bare text is a line in the icon's colour, as most icons are made of. */
export type Layer =
  | string
  | {
      d: string;
      /** `currentColor` is the colour that the icon is drawn in. */
      fill?: string;
      fillRule?: 'evenodd';
      stroke?: string;
      strokeWidth?: number;
      opacity?: number;
    };

/** A drawing of 24 by 24 that is a single line is just its path. */
export type Drawing = string | { width?: number; height?: number; layers: Layer[] };

export type Drawings = Partial<Record<string, Drawing>>;
