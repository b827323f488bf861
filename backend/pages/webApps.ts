/*
 * Builds the GET routes for pages that run inside the app: one page with a button for each entry
 * of MESSAGES, and one page for each web application. A button does nothing here but carry its
 * message in data-message; the script that send adds to the page is there to work with it.
 * WEB_APPS is turned into routes once, when the module loads, and the handlers then only choose
 * texts and build a body. Both kinds of page go out through send, so they share one stylesheet,
 * one script and the same framing setting.
 */
import type { HttpAnswer, Route } from '../http/router.ts';
import { pickLanguage, type Language } from '../world/language.ts';
import { sendPage } from './document.ts';
import { html, type Html } from './html.ts';

/** Web applications that the app shows as if they were screens of its own, and that talk to it. */
const WEB_APPS: Readonly<
  Record<string, Readonly<Record<Language, { title: string; text: string }>>>
> = {
  'points-for-good': {
    nl: { title: 'Punten voor het goede doel', text: 'Geef je punten aan wie ze nodig heeft.' },
    fr: { title: 'Des points solidaires', text: 'Donnez vos points à ceux qui en ont besoin.' },
    en: { title: 'Points for good', text: 'Give your points to those who need them.' },
  },
  'digital-savings': {
    nl: { title: 'Spaarkaarten', text: 'Je spaarkaarten van dit moment.' },
    fr: { title: 'Cartes d’épargne', text: 'Vos cartes d’épargne du moment.' },
    en: { title: 'Savings cards', text: 'Your savings cards of the moment.' },
  },
};

/**
 * The same two labels serve each web application, so only titles and texts differ between them.
 * The Record type makes the compiler ask for both labels in each language.
 */
const BUTTONS: Readonly<Record<Language, { start: string; close: string }>> = {
  nl: { start: 'Aan de slag', close: 'Sluiten' },
  fr: { start: 'Commencer', close: 'Fermer' },
  en: { start: 'Get started', close: 'Close' },
};

/** Every message that the app understands from a page, and some that it must refuse. */
const MESSAGES: readonly { label: string; message: unknown }[] = [
  { label: 'Show a message', message: toast('MESSAGE', 'Hello from the page') },
  { label: 'Show an error', message: toast('ERROR', 'Something went wrong in the page') },
  { label: 'Dark status bar', message: statusBar('light-content', '#004d47') },
  { label: 'Light status bar', message: statusBar('dark-content', '#ffffff') },
  {
    label: 'Send an analytics event',
    message: {
      message: 'ANALYTICS_EVENT',
      data: { event_name: 'interaction', source: 'web page' },
    },
  },
  { label: 'Reload', message: { message: 'REFRESH' } },
  { label: 'Ask for a new token', message: { message: 'PA_REAUTHENTICATE' } },
  { label: 'Onboarding is done', message: { message: 'PA_ONBOARDING_DONE' } },
  { label: 'Consent given', message: { message: 'CONSENT_GIVEN' } },
  { label: 'Consent cancelled', message: { message: 'CONSENT_CANCELLED' } },
  { label: 'Account merge accepted', message: { message: 'ACCEPTED_ACCOUNT_MERGE' } },
  { label: 'Account merge rejected', message: { message: 'REJECTED_ACCOUNT_MERGE' } },
  {
    label: 'Open an outside page',
    message: { message: 'OPEN_EXTERNAL_URL', data: { url: 'https://www.example.com' } },
  },
  { label: 'Refused: unknown message', message: { message: 'SOMETHING_ELSE' } },
  { label: 'Refused: not JSON', message: 'not JSON' },
  { label: 'Close', message: { message: 'CLOSE' } },
];

/**
 * MESSAGES calls this while the module loads, from above. That works because a function
 * declaration is hoisted; as a const arrow it would throw there.
 */
function toast(severity: string, text: string) {
  return { message: 'SHOW_TOAST', data: { severity, text } };
}

/**
 * The first value is the style of the bar's own content and has to contrast with the background:
 * 'light-content' goes with the dark '#004d47', 'dark-content' with '#ffffff'. Hoisted for
 * MESSAGES, like toast.
 */
function statusBar(color: string, backgroundColor: string) {
  return { message: 'SET_STATUS_BAR', data: { color, backgroundColor } };
}

/** A text goes as it stands, anything else as JSON. */
const drawButton = (label: string, message: unknown): Html =>
  html`<button
    type="button"
    data-message="${typeof message === 'string' ? message : JSON.stringify(message)}"
  >
    ${label}
  </button>`;

const send = (language: Language, title: string, body: Html): HttpAnswer =>
  sendPage({
    title,
    language,
    styles: ['webview.css'],
    scripts: ['webview.js'],
    isFrameable: true,
    body,
  });

export const webAppRoutes: Route[] = [
  {
    method: 'GET',
    path: '/pages/bridge',
    // The body is drawn again for each request, though nothing in it depends on the request; the
    // labels exist in English only, hence the fixed 'en'.
    handle: () =>
      send(
        'en',
        'Messages to the app',
        html`<main>
          <h1>Messages to the app</h1>
          <p id="app" role="status">This page isn’t shown by the app.</p>
          <div class="buttons">
            ${MESSAGES.map(({ label, message }) => drawButton(label, message))}
          </div>
        </main>`,
      ),
  },
  ...Object.entries(WEB_APPS).map(([name, texts]): Route => ({
    method: 'GET',
    path: `/pages/${name}/:language`,
    // The name is already part of the path and its texts are held by the closure, so a request
    // only brings the language and the query.
    handle: ({ parameters, url }) => {
      const language = pickLanguage(parameters.language);
      const { title, text } = texts[language];
      const buttons = BUTTONS[language];
      // Only the presence of the onboarding parameter counts: '?onboarding' and
      // '?onboarding=false' both give the start button. Without it the template receives false
      // instead of a button.
      return send(
        language,
        title,
        html`<main>
          <h1>${title}</h1>
          <p>${text}</p>
          <p id="app" role="status"></p>
          <div class="buttons">
            ${
              url.searchParams.has('onboarding') &&
              drawButton(buttons.start, { message: 'PA_ONBOARDING_DONE' })
            }
            ${drawButton(buttons.close, { message: 'CLOSE' })}
          </div>
        </main>`,
      );
    },
  })),
];
