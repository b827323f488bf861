export type Point = { x: number; y: number };
export type Size = { width: number; height: number };

/** How a picture lies in its frame: `x` and `y` say how far its middle has been moved from the frame's. */
export type Zoom = Point & { scale: number };

export const WHOLE: Zoom = { scale: 1, x: 0, y: 0 };

// On phones these run beside the app's code, and have to stand above those that call them.
function clamp(value: number, lowest: number, highest: number) {
  'worklet';
  return Math.min(Math.max(value, lowest), highest);
}

/** The picture covers the frame: nobody can push it out of sight. */
function keepInFrame({ scale, x, y }: Zoom, { width, height }: Size): Zoom {
  'worklet';
  if (scale === 1) return WHOLE;
  const reach = { x: ((scale - 1) * width) / 2, y: ((scale - 1) * height) / 2 };
  return { scale, x: clamp(x, -reach.x, reach.x), y: clamp(y, -reach.y, reach.y) };
}

/** Grows or shrinks the picture, while what lies at `focus` stays there. */
export function zoomAt(
  zoom: Zoom,
  factor: number,
  focus: Point,
  frame: Size,
  largest = Infinity,
): Zoom {
  'worklet';
  const scale = clamp(zoom.scale * factor, 1, largest);
  const growth = scale / zoom.scale;
  const fromMiddle = { x: focus.x - frame.width / 2, y: focus.y - frame.height / 2 };
  return keepInFrame(
    {
      scale,
      x: fromMiddle.x - (fromMiddle.x - zoom.x) * growth,
      y: fromMiddle.y - (fromMiddle.y - zoom.y) * growth,
    },
    frame,
  );
}

export function move(zoom: Zoom, by: Point, frame: Size): Zoom {
  'worklet';
  return keepInFrame({ scale: zoom.scale, x: zoom.x + by.x, y: zoom.y + by.y }, frame);
}
