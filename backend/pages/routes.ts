/*
 * Gathers the routes of all pages that the app opens into one list and answers the plain text
 * pages itself. Those go through `sendArticle`, which draws a title and sections in a page that
 * may be framed. They differ only in where the text comes from: `ARTICLES`, by name and language,
 * or a title made from the address.
 */
import { HttpError, type HttpAnswer, type Route } from '../http/router.ts';
import type { Language } from '../world/language.ts';
import { ARTICLES, type Article } from './articles.ts';
import { assetRoutes } from './assets.ts';
import { languageOf, sendPage } from './document.ts';
import { html } from './html.ts';
import { partnerShopRoutes } from './partnerShop.ts';
import { termsRoutes } from './terms.ts';
import { webAppRoutes } from './webApps.ts';

/**
 * A section without a heading is fine: `html` draws nothing for an undefined value.
 */
const sendArticle = (language: Language, { title, sections }: Article): HttpAnswer =>
  sendPage({
    title,
    language,
    styles: ['webview.css'],
    isFrameable: true,
    body: html`<main>
      <h1>${title}</h1>
      ${sections.map(
        ({ heading, text }) =>
          html`<section>
            ${heading && html`<h2>${heading}</h2>`}
            <p>${text}</p>
          </section>`,
      )}
    </main>`,
  });

/**
 * The type asks for every `Language`, so a new one won't compile until it has a text here.
 */
const PARTNER_TEXTS: Readonly<Record<Language, string>> = {
  nl: 'Hier opent in het echt de webwinkel van deze partner.',
  fr: 'Ici s’ouvre en réalité la boutique en ligne de ce partenaire.',
  en: 'In reality this partner’s own shop opens here.',
};

/**
 * Makes a title of a name in an address: "my-garden-shop" becomes "My garden shop".
 */
const capitalise = (name: string) =>
  name.charAt(0).toUpperCase() + name.slice(1).replaceAll('-', ' ');

/** Pages of the web that the app opens, inside itself or beside it. */
export const routes: Route[] = [
  ...assetRoutes,
  ...webAppRoutes,
  ...termsRoutes,
  ...partnerShopRoutes,
  // Where the group's websites keep their answers.
  { method: 'GET', path: '/vragen/*page', handle: () => sendArticle('nl', ARTICLES.help!.nl) },
  { method: 'GET', path: '/questions/*page', handle: () => sendArticle('fr', ARTICLES.help!.fr) },
  {
    method: 'GET',
    path: '/pages/partners/:name',
    // The name isn't looked up anywhere, so any partner gets a page and none a 404.
    handle: (request) => {
      const language = languageOf(request);
      const title = capitalise(request.parameters.name ?? '');
      return sendArticle(language, { title, sections: [{ text: PARTNER_TEXTS[language] }] });
    },
  },
  {
    method: 'GET',
    path: '/pages/:article',
    handle: (request) => {
      const name = request.parameters.article ?? '';
      // `hasOwn` keeps out names that objects inherit: a plain lookup of "constructor" would find
      // something that is no article.
      if (!Object.hasOwn(ARTICLES, name)) throw new HttpError(404, `There is no page "${name}".`);
      const language = languageOf(request);
      return sendArticle(language, ARTICLES[name]![language]);
    },
  },
];
