import { readFile, stat } from 'node:fs/promises';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { contentTypeOf } from '../http/contentType.ts';
import type { HttpAnswer, Route } from '../http/router.ts';

/** Folder of the built browser app. Without it the app is served by its own development server. */
const folder = process.env.YELTO_APP;

const COMPRESSED = new Set(['.css', '.html', '.js', '.json', '.svg', '.ttf', '.wasm']);

/** Tells the app that its back end is where it came from, unless a test has said otherwise. */
const SETTINGS =
  '<script>globalThis.__YELTO_BUILD__ = { localBackend: location.origin, ...globalThis.__YELTO_BUILD__ };</script>';

/** The files whose names change with their content. The page keeps its name from one build to the next. */
const kept = new Map<string, HttpAnswer>();

/** Serves a file of the build; any other address is a screen of the app, which reads it itself. */
async function serve(path: string): Promise<HttpAnswer> {
  const file = join(folder!, path);
  const isFile = path !== '' && (await stat(file).catch(() => null))?.isFile();
  // Older pages ask for files of their own build. The page in their place would be run as a script.
  if (!isFile && /^(_expo|assets)\//.test(path)) return { status: 404 };
  const name = isFile ? file : join(folder!, 'index.html');
  const known = kept.get(name);
  if (known) return known;

  const ending = extname(name);
  const content = await readFile(name);
  const body =
    ending === '.html'
      ? Buffer.from(content.toString('utf8').replace('<head>', `<head>${SETTINGS}`))
      : content;
  const isCompressed = COMPRESSED.has(ending);
  const answer: HttpAnswer = {
    headers: {
      'content-type': contentTypeOf(name),
      'cache-control': ending === '.html' ? 'no-cache' : 'public, max-age=31536000, immutable',
      ...(isCompressed ? { 'content-encoding': 'gzip' } : {}),
      // The same for whoever asks. Browsers name the origin for fonts only, and would fetch them twice.
      'access-control-allow-origin': '*',
      vary: 'accept-encoding',
    },
    body: isCompressed ? gzipSync(body) : body,
  };
  if (ending !== '.html') kept.set(name, answer);
  return answer;
}

export const routes: Route[] = folder
  ? [{ method: 'GET', path: '/*path', handle: ({ parameters }) => serve(parameters.path ?? '') }]
  : [];
