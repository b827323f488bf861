/** One visit of a customer to the app, from its start to its end: a phone keeps data in between, not code. */
import process from 'node:process';
import { setTimeout as wait } from 'node:timers/promises';
import { SEED_CUSTOMERS, SEED_PASSWORD } from '../../backend/world/customers.ts';
import { PRODUCTS } from '../../backend/world/products.ts';
import { findAtHome } from '../leadHome.ts';
import type { Platform } from './declarations.ts';
import { KeptData } from './keptData.ts';
import { ask, isWaitingForAnswer } from './network.ts';
import type { Screen } from './screen.ts';
import { type App, startApp } from './startApp.ts';

/** As in the browser, where a single press can take half a minute on a busy machine. */
const LONGEST_WAIT = 120_000;
const NEXT_LOOK = 20;
/** The app writes what it keeps a moment after it has changed. */
const TIME_TO_REST = 1_500;
/** A clock may still draw. */
const MOST_DRAWINGS_AT_REST = 10;

const { argv, exit } = process;
const [visit, platform, bundle, backEnd, file] = argv.slice(2) as [string, Platform, ...string[]];
const data = new KeptData(file!);
const phone = { platform, bundle: bundle!, backEnd: backEnd!, data, usePage };

/** Without a payment function yet. */
const { email } = SEED_CUSTOMERS.find(({ state }) => state === 'new')! as { email: string };

/** Sold by the piece only. */
const BREAD = 'Harvel Volkorenbrood';
const { technicalNumber } = PRODUCTS.find(({ brand, name }) => `${brand} ${name.nl}` === BREAD)!;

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
    // Without telling where the phone is: the question covers the map a moment after it has opened.
    await press(screen, 'Annuleren');
    await press(screen, 'Lijst tonen');
    await find(screen, 'Kaart tonen', 'button');
    return app;
  },

  /** Who comes for a product chooses first where to collect it. */
  async shop() {
    const startLink = `https://www.yelto.example/pekto/product-detail?productId=${technicalNumber}`;
    const app = startApp({ ...phone, startLink });
    const { screen } = app;
    await press(screen, 'Afhaalpunt kiezen');
    // Without telling where the phone is.
    await press(screen, 'Annuleren');
    await press(screen, 'Pikwell Ans, Rue des Champs 158, 4430 Ans', 'menuitem');
    await press(screen, 'Bevestigen');
    await press(screen, 'Toevoegen aan winkelwagen');
    await press(screen, 'Naar winkelwagen');
    await find(screen, 'Winkelwagen (1)', 'header');
    await find(screen, BREAD, 'text');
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
  pause = NEXT_LOOK,
): Promise<NonNullable<Result>> {
  for (let waited = 0; waited < LONGEST_WAIT; waited += pause) {
    const result = await look();
    if (result) return result;
    await wait(pause);
  }
  throw new Error(complaint);
}

/** Looks at the screen until there is what is wanted. */
const see = <Result>(screen: Screen, look: () => Result, complaint: string) =>
  until(look, complaint).catch((error: Error) => {
    throw new Error(`${error.message} on the screen:\n${screen.describe()}`);
  });

const find = (screen: Screen, name: string, role: string) =>
  see(screen, () => screen.find(name, role), `There is no ${role} "${name}"`);

const press = (screen: Screen, name: string, role = 'button') =>
  see(screen, () => screen.press(name, role), `There is no ${role} "${name}" to press`);

/** However long that takes: a screen that still waits for its data isn't one that never rests. */
function untilAtRest(screen: Screen) {
  let drawings = -Infinity;
  const isAtRest = () => {
    const isQuiet = screen.drawings - drawings <= MOST_DRAWINGS_AT_REST && !isWaitingForAnswer();
    drawings = screen.drawings;
    return isQuiet;
  };
  return until(isAtRest, 'The app never comes to rest, though nothing happens.', TIME_TO_REST);
}

const { screen, leave } = await VISITS[visit!]!();
await untilAtRest(screen);
leave();
await untilAtRest(screen);
data.save();
exit(0);
