/*
 * Finds the content type for a file name by its extension, with a general binary type for the
 * rest.
 */
import { extname } from 'node:path';

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};

/**
 * Only the last extension counts: `app.min.js` is looked up as `.js`.
 */
export const contentTypeOf = (file: string) => TYPES[extname(file)] ?? 'application/octet-stream';
