/*
 * Plays the web shop of a partner that customers enter from the app. `answerSignOn` checks the
 * access token, begins a visit and puts its id into the shop's address; from there on that id
 * alone tells the pages who is there. `answerPage` chooses between a text for strangers, the
 * request for consent, the shop and a department. The consent route records the agreement, after
 * which the same address shows the shop.
 */
import { verifyAccessToken } from '../identity/tokens.ts';
import { HttpError, type HttpAnswer, type HttpRequest, type Route } from '../http/router.ts';
import { findCustomer, type Customer } from '../world/customers.ts';
import { text, type Language, type Text } from '../world/language.ts';
import {
  beginVisit,
  DEPARTMENTS,
  findVisitor,
  PARTNER,
  partnerAddress,
  partnerConsents,
} from '../world/partners.ts';
import { languageOf, sendPage } from './document.ts';
import { html, type Html } from './html.ts';

/** Signs a customer on at the partner and leads there. The partner never gets to see the token. */
async function answerSignOn(request: HttpRequest): Promise<HttpAnswer> {
  // Missing claims, an unknown customer and one without an account all end in the same 401.
  const claims = await verifyAccessToken(request.headers.authorization);
  const customer = claims && findCustomer(claims.sub);
  if (!customer?.registered) throw new HttpError(401, 'Only customers with an account may go on.');
  const { searchParams } = request.url;
  // Built from the request's own Host header, so the comparison below follows the address by which
  // the client reached the server.
  const address = partnerAddress(`http://${request.headers.host}`);
  const wanted = searchParams.get('redirectUrl') ?? '';
  // The slash matters: `…/medivo/care` passes, while `…/medivo.elsewhere.example` doesn't,
  // although it begins with the same text.
  const isOfPartner = wanted === address || wanted.startsWith(`${address}/`);
  if (searchParams.get('partnerManifestSlug') !== PARTNER.slug || !isOfPartner) {
    throw new HttpError(400, 'That is no page of this partner.');
  }
  // The visit begins only after all checks, so a refused request leaves none behind.
  const location = `${wanted}?visit=${beginVisit(customer.sub)}&language=${languageOf(request)}`;
  // A frame can't send the token, so in browsers the app asks for the way itself.
  const isAskedByApp = request.headers['sec-fetch-dest'] === 'empty';
  // Browsers send "empty" for a `fetch`, which gets the address as JSON to open itself. A
  // navigation, or a client that doesn't send the header, gets the redirect.
  return isAskedByApp ? { body: { location } } : { status: 303, headers: { location } };
}

/**
 * The order is Dutch, French, English.
 */
const TEXTS = {
  hello: text('Dag', 'Bonjour', 'Hello'),
  stranger: text(
    'Open Medivo vanuit de Yelto-app om te winkelen.',
    'Ouvrez Medivo depuis l’app Yelto pour faire vos achats.',
    'Open Medivo from the Yelto app to shop.',
  ),
  consentTitle: text(
    'Mogen we je leren kennen?',
    'Faisons connaissance ?',
    'May we get to know you?',
  ),
  consent: text(
    'Yelto deelt deze gegevens met ons als je het goed vindt:',
    'Yelto partage ces données avec nous si vous êtes d’accord :',
    'Yelto shares these details with us if you agree:',
  ),
  agree: text('Ja, deel mijn gegevens', 'Oui, partager mes données', 'Yes, share my details'),
  refuse: text('Nee, terug naar Yelto', 'Non, retour à Yelto', 'No, back to Yelto'),
  mergeTitle: text(
    'Heb je al een account?',
    'Vous avez déjà un compte ?',
    'Do you have an account?',
  ),
  merge: text('Koppel je Medivo-account', 'Lier votre compte Medivo', 'Link your Medivo account'),
  noMerge: text('Niet koppelen', 'Ne pas lier', 'Don’t link it'),
  outside: text(
    'Advies op een andere site',
    'Conseils sur un autre site',
    'Advice on another site',
  ),
  back: text('Alle afdelingen', 'Tous les rayons', 'All departments'),
};

type Page = { language: Language; visit: string; customer: Customer };

const say = (words: Text, { language }: Pick<Page, 'language'>) => words[language];

/**
 * The message travels as JSON in an attribute: `html` escapes its quotes, the browser restores
 * them, and partner.js passes the text on unchanged. A `givesConsent` of false is drawn as
 * nothing, which that script takes as no consent.
 */
const button = (label: string, message: object, givesConsent = false): Html =>
  html`<button
    type="button"
    data-message="${JSON.stringify(message)}"
    data-consent="${givesConsent && 'true'}"
  >
    ${label}
  </button>`;

