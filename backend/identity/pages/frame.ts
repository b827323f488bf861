/*
 * Wraps the content of an identity page in the shared frame: a link back to the app, the choice of
 * language, the card and a footer. The flows supply the title and the content, and sendPage turns
 * the result into an answer. The frame's own words come from TEXTS in the page's language.
 */
import type { HttpAnswer } from '../../http/router.ts';
import { sendPage } from '../../pages/document.ts';
import { html, type Html } from '../../pages/html.ts';
import { LANGUAGES, type Language } from '../../world/language.ts';
import { TEXTS } from './texts.ts';

type Frame = {
  language: Language;
  title: string;
  content: Html;
  /** The request's own parameters: the language links change one of them. */
  parameters: URLSearchParams;
  /** Where "back" leads; absent when nobody may be sent back. */
  cancelAddress?: string;
  /**
   * Handed on as it is, also when absent; this module sets no default.
   */
  status?: number;
};

/**
 * The rest parameter gathers what the frame itself uses, so status, parameters and cancelAddress
 * are read from frame.
 */
export function sendFrame({ language, title, content, ...frame }: Frame): HttpAnswer {
  const texts = TEXTS[language];
  return sendPage({
    title: `${title} · Yelto`,
    language,
    status: frame.status,
    styles: ['identity.css'],
    scripts: ['identity.js'],
    body: html`
      <header class="top">
        ${
          frame.cancelAddress &&
          html`<a class="back" href="${frame.cancelAddress}">
            <svg viewBox="0 0 24 24" aria-hidden="true"><path d="M15 5l-7 7 7 7" /></svg>
            ${texts.backToApp}
          </a>`
        }
        <nav aria-label="${texts.chooseLanguage}">
          ${LANGUAGES.map((other) => drawLanguage(other, language, frame.parameters))}
        </nav>
      </header>
      <main class="card">
        <img class="mark" src="/pages/assets/mark.svg" alt="Yelto" width="68" height="68" />
        ${content}
      </main>
      <footer>${texts.localNote}</footer>
    `,
  });
}

/**
 * The link holds a query only, so it leads to the same path with the same request, and just the
 * language differs. Because it is a plain link, what was typed into a form isn't carried over.
 */
function drawLanguage(other: Language, current: Language, parameters: URLSearchParams): Html {
  // Copied for each link: setting ui_locales on the shared parameters would change the request for
  // the other links too.
  const query = new URLSearchParams(parameters);
  query.set('ui_locales', other);
  return html`<a
    href="?${query.toString()}"
    lang="${other}"
    hreflang="${other}"
    aria-label="${other.toUpperCase()}, ${TEXTS[other].languageName}"
    ${other === current && html`aria-current="true"`}
    >${other.toUpperCase()}</a
  >`;
}
