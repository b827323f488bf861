/*
 * Renders the control page as one HTML document, from what the control state, the customers, the
 * outbox and the journal hold at that moment. It changes nothing itself: forms carry
 * `data-setting` and buttons `data-send` or `data-reset`, marks for `control.js` in the browser.
 * What stands in `data-send` is a body as `POST /control` reads it, where null takes an entry
 * away. The operations suggested for a failure are read from the app's sources on each call, with
 * a path relative to the working directory, so the back end has to run from the root of the
 * project.
 */
import { globSync, readFileSync } from 'node:fs';
import type { HttpAnswer } from '../http/router.ts';
import { sendPage } from '../pages/document.ts';
import { html } from '../pages/html.ts';
import { listCustomers, SEED_PASSWORD, type CustomerState } from '../world/customers.ts';
import { listMessages } from '../world/outbox.ts';
import { journal } from './journal.ts';
import { controlState, now, type Fault } from './state.ts';

/**
 * The type asks for a text for each kind, so a new one in `FAULT_KINDS` doesn't compile until it
 * is named here. The texts serve the choice in the form and the list of forced failures. The form
 * leaves out `answer`, since it has no field for the data; one sent as JSON still shows up in the
 * list.
 */
const FAULTS: Record<Fault['kind'], string> = {
  unauthorized: '401, token refused',
  protection: '403 of the protection',
  forbidden: '403',
  failure: '500',
  drop: 'dropped connection',
  lost: 'done, but the answer is lost',
  empty: 'empty answer',
  error: 'error 400',
  answer: 'another answer',
  none: 'only late',
};

/**
 * Tells in the customers' table what each one is good for, looked up by `state`. As with the
 * faults, a new `CustomerState` needs its text here before the code compiles.
 */
const STATES: Record<CustomerState, string> = {
  complete: 'Complete profile, two terms documents to accept',
  frenchNumber: 'French mobile number: is asked for the country',
  missingData: 'Mandatory data missing',
  twoNumbers: 'Two mobile numbers, of which one may stay',
  blockedCode: 'Loyalty code blocked, new e-mail address to confirm',
  expiredCode: 'Loyalty code expired, landline number',
  unconfirmedEmail: 'E-mail address not confirmed',
  secondFactor: 'Second factor set up',
  france: 'Lives and shops in France',
  manyLists: '30 shopping lists, one of them with 250 items; 120 favourites in nine collections',
  manyFavorites: '3,499 favourites: one more works, the next is refused',
  new: 'Complete profile, nothing saved',
  newcomer: 'Registered in the app',
  unregistered: 'Without an account',
};