/**
 * Visit and language must go along in each link, because the pages read them from the address. An
 * empty path leads back to the front of the shop.
 */
const link = (page: Page, path: string, label: string): Html =>
  html`<p>
    <a href="/pages/partners/${PARTNER.slug}${path}?visit=${page.visit}&language=${page.language}"
      >${label}</a
    >
  </p>`;

/**
 * `sharedData` is one text with semicolons between its items, so "name;email" becomes two list
 * items. Only the button that agrees makes partner.js post to the consent route before it tells
 * the app; refusing just sends the message.
 */
const askForConsent = (page: Page): Html =>
  html`<h1>${say(TEXTS.consentTitle, page)}</h1>
    <p>${say(TEXTS.consent, page)}</p>
    <ul>
      ${say(PARTNER.sharedData, page)
        .split(';')
        .map((item) => html`<li>${item}</li>`)}
    </ul>
    <div class="buttons">
      ${button(say(TEXTS.agree, page), { message: 'CONSENT_GIVEN' }, true)}
      ${button(say(TEXTS.refuse, page), { message: 'CONSENT_CANCELLED' })}
    </div>`;

/**
 * These buttons only tell the app what was chosen; no consent is posted and the page isn't
 * reloaded.
 */
const showShop = (page: Page): Html =>
  html`<h1>${say(TEXTS.hello, page)} ${page.customer.firstName}</h1>
    <p>${say(PARTNER.subtitle, page)}</p>
    ${DEPARTMENTS.map(({ path, name }) => link(page, `/${path}`, say(name, page)))}
    <h2>${say(TEXTS.mergeTitle, page)}</h2>
    <div class="buttons">
      ${button(say(TEXTS.merge, page), { message: 'ACCEPTED_ACCOUNT_MERGE' })}
      ${button(say(TEXTS.noMerge, page), { message: 'REJECTED_ACCOUNT_MERGE' })}
      ${button(say(TEXTS.outside, page), {
        message: 'OPEN_EXTERNAL_URL',
        data: { url: 'https://www.example.com/advice' },
      })}
    </div>`;

function showDepartment(page: Page, path: string): Html {
  const department = DEPARTMENTS.find((each) => each.path === path);
  if (!department) throw new HttpError(404, `There is no department "${path}".`);
  return html`<h1>${say(department.name, page)}</h1>
    <ul>
      ${department.articles.map(({ name, price }) => html`<li>${say(name, page)}: € ${price}</li>`)}
    </ul>
    ${link(page, '', say(TEXTS.back, page))}`;
}

/**
 * Serves both the front of the shop and its departments. The visit is looked up anew for each
 * request, and an unknown one gets an ordinary page that points to the app, not an error.
 */
function answerPage(request: HttpRequest): HttpAnswer {
  const language = languageOf(request);
  const visit = request.url.searchParams.get('visit') ?? '';
  const sub = findVisitor(visit);
  const customer = sub === undefined ? undefined : findCustomer(sub);
  const send = (content: Html) =>
    sendPage({
      title: PARTNER.name,
      language,
      styles: ['webview.css'],
      scripts: ['partner.js'],
      isFrameable: true,
      body: html`<main>${content}</main>`,
    });
  if (!customer) {
    return send(
      html`<h1>${PARTNER.title[language]}</h1>
        <p>${TEXTS.stranger[language]}</p>`,
    );
  }
  const page = { language, visit, customer };
  // Checked before the department, so a direct link to one also asks for consent first, and an
  // unknown department gives its 404 only after that.
  if (!partnerConsents.get(customer.sub)[PARTNER.slug]) return send(askForConsent(page));
  const { department } = request.parameters;
  return send(department ? showDepartment(page, department) : showShop(page));
}

const BASE = `/pages/partners/${PARTNER.slug}`;

export const partnerShopRoutes: Route[] = [
  { method: 'GET', path: '/id-management/v1/generateTokenForPartner', handle: answerSignOn },
  { method: 'GET', path: BASE, handle: answerPage },
  { method: 'GET', path: `${BASE}/:department`, handle: answerPage },
  {
    method: 'POST',
    path: `${BASE}/consent`,
    // The visit in the address says whose consent this is; no token is asked for. The answer has
    // no body, since partner.js reloads the page by itself.
    handle({ url }) {
      const sub = findVisitor(url.searchParams.get('visit'));
      if (!sub) throw new HttpError(401, 'Nobody is known under this visit.');
      partnerConsents.change(sub, (consents) => (consents[PARTNER.slug] = true));
      return { status: 204 };
    },
  },
];
