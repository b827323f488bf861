/** A file that the customer chose. Whoever sends it needs all three; the size isn't always known. */
export type PickedFile = { uri: string; name: string; type: string; size?: number };

/** `library`: the pictures of the device, one of which the customer hands over. */
export type PhotoSource = 'camera' | 'library';

/** What the buttons are called where the app itself has to draw the camera. */
export type CameraLabels = { take: string; close: string };

/** Good enough to read a receipt, and sent within seconds. */
export const PHOTO = { longestSide: 2000, quality: 0.7 };

export const PDF = 'application/pdf';

/** Every photo becomes a JPEG, whatever it was. */
export const asJpegName = (name: string) => `${name.replace(/\.[^.]*$/, '') || 'photo'}.jpeg`;

/** How much smaller a photo has to be. */
export const scaleOf = ({ width, height }: { width: number; height: number }) =>
  Math.min(1, PHOTO.longestSide / Math.max(width, height));
