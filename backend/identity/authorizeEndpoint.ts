/*
 * Runs the sign-in pages: a request is read and checked, handed to the flow of its policy, and
 * answered with a page or a redirect to the app. A flow ends in one of three ways: a refusal, a
 * page to show, or a customer. Only a customer leads to a code, which the app can exchange later.
 * The checks run in a fixed order, because nothing may be sent to a return address before it is
 * known to be allowed. The latest opened requests are also kept in memory for listing.
 */
import type { HttpAnswer, HttpRequest } from '../http/router.ts';
import { html } from '../pages/html.ts';
import { installations } from '../world/devices.ts';
import { pickLanguage } from '../world/language.ts';
import {
  findMistake,
  makeReturn,
  readAuthorizeRequest,
  type AuthorizeRequest,
} from './authorizeRequest.ts';
import { issueCode } from './codes.ts';
import { changePassword } from './flows/changePassword.ts';
import { changePhoneNumber, stepUp } from './flows/secondFactor.ts';
import { signInOrRegister } from './flows/signIn.ts';
import { tryTheApp } from './flows/tryTheApp.ts';
import { sendFrame } from './pages/frame.ts';
import { TEXTS } from './pages/texts.ts';
import type { PolicyName } from './policies.ts';
import type { Flow } from './visit.ts';

/**
 * The record type demands a flow for every policy name, so a new policy does not pass the type
 * check until it is added here.
 */
const FLOWS: Readonly<Record<PolicyName, Flow>> = {
  B2C_1A_signin: signInOrRegister,
  B2C_1A_signup_unregistered: tryTheApp,
  B2C_1A_stepup_hinted: stepUp,
  B2C_1A_password_change: changePassword,
  B2C_1A_profileEdit_phoneNumber: changePhoneNumber,
};

const CANCELLED = {
  error: 'access_denied',
  error_description: 'AADB2C90091: The user has cancelled entering self-asserted information.',
};

/** Opens a page, and takes in its forms: they come to the same address, which holds the whole request. */
export async function answerAuthorize(http: HttpRequest): Promise<HttpAnswer> {
  const request = readAuthorizeRequest(http);
  // A text means that the client or return address did not hold, so the reason is shown on a page
  // here and not sent on by a redirect.
  if (typeof request === 'string') return refuseHere(http.url.searchParams, request);
  // Forms are posted to the same address, so without this condition one visit would be listed
  // again at each step. It stands before the next check, so requests with a mistake are listed
  // too.
  if (http.method === 'GET') remember(request);
  const mistake = findMistake(request);
  if (mistake) return refuseInApp(request, mistake);

  const language = pickLanguage(request.parameters.get('ui_locales'));
  // A null form tells the flow that the page is being opened and nothing has been filled in yet.
  const form = http.method === 'POST' ? await http.readForm() : null;
  const visit = { request, language, texts: TEXTS[language], form };
  const outcome = await FLOWS[request.policy](visit);
  if ('refusal' in outcome) return refuseInApp(request, outcome.refusal);
  if ('page' in outcome) {
    return sendFrame({
      language,
      title: outcome.title,
      content: outcome.page,
      parameters: request.parameters,
      cancelAddress: makeReturn(request, CANCELLED),
    });
  }
  const { sub } = outcome.customer;
  const installation = request.parameters.get('my_appinstanceid');
  // This notes which app installation belongs to the customer, both as the latest one and per
  // phone. Without a device id the entry goes under the empty name.
  installations.change(sub, (known) => {
    known.latest = installation;
    known.ofPhones[request.parameters.get('my_deviceid') ?? ''] = installation ?? '';
  });
  // The grant holds what the later exchange needs from this request, since the code itself is only
  // a random text.
  const code = issueCode({
    sub,
    policy: request.policy,
    clientId: request.clientId,
    returnAddress: request.returnAddress,
    challenge: request.parameters.get('code_challenge') ?? '',
    scope: request.parameters.get('scope') ?? '',
    hasSecondFactor: outcome.hasSecondFactor ?? false,
    deviceId: request.parameters.get('my_deviceid'),
  });
  return redirect(makeReturn(request, { code }));
}

/**
 * Status 303 makes the browser fetch the next address with GET, even after a posted form. The
 * address can hold a code, so it is kept out of caches and referrers.
 */
const redirect = (address: string): HttpAnswer => ({
  status: 303,
  headers: { location: address, 'cache-control': 'no-store', 'referrer-policy': 'no-referrer' },
});

const refuseInApp = (request: AuthorizeRequest, reason: string): HttpAnswer =>
  redirect(makeReturn(request, { error: 'invalid_request', error_description: reason }));

function refuseHere(parameters: URLSearchParams, reason: string): HttpAnswer {
  const language = pickLanguage(parameters.get('ui_locales'));
  const texts = TEXTS[language];
  return sendFrame({
    language,
    parameters,
    status: 400,
    title: texts.brokenTitle,
    content: html`
      <h1>${texts.brokenTitle}</h1>
      <p class="intro">${texts.brokenIntro}</p>
      <p class="alert" lang="en">${reason}</p>
    `,
  });
}

type Asked = { policy: PolicyName; parameters: Record<string, string> };

const KEPT = 50;
const SECRETS = ['id_token_hint', 'code_challenge', 'state'];
const asked: Asked[] = [];

/** The latest requests, for tests and curious developers: what did the app send along? */
export const listRequests = (): readonly Asked[] => asked;

/**
 * The newest request comes first. With 50 kept, the next makes 51 and the last one falls off; the
 * minimum is needed because setting the length of a shorter array to 50 would add empty places.
 */
function remember({ policy, parameters }: AuthorizeRequest): void {
  const shown = [...parameters].filter(([name]) => !SECRETS.includes(name));
  asked.unshift({ policy, parameters: Object.fromEntries(shown) });
  asked.length = Math.min(asked.length, KEPT);
}
