/*
 * Shows the form for a new password and saves the password once the old one is right and the new
 * one is strong and repeated correctly. One function serves both steps: without a form it draws
 * the empty page, and with mistakes it draws the page again with messages.
 */
import { html } from '../../pages/html.ts';
import { findCustomerByEmail, saveCustomer } from '../../world/customers.ts';
import { drawField, drawForm } from '../pages/fields.ts';
import { hashPassword, isPasswordRight, isPasswordStrong } from '../passwords.ts';
import { readField, type Flow, type Mistakes } from '../visit.ts';

export const changePassword: Flow = ({ request, texts, form }) => {
  // An empty field also falls back to the address the app sent along, hence `||` and not `??`.
  const email = readField(form, 'email') || (request.parameters.get('my_email') ?? '');
  const read = (name: string) => form?.get(name) ?? '';
  const customer = findCustomerByEmail(email);
  const mistakes: Mistakes<'password' | 'newPassword' | 'repeatedPassword'> = {};
  if (form) {
    // An unknown address and a wrong password get the same message, so the page does not tell
    // which it was.
    if (!customer || !isPasswordRight(read('password'), customer.password)) {
      mistakes.password = texts.wrongPassword;
    }
    // The repetition is compared only once the new password is strong, so at most one of these two
    // fields is marked.
    if (!isPasswordStrong(read('newPassword'))) mistakes.newPassword = texts.passwordWeak;
    else if (read('newPassword') !== read('repeatedPassword')) {
      mistakes.repeatedPassword = texts.passwordsDiffer;
    }
    // No mistakes already implies a customer; the first half tells the type checker so.
    if (customer && Object.keys(mistakes).length === 0) {
      const password = hashPassword(read('newPassword'));
      return { customer: saveCustomer({ ...customer, password }) };
    }
  }
  // Keys keep the order in which they were set, so the checks above must follow the order of the
  // fields for the topmost mistake to get the focus.
  const first = Object.keys(mistakes)[0] ?? 'password';
  const field = (name: 'password' | 'newPassword' | 'repeatedPassword', label: string) =>
    drawField(texts, {
      name,
      label,
      type: 'password',
      mistake: mistakes[name],
      hint: name === 'newPassword' ? texts.passwordHint : undefined,
      autocomplete: name === 'password' ? 'current-password' : 'new-password',
      isFocused: name === first,
    });
  return {
    title: texts.changePasswordTitle,
    page: html`
      <h1>${texts.changePasswordTitle}</h1>
      <p class="intro">${texts.changePasswordIntro}</p>
      ${drawForm(
        [
          drawField(texts, {
            name: 'email',
            label: texts.email,
            type: 'email',
            value: email,
            autocomplete: 'username',
          }),
          field('password', texts.currentPassword),
          field('newPassword', texts.newPassword),
          field('repeatedPassword', texts.repeatPassword),
        ],
        texts.savePassword,
      )}
    `,
  };
};
