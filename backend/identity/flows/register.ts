/*
 * Draws the registration page and, once a posted form has no mistakes, stores a registered
 * customer and returns it instead of a page. The same function handles both the first visit and
 * the post: it reads the fields, has findMistakes judge them, and draws the form again with the
 * mistakes when there are some. A card number in the address goes through findFreeCard first, and
 * the result feeds both the notice on the page and the new customer.
 */
import { html } from '../../pages/html.ts';
import { addCustomer, findCustomerByEmail, listCustomers } from '../../world/customers.ts';
import { drawField, drawForm } from '../pages/fields.ts';
import { fill, type Texts } from '../pages/texts.ts';
import { hashPassword, isPasswordStrong } from '../passwords.ts';
import { isEmail, readField, type Flow, type Mistakes } from '../visit.ts';

type Filled = Record<'firstName' | 'lastName' | 'email' | 'password', string>;

export const register: Flow = ({ request, language, texts, form }) => {
  // A malformed or taken number becomes null here, so the registration goes on without a notice or
  // a card number instead of failing.
  const cardNumber = findFreeCard(request.parameters.get('cardNumber'));
  const filled: Filled = {
    firstName: readField(form, 'firstName'),
    lastName: readField(form, 'lastName'),
    email: readField(form, 'email') || (request.parameters.get('my_email') ?? ''),
    password: form?.get('password') ?? '',
  };
  // On a first visit there is no form, so the empty fields don't count as mistakes. The next
  // condition tests the form again, because this empty object would otherwise pass for a correct
  // submission.
  const mistakes = form ? findMistakes(filled, texts) : {};
  if (form && Object.keys(mistakes).length === 0) {
    return {
      customer: addCustomer({
        registered: true,
        firstName: filled.firstName,
        lastName: filled.lastName,
        email: filled.email,
        password: hashPassword(filled.password),
        language: language === 'fr' ? 'fr' : 'nl',
        ...(cardNumber && { cardNumber }),
      }),
    };
  }
  // Keys keep the order in which findMistakes adds them, which is the order on the page. With a
  // missing last name and a weak password, the cursor goes to lastName.
  const first = Object.keys(mistakes)[0] ?? 'firstName';
  const field = (name: keyof Filled) => ({
    name,
    label: texts[name],
    value: filled[name],
    mistake: mistakes[name],
    isFocused: name === first,
  });
  // A copy, so that the request's own parameters stay intact. The link keeps the rest of the app's
  // request and drops only the parameter that selects registration.
  const signIn = new URLSearchParams(request.parameters);
  signIn.delete('userFlow');
  // The notice groups the card number by four: 250099990001 becomes 2500 9999 0001. The pattern
  // wants another digit after each group, so no space is added at the end.
  return {
    title: texts.registerTitle,
    page: html`
      <h1>${texts.registerTitle}</h1>
      <p class="intro">${texts.registerIntro}</p>
      ${
        cardNumber &&
        html`<p class="notice">
          ${fill(texts.cardNotice, { card: cardNumber.replace(/(\d{4})(?=\d)/g, '$1 ') })}
        </p>`
      }
      ${drawForm(
        [
          drawField(texts, { ...field('firstName'), autocomplete: 'given-name' }),
          drawField(texts, { ...field('lastName'), autocomplete: 'family-name' }),
          drawField(texts, { ...field('email'), type: 'email', autocomplete: 'username' }),
          drawField(texts, {
            ...field('password'),
            type: 'password',
            autocomplete: 'new-password',
            hint: texts.passwordHint,
          }),
        ],
        texts.createAccount,
      )}
      <section class="other">
        <p>${texts.hasAccount}</p>
        <a class="secondary" href="?${signIn.toString()}">${texts.signIn}</a>
      </section>
    `,
  };
};

/**
 * Spreading a false value adds no key, so a correct field is absent from the result and an empty
 * object means that the form is right. The e-mail address is looked up only after isEmail accepts
 * it.
 */
function findMistakes(filled: Filled, texts: Texts): Mistakes<keyof Filled> {
  return {
    ...(!filled.firstName && { firstName: texts.firstNameMissing }),
    ...(!filled.lastName && { lastName: texts.lastNameMissing }),
    ...(!isEmail(filled.email)
      ? { email: texts.emailInvalid }
      : findCustomerByEmail(filled.email) && { email: texts.emailTaken }),
    ...(!isPasswordStrong(filled.password) && { password: texts.passwordWeak }),
  };
}

/** A card that belongs to an account stays there: the new account gets a card of its own. */
const findFreeCard = (cardNumber: string | null): string | null =>
  cardNumber &&
  /^\d{12}$/.test(cardNumber) &&
  !listCustomers().some((customer) => customer.registered && customer.cardNumber === cardNumber)
    ? cardNumber
    : null;
