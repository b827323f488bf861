/*
 * Serves the static files behind the pages: whatever lies in the assets folder, plus fonts found
 * in an npm package. The folder is listed once, as the module loads, into a map from public name
 * to path. The route looks names up in that map and reads the file anew for each request, so
 * changed contents show at once while a new file needs a restart.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { contentTypeOf } from '../http/contentType.ts';
import { HttpError, type Route } from '../http/router.ts';

const FOLDER = fileURLToPath(new URL('./assets', import.meta.url));
const FONTS = ['400Regular', '600SemiBold', '800ExtraBold'];

/**
 * `createRequire` lends this ES module the package lookup of `require.resolve`. It runs at load,
 * so a missing font package stops the start, not a later request.
 */
const fontFile = (weight: string) =>
  createRequire(import.meta.url).resolve(
    `@expo-google-fonts/hanken-grotesk/${weight}/HankenGrotesk_${weight}.ttf`,
  );

/** Only what is listed here can be asked for, so no name can lead to another file. */
const files = new Map([
  ...readdirSync(FOLDER).map((name) => [name, join(FOLDER, name)] as const),
  ...FONTS.map((weight) => [`${weight}.ttf`, fontFile(weight)] as const),
]);

export const assetRoutes: Route[] = [
  {
    method: 'GET',
    path: '/pages/assets/:name',
    handle: ({ parameters }) => {
      const name = parameters.name ?? '';
      const file = files.get(name);
      if (!file) throw new HttpError(404, `There is no file "${name}".`);
      return {
        headers: {
          'content-type': contentTypeOf(name),
          'cache-control': name.endsWith('.ttf') ? 'public, max-age=86400' : 'no-cache',
        },
        body: readFileSync(file),
      };
    },
  },
];
