import L from 'leaflet';
import { HAZE_BLUR, valueAt } from './baseMapStyle';

/** What the library's canvas keeps for those who extend it. */
type OwnCanvas = L.Canvas & { _ctx: CanvasRenderingContext2D; _drawing: boolean; _map: L.Map };
type OwnCircle = L.Circle & { _point: L.Point; _radius: number; _empty(): boolean };

/**
 * A canvas whose circles fade towards their edge. A blur over the whole layer looks the same, but is worked out again
 * for each frame while the map is dragged.
 */
export const SoftCanvas = L.Canvas.extend({
  _updateCircle(this: OwnCanvas, circle: OwnCircle) {
    if (!this._drawing || circle._empty()) return;
    const { x, y } = circle._point;
    const radius = circle._radius;
    const reach = radius + 1.5 * valueAt(this._map.getZoom(), HAZE_BLUR);
    // What is spread wider is fainter.
    this._ctx.globalAlpha = circle.options.fillOpacity! * Math.sqrt(radius / reach);
    this._ctx.drawImage(
      drawDot(circle.options.fillColor!),
      x - reach,
      y - reach,
      2 * reach,
      2 * reach,
    );
    this._ctx.globalAlpha = 1;
  },
}) as unknown as typeof L.Canvas;

const SIZE = 128;
let dot: HTMLCanvasElement | undefined;

function drawDot(colour: string): HTMLCanvasElement {
  if (dot) return dot;
  dot = document.createElement('canvas');
  dot.width = SIZE;
  dot.height = SIZE;
  const pen = dot.getContext('2d')!;
  const fading = pen.createRadialGradient(SIZE / 2, SIZE / 2, 0, SIZE / 2, SIZE / 2, SIZE / 2);
  const steps = ['ff', 'f4', 'c8', '80', '2c', '00'];
  steps.forEach((opacity, step) => fading.addColorStop(step / 5, colour + opacity));
  pen.fillStyle = fading;
  pen.fillRect(0, 0, SIZE, SIZE);
  return dot;
}
