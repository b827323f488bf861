import { env } from '../buildSettings';
import { isString } from '../text/isString';

const IMAGES = new Set(['.png', '.jpg', '.jpeg', '.bmp', '.gif', '.webp']);
const VIDEOS = new Set(['.mp4']);

/** "archive.tar.gz" → ".gz"; empty for a name without one. */
export const getFileExtensionFromString = (name: string) => /\.[a-zA-Z0-9]+$/.exec(name)?.[0] ?? '';

/** Small letters only: the server writes them so. */
export const isImageFile = (name: string) => IMAGES.has(getFileExtensionFromString(name));
export const isVideoFile = (name: string) => VIDEOS.has(getFileExtensionFromString(name));

/** Anything else names a picture that comes with the app. Only a developer's own back end does without https. */
export const isImageUrl = (value: unknown): value is string =>
  isString(value) &&
  (value.startsWith('https') || (env.canDebug && value.startsWith(`${env.localBackend}/`)));
