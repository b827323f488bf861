import { HttpError, type Route } from '../http/router.ts';
import { sendPage } from '../pages/document.ts';
import { html } from '../pages/html.ts';
import { listCustomers } from '../world/customers.ts';
import { signMandate } from '../world/payments.ts';

const RETURN_PATH = 'digiteal/mandateRegistrationCallback';
const KINDS = ['registrationStatus', 'ibanChangeStatus'];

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
            <button name="outcome" value="mandateApproved">Sign</button>
            <button name="outcome" value="mandateRejected">Refuse</button>
            <button name="outcome" value="cancelledByUser">Cancel</button>
          </form>
        </main>`,
      }),
  },
  {
    method: 'POST',
    path: '/payment-provider/:mandate',
    handle: async (request) => {
      const outcome = (await request.readForm()).get('outcome') ?? 'technicalError';
      const subs = listCustomers().map(({ sub }) => sub);
      if (signMandate(request.parameters.mandate!, subs, outcome === 'mandateApproved') === null) {
        throw new HttpError(404, 'There is no such mandate.');
      }
      const { searchParams } = request.url;
      const kind = KINDS.find((known) => known === searchParams.get('as')) ?? KINDS[0]!;
      const app = searchParams.get('app');
      const start = app && isOnThisMachine(app) ? `${new URL(app).origin}/` : 'yeltomxs://';
      return {
        status: 303,
        headers: { location: `${start}${RETURN_PATH}?${kind}=${encodeURIComponent(outcome)}` },
      };
    },
  },
];

function isOnThisMachine(address: string): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, hostname } = new URL(address);
  return protocol === 'http:' && ['localhost', '127.0.0.1', '[::1]'].includes(hostname);
}
