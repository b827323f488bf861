import type { HttpAnswer, HttpRequest } from '../http/router.ts';
import { pickLanguage } from '../world/language.ts';
import { html, type Html } from './html.ts';

type Page = {
  title: string;
  language?: string;
  body: Html;
  /** Files of `assets/`, beside the common style. */
  styles?: string[];
  scripts?: string[];
  status?: number;
  /** True for pages that the app shows inside its own window. */
  isFrameable?: boolean;
};

/** The language that the link asks for, or else the browser. */
export const languageOf = ({ url, headers }: HttpRequest) =>
  pickLanguage(url.searchParams.get('language') ?? headers['accept-language']);

/** A whole page in the house style. It may load only what this server serves. */
export function sendPage(page: Page): HttpAnswer {
  const { title, language = 'en', body, styles = [], scripts = [] } = page;
  const document = html`<!doctype html>
    <html lang="${language}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover" />
        <meta name="theme-color" content="#00ab9e" />
        <title>${title}</title>
        <link rel="icon" href="/pages/assets/mark.svg" />
        ${['base.css', ...styles].map((file) => html`<link rel="stylesheet" href="/pages/assets/${file}" />`)}
        ${scripts.map((file) => html`<script type="module" src="/pages/assets/${file}"></script>`)}
      </head>
      <body>
        ${body}
      </body>
    </html>`;
  return {
    status: page.status ?? 200,
    headers: {
      'content-type': 'text/html; charset=utf-8',
      'cache-control': 'no-store',
      'referrer-policy': 'no-referrer',
      'x-content-type-options': 'nosniff',
      'content-security-policy': [
        "default-src 'self'",
        "img-src 'self' data:",
        "base-uri 'none'",
        ...(page.isFrameable ? [] : ["frame-ancestors 'none'"]),
      ].join('; '),
    },
    body: document.text,
  };
}
