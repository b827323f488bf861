import { HttpError, type Route } from '../http/router.ts';
import { sendPage } from '../pages/document.ts';
import { html } from '../pages/html.ts';
import { listCustomers } from '../world/customers.ts';
import { answerMandate, isKnownIban, type Mandate } from '../world/payments.ts';

/** What the customer can say to the bank, and how fast it then checks the account. */
const ANSWERS = {
  Sign: { outcome: 'mandateApproved', pace: 'quick' },
  'Sign, checked for a minute': { outcome: 'mandateApproved', pace: 'slow' },
  Refuse: { outcome: 'mandateRejected', pace: 'quick' },
  Cancel: { outcome: 'cancelledByUser', pace: 'quick' },
  Fail: { outcome: 'technicalError', pace: 'quick' },
} as const;

/** Stands for the outside provider at which customers sign the mandate for their account. */
export const paymentProviderRoutes: Route[] = [
  {
    method: 'GET',
    path: '/payment-provider/:mandate',
    handle: () =>
      sendPage({
        title: 'Payment provider',
        styles: ['tools.css'],
        body: html`<main>
          <h1>Sign the mandate</h1>
          <p>Here the bank asks for a signature. Nothing leaves this machine.</p>
          <form method="post" class="card">
            ${Object.keys(ANSWERS).map(
              (answer) => html`<button name="answer" value="${answer}">${answer}</button>`,
            )}
          </form>
        </main>`,
      }),
  },
  {
    method: 'POST',
    path: '/payment-provider/:mandate',
    handle: async (request) => {
      const said = (await request.readForm()).get('answer') ?? '';
      const { outcome, pace } = Object.hasOwn(ANSWERS, said)
        ? ANSWERS[said as keyof typeof ANSWERS]
        : ANSWERS.Fail;
      const subs = listCustomers().map(({ sub }) => sub);
      const mandate = answerMandate(request.parameters.mandate!, subs, outcome, pace);
      if (!mandate) throw new HttpError(404, 'There is no such mandate.');
      const app = request.url.searchParams.get('app');
      const start = app && isOnThisMachine(app) ? `${new URL(app).origin}/` : 'yeltomxs://';
      return { status: 303, headers: { location: start + getWayBack(mandate) } };
    },
  },
];

/** The app waits for typed accounts on another screen, which also hears whether the account is known. */
function getWayBack({ id, iban, reason, isTyped, outcome }: Mandate): string {
  if (!isTyped) {
    const kind = reason === 'activating' ? 'registrationStatus' : 'ibanChangeStatus';
    return `digiteal/mandateRegistrationCallback?${kind}=${outcome}`;
  }
  const result = outcome === 'mandateApproved' ? 'OK' : 'KO';
  const type = `${result}-true-true-${isKnownIban(iban) ? id : ''}`;
  const registration = reason === 'activating' ? '&registration=1' : '';
  return `mobile-payment/com.zozuraruruvaza/yeltopay.twikeyreturn://?type=${type}${registration}`;
}

function isOnThisMachine(address: string): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, hostname } = new URL(address);
  return protocol === 'http:' && ['localhost', '127.0.0.1', '[::1]'].includes(hostname);
}
