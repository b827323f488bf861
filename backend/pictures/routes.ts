/*
 * Serves drawn pictures over HTTP, as SVG or rendered to PNG. The kind in the address picks an
 * artist, which turns the name into SVG text or null, and null becomes a 404. Answers are kept in
 * a map that requests share, so a repeated address is not drawn again while its entry lasts.
 */
import { createRequire } from 'node:module';
import { HttpError, type HttpAnswer, type Route } from '../http/router.ts';
import { findProduct } from '../world/products.ts';
import { findRecipe } from '../world/recipes.ts';
import { drawBanner } from './banners.ts';
import { drawDish } from './dishes.ts';
import { drawGreeting } from './greetings.ts';
import { drawProduct } from './packages.ts';
import { drawPoster } from './posters.ts';
import { drawBareIcon, drawIcon, drawLogo, drawScene, drawStore } from './scenes.ts';

const ARTISTS: Record<string, (name: string) => string | null> = {
  products: (number) => {
    const product = findProduct(number);
    return product ? drawProduct(product) : null;
  },
  recipes: (id) => {
    const recipe = findRecipe(id);
    return recipe ? drawDish(recipe) : null;
  },
  banners: drawBanner,
  greetings: drawGreeting,
  posters: drawPoster,
  scenes: drawScene,
  stories: drawScene,
  icons: drawIcon,
  'bare-icons': drawBareIcon,
  stores: drawStore,
  logos: drawLogo,
};

/** The app's own, for the few pictures with words. */
const FONT = {
  loadSystemFonts: false,
  fontFiles: [
    createRequire(import.meta.url).resolve(
      '@expo-google-fonts/hanken-grotesk/700Bold/HankenGrotesk_700Bold.ttf',
    ),
  ],
};

/**
 * Holds promises, not finished answers, so requests that come while a picture is still being
 * rendered wait for the same work.
 */
const kept = new Map<string, Promise<HttpAnswer>>();

/** `/pictures/products/300100.png`, or `.svg`. */
export const pictureRoutes: Route[] = [
  {
    method: 'GET',
    path: '/pictures/:kind/:file',
    handle: async ({ parameters }) => {
      const { kind, file } = parameters as { kind: string; file: string };
      const key = `${kind}/${file}`;
      const answer = kept.get(key) ?? draw(kind, file);
      // Checked before the set, so the map grows to 1001 entries at most and the current answer
      // survives the clearing.
      if (kept.size > 1000) kept.clear();
      kept.set(key, answer);
      return answer;
    },
  },
];

async function draw(kind: string, file: string): Promise<HttpAnswer> {
  const [, name, type] = /^(.+)\.(svg|png)$/.exec(file) ?? [];
  // Without hasOwn, a kind such as __proto__ would find something inherited instead of an artist.
  const drawing = name && Object.hasOwn(ARTISTS, kind) ? ARTISTS[kind]!(name) : null;
  if (!drawing) throw new HttpError(404, 'There is no such picture.');
  const headers = { 'cache-control': 'public, max-age=86400' };
  if (type === 'svg')
    return { headers: { ...headers, 'content-type': 'image/svg+xml' }, body: drawing };
  // Loaded at the first PNG, so SVG answers do not need the renderer.
  const { renderAsync } = await import('@resvg/resvg-js');
  const body = Buffer.from((await renderAsync(drawing, { font: FONT })).asPng());
  return { headers: { ...headers, 'content-type': 'image/png' }, body };
}
