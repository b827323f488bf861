/*
 * Chooses between signing in and registering by the userFlow parameter, and handles the sign-in
 * itself. A right password returns the customer; otherwise the page is drawn, with an alert if a
 * form was posted. The link to registration keeps the app's request and only sets userFlow.
 */
import { html } from '../../pages/html.ts';
import { findCustomerByEmail, SEED_CUSTOMERS } from '../../world/customers.ts';
import { drawCredentials, drawForm } from '../pages/fields.ts';
import { fill, type Texts } from '../pages/texts.ts';
import { isPasswordRight } from '../passwords.ts';
import { readField, type Flow } from '../visit.ts';
import { register } from './register.ts';

/** One policy serves both: the app or a link on the page chooses the account creation. */
export const signInOrRegister: Flow = (visit) =>
  visit.request.parameters.get('userFlow') === 'signup' ? register(visit) : signIn(visit);

const signIn: Flow = ({ request, texts, form }) => {
  const email = readField(form, 'email');
  const customer = form && findCustomerByEmail(email);
  // An unknown address, a customer without an account and a wrong password lead to the same alert,
  // so the page doesn't tell which it was.
  if (customer?.registered && isPasswordRight(form?.get('password') ?? '', customer.password)) {
    return { customer };
  }
  // What was typed goes before the address that the app suggests.
  const suggested = email || (request.parameters.get('my_email') ?? '');
  const signUp = new URLSearchParams(request.parameters);
  signUp.set('userFlow', 'signup');
  return {
    title: texts.signInTitle,
    page: html`
      <h1>${texts.signInTitle}</h1>
      <p class="intro">${texts.signInIntro}</p>
      ${form && html`<p class="alert" role="alert">${texts.wrongCredentials}</p>`}
      ${drawForm(drawCredentials(texts, suggested), texts.signIn)}
      <section class="other">
        <p>${texts.noAccount}</p>
        <a class="secondary" href="?${signUp.toString()}">${texts.createAccount}</a>
      </section>
      ${drawExamples(texts)}
    `,
  };
};

/**
 * Each button carries the e-mail address and password of its customer as data attributes. The
 * introduction prints the password of the first example only, so its text holds as long as the
 * examples share one.
 */
const drawExamples = (texts: Texts) => html`
  <details class="examples">
    <summary>${texts.examplesTitle}</summary>
    <p>${fill(texts.examplesIntro, { password: SEED_CUSTOMERS[0]?.password ?? '' })}</p>
    <ul>
      ${SEED_CUSTOMERS.map(
        ({ email, password, state }) =>
          html`<li>
            <button type="button" data-email="${email}" data-password="${password}">
              ${email}<small>${texts.examples[state]}</small>
            </button>
          </li>`,
      )}
    </ul>
  </details>
`;