/** What developers open in the browser: who can sign in, what is forced, what the app has asked. */
export function controlPage(): HttpAnswer {
  // A change puts a new state in place of the old one, so these three belong together for the
  // whole page. `clockOffset` only decides on the words "set by hand"; the time itself comes from
  // `now()`. A fault of kind `failure` with `every` 3 and `delay` 500 is listed as "500, 1 in 3,
  // 500 ms late".
  const { faults, remoteValues, clockOffset } = controlState();
  // Used twice below: for the list and for the hint that there is none. Once there are messages,
  // that hint is the value `false`, which `html` has to print as nothing.
  const messages = listMessages();
  // A password is shown only while it is still the seeded one; others read "as registered". Of the
  // journal, which is newest first, the page takes 50 entries, with tokens already shortened when
  // they were kept. Status 0 stands for a dropped connection, and `slice(11, 19)` cuts hours,
  // minutes and seconds out of an ISO text. The JSON inside `pre` starts at the margin because
  // spaces before it would be shown.
  return sendPage({
    title: 'Yelto, local back end',
    styles: ['tools.css', 'control.css'],
    scripts: ['control.js'],
    body: html`<main>
      <h1>Yelto, local back end</h1>
      <p>
        For development and tests on this machine. Tests send the same settings as JSON to
        <code>/control</code>.
      </p>
      <p>
        See also <a href="/sinks">what the app reports</a> and
        <a href="/push">how to send a notification</a>.
      </p>

      <h2>Customers</h2>
      <table>
        <thead>
          <tr>
            <th>E-mail</th>
            <th>Password</th>
            <th>What for</th>
          </tr>
        </thead>
        <tbody>
          ${listCustomers()
            .filter((customer) => customer.registered)
            .map(
              ({ email, password, state }) =>
                html`<tr>
                  <td>${email}</td>
                  <td>
                    ${password === SEED_PASSWORD ? html`<code>${password}</code>` : 'as registered'}
                  </td>
                  <td>${STATES[state]}</td>
                </tr>`,
            )}
        </tbody>
      </table>

      <h2>Force a failure</h2>
      <form data-setting="faults">
        <label>Operation <input name="operation" list="operations" value="*" required /></label>
        <datalist id="operations">
          ${operationNames().map((name) => html`<option value="${name}"></option>`)}
        </datalist>
        <label
          >Failure
          <select name="kind">
            ${Object.entries(FAULTS)
              .filter(([kind]) => kind !== 'answer')
              .map(([kind, name]) => html`<option value="${kind}">${name}</option>`)}
          </select>
        </label>
        <label>Delay in ms <input name="delay" type="number" min="0" step="100" value="0" /></label>
        <label>Every nth request <input name="every" type="number" min="1" value="1" /></label>
        <label>Times (empty: always) <input name="times" type="number" min="1" /></label>
        <button>Force</button>
      </form>
      <ul>
        ${Object.entries(faults).map(
          ([operation, fault]) =>
            html`<li>
              ${operation}:
              ${FAULTS[fault.kind]}${(fault.every ?? 1) > 1 ? `, 1 in ${fault.every}` : ''}${fault.delay ? `, ${fault.delay} ms late` : ''}
              <button data-send="${JSON.stringify({ faults: { [operation]: null } })}">
                Take away
              </button>
            </li>`,
        )}
      </ul>

      <h2>Remote configuration</h2>
      <form data-setting="remoteValues">
        <label>Key <input name="key" required /></label>
        <label>Value <input name="value" placeholder="true, 12, text" required /></label>
        <button>Set</button>
      </form>
      <ul>
        ${Object.entries(remoteValues).map(
          ([key, value]) =>
            html`<li>
              ${key}: <code>${String(value)}</code>
              <button data-send="${JSON.stringify({ remoteValues: { [key]: null } })}">
                Take away
              </button>
            </li>`,
        )}
      </ul>

      <h2>Time and tokens</h2>
      <p>
        The world's clock says ${now().toISOString()}${clockOffset === 0 ? '' : ' (set by hand)'}.
      </p>
      <form data-setting="time">
        <label>Time <input name="time" type="datetime-local" required /></label>
        <button>Set</button>
      </form>
      <p>
        <button data-send='{"time":null}'>Real time</button>
        <button data-send='{"expireTokens":true}'>Expire all access tokens</button>
        <button data-reset>Start afresh</button>
      </p>

      <h2>Codes that customers were sent</h2>
      ${messages.length === 0 && html`<p>None yet.</p>`}
      <ul>
        ${messages.map(
          ({ to, subject, code }) => html`<li>${to}: ${subject}, <strong>${code}</strong></li>`,
        )}
      </ul>

      <h2>Last requests</h2>
      <table>
        <thead>
          <tr>
            <th>Time</th>
            <th>Operation</th>
            <th>Status</th>
            <th>ms</th>
            <th>Sent</th>
          </tr>
        </thead>
        <tbody>
          ${journal()
            .slice(0, 50)
            .map(
              (entry) =>
                html`<tr>
                  <td>${entry.at.slice(11, 19)}</td>
                  <td>${entry.operation}</td>
                  <td>${entry.status || 'dropped'}</td>
                  <td>${entry.milliseconds}</td>
                  <td>
                    <details>
                      <summary>Variables and headers</summary>
                      <pre>
${JSON.stringify({ variables: entry.variables, headers: entry.headers }, null, 2)}</pre>
                    </details>
                  </td>
                </tr>`,
            )}
        </tbody>
      </table>
    </main>`,
  });
}

/** The app's operations, as their texts name them. */
const operationNames = () =>
  globSync('src/**/operations.ts')
    .flatMap((file) => [...readFileSync(file, 'utf8').matchAll(/^ *(?:query|mutation) (\w+)/gm)])
    .map((match) => match[1]!)
    .toSorted();
