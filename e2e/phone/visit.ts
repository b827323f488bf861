/** One visit of a customer to the app, from its start to its end: a phone keeps data in between, not code. */
import process from 'node:process';
import { setTimeout as wait } from 'node:timers/promises';
import { SEED_CUSTOMERS, SEED_PASSWORD } from '../../backend/world/customers.ts';
import { findAtHome } from '../leadHome.ts';
import type { Platform } from './declarations.ts';
import { KeptData } from './keptData.ts';
import { ask } from './network.ts';
import type { Screen } from './screen.ts';
import { type App, startApp } from './startApp.ts';

const LONGEST_WAIT = 20_000;
/** Until everything has been written, and nothing moves any more. */
const TIME_TO_REST = 1_500;
/** A clock may still draw. */
const MOST_DRAWINGS_AT_REST = 10;

const { argv, exit } = process;
const [visit, platform, bundle, backEnd, file] = argv.slice(2) as [string, Platform, ...string[]];
const data = new KeptData(file!);
const phone = { platform, bundle: bundle!, backEnd: backEnd!, data, usePage };

/** Without a payment function yet. */
const { email } = SEED_CUSTOMERS.find(({ state }) => state === 'new')! as { email: string };

const VISITS: Record<string, () => Promise<App>> = {
  async signIn() {
    const app = startApp(phone);
    const { screen } = app;
    await press(screen, 'Alle cookies aanvaarden');
    await press(screen, 'Aanmelden');
    for (const brand of ['Yelto', 'Pikwell']) {
      const text = `Ik heb kennis kunnen nemen van en ga akkoord met de algemene voorwaarden van ${brand}`;
      await press(screen, text, 'checkbox');
    }
    await press(screen, 'Verder');
    await press(screen, 'Yelto QR-code');
    await find(screen, 'Yelto QR-code', 'image');
    return app;
  },

  /** Who stands at the till without a connection still has the code, from the home screen's shortcut. */
  async showCodeOffline() {
    const app = startApp({ ...phone, isOnline: false, quickAction: 'qa_yelto_qr' });
    const { screen, goBack } = app;
    await find(screen, 'Yelto QR-code', 'image');
    if (platform === 'android') {
      goBack();
      await until(() => !screen.find('Yelto QR-code', 'image'), 'The code is still there');
    }
    return app;
  },

  /** The map is the phone's own, and a native package of its own. */
  async findStore() {
    const app = startApp({ ...phone, startLink: 'https://www.yelto.example/store-finder' });
    const { screen } = app;
    await press(screen, 'Lijst tonen');
    await find(screen, 'Kaart tonen', 'button');
    return app;
  },

  /** The phone proves itself with a mailed code, and the bank's page leads back to the app. */
  async setUpPayment() {
    const app = startApp({ ...phone, startLink: 'https://www.yelto.example/mobile-payment' });
    const { screen } = app;
    await press(screen, 'Betaalfunctie aanvragen');
    await press(screen, 'Verificatiecode aanvragen');
    const field = await find(screen, 'Geef je verificatiecode in', 'textbox');
    screen.type(field, await readMailedCode());
    await press(
      screen,
      'Ik ga akkoord met de Algemene voorwaarden van Betalen via Yelto',
      'checkbox',
    );
    await press(screen, 'Bevestigen');
    await press(screen, 'Verder');
    await find(screen, 'Betalen via Yelto', 'header');
    return app;
  },

  /** The till asks, and the phone signs with the key that its owner unlocks. */
  async pay() {
    const app = startApp({ ...phone, quickAction: 'qa_yelto_qr' });
    const { screen } = app;
    await find(screen, 'Yelto QR-code', 'image');
    await tellBackEnd('payment-requests', { email, amount: 12.5 });
    await press(screen, 'Bevestigen');
    await find(screen, 'Betaling gelukt', 'header');
    return app;
  },

  async followLink() {
    const app = startApp({ ...phone, startLink: 'https://www.pikwell.example/shops' });
    await find(app.screen, 'Winkelen', 'header');
    return app;
  },
};

/** Signs in, or signs what the bank asks for. */
async function usePage(address: string): Promise<string> {
  const answer = await ask(findAtHome(address, backEnd!), {
    method: 'POST',
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    body: address.includes('payment-provider')
      ? 'answer=Sign'
      : `email=${encodeURIComponent(email)}&password=${SEED_PASSWORD}`,
  });
  return answer.headers.location!;
}

const tellBackEnd = (path: string, content: object) =>
  ask(`${backEnd}/control/${path}`, { method: 'POST', body: JSON.stringify(content) });

const readMailedCode = () =>
  until(async () => {
    const { body } = await ask(`${backEnd}/control/messages`);
    const messages: { to: string; code?: string }[] = JSON.parse(body.toString());
    return messages.find(({ to, code }) => to === email && code)?.code;
  }, 'No code has come');

async function until<Result>(
  look: () => Result | Promise<Result>,
  complaint: string,
): Promise<NonNullable<Result>> {
  for (let waited = 0; waited < LONGEST_WAIT; waited += 20) {
    const result = await look();
    if (result) return result;
    await wait(20);
  }
  throw new Error(complaint);
}

const find = (screen: Screen, name: string, role: string) =>
  until(() => screen.find(name, role), `There is no ${role} "${name}"`).catch((error: Error) => {
    throw new Error(`${error.message} on the screen:\n${screen.describe()}`);
  });

const press = async (screen: Screen, name: string, role = 'button') =>
  screen.press(await find(screen, name, role));

const { screen, leave } = await VISITS[visit!]!();
await wait(TIME_TO_REST);
const { drawings } = screen;
await wait(TIME_TO_REST);
if (screen.drawings - drawings > MOST_DRAWINGS_AT_REST) {
  throw new Error('The app draws again and again, though nothing happens.');
}
leave();
await wait(TIME_TO_REST);
data.save();
exit(0);
