/*
 * Confirms a customer by a code sent to a phone, either for a customer named by a signed hint or
 * to set up another number after the password. Both flows end in confirmByPhone, which picks the
 * next page from the posted step and from the message found for the customer. Between requests,
 * the chosen number lives in that message and the proof of the password travels in a hidden field.
 * A right code saves the number and marks the second factor as enabled.
 */
import { parsePhoneNumberFromString } from 'libphonenumber-js/min';
import { html, type Html } from '../../pages/html.ts';
import {
  findCustomerByEmail,
  findCustomer,
  saveCustomer,
  type Customer,
} from '../../world/customers.ts';
import { checkCode, findMessage, sendCode } from '../../world/outbox.ts';
import { drawCredentials, drawField, drawForm, drawHidden } from '../pages/fields.ts';
import { fill } from '../pages/texts.ts';
import { isPasswordRight } from '../passwords.ts';
import { sign, verify } from '../tokens.ts';
import { readField, type Flow, type Outcome, type Visit } from '../visit.ts';

/** Confirms with a code who is signed in; the app names them by a hint that the back end has signed. */
export const stepUp: Flow = async (visit) => {
  const hint = visit.request.parameters.get('id_token_hint') ?? '';
  // An absent hint gives no customer, just like one that verify turns down, so both end in the
  // same refusal.
  const customer = await readCustomer('hint', hint);
  if (!customer?.registered) return { refusal: 'A valid id_token_hint is required.' };
  return confirmByPhone(visit, customer);
};

/** Sets up another phone, after the password: an e-mail address alone proves nothing. */
export const changePhoneNumber: Flow = async (visit) => {
  const { form, request } = visit;
  // The later forms post the proof back, so a customer who has typed the password isn't asked for
  // it at each step.
  const proven = await readCustomer('step', readField(form, 'proof'));
  // Clearing the phone in this copy makes confirmByPhone ask for a new number instead of texting
  // the stored one. The stored customer changes only once the code is right.
  if (proven) return confirmByPhone(visit, { ...proven, phone: null }, readField(form, 'proof'));

  const email = readField(form, 'email') || (request.parameters.get('my_email') ?? '');
  const customer = form && findCustomerByEmail(email);
  if (customer && isPasswordRight(form.get('password') ?? '', customer.password)) {
    // The signed proof takes the place of the password on the following pages; it names the
    // customer by sub.
    const proof = await sign('step', { sub: customer.sub }, PROOF_SECONDS);
    return askForPhone(visit, proof, { value: showPhone(customer.phone ?? '') });
  }
  return askForPassword(visit, email);
};

/**
 * Ten minutes, or 600 seconds, counted from the password: the same proof is passed along from page
 * to page, and a resend doesn't renew it.
 */
const PROOF_SECONDS = 10 * 60;
/**
 * Sending, finding and checking a code must use the same purpose, or the message isn't found
 * again.
 */
const PURPOSE = 'second-factor';

/** Nothing leaves this machine: the page shows the message instead. */
const sendText = (sub: string, phone: string) =>
  sendCode(sub, PURPOSE, phone, 'Your code to confirm who you are');

/**
 * Strips whatever isn't a digit before comparing, so "123 456" matches the code 123456. Any
 * outcome of checkCode other than 'right' counts as a failure.
 */
const isCodeRight = (sub: string, typed: string) =>
  checkCode(sub, PURPOSE, (code) => code === typed.replace(/\D/g, '')) === 'right';

/**
 * An empty token skips the verification. The result is also undefined when the token holds but
 * names a customer who can't be found.
 */
async function readCustomer(kind: 'hint' | 'step', token: string): Promise<Customer | undefined> {
  const claims = token ? await verify<{ sub: string }>(kind, token) : null;
  return claims ? findCustomer(claims.sub) : undefined;
}

/** The number, where none is known; then the code; then both are remembered. */
function confirmByPhone(visit: Visit, customer: Customer, proof = ''): Outcome {
  const { form, texts } = visit;
  const step = readField(form, 'step');
  const sent = findMessage(customer.sub, PURPOSE);
  // A code that went to another number proves nothing about this one.
  const message = !customer.phone || sent?.to === customer.phone ? sent : undefined;
  // A posted number counts only while the customer has none. For a customer with a known phone
  // this step falls through, and the code still goes to the known number.
  if (step === 'phone' && !customer.phone) {
    const typed = readField(form, 'phone');
    // Belgium is the default for numbers without a country code: 0470 55 66 77 becomes
    // +32470556677.
    const phone = parsePhoneNumberFromString(typed, 'BE');
    if (!phone?.isValid()) {
      return askForPhone(visit, proof, { value: typed, mistake: texts.phoneInvalid });
    }
    // Must come before askForCode, which reads the message back to show it.
    sendText(customer.sub, phone.number);
    return askForCode(visit, customer.sub, proof);
  }
  // The message is tested first, so a code that was sent to another number isn't even compared.
  // The phone that gets saved is the one the message went to, not one from the form.
  if (step === 'code' && message && isCodeRight(customer.sub, readField(form, 'code'))) {
    return {
      customer: saveCustomer({ ...customer, phone: message.to, mfaEnabled: true }),
      hasSecondFactor: true,
    };
  }
  // While a new number is being set up, customer.phone is null and the message is the only place
  // that remembers the number.
  const phone = message?.to ?? customer.phone;
  if (!phone) return askForPhone(visit, proof, { value: '' });
  // Looks for the message again, because the check above can use it up: after the fifth wrong code
  // a new one has to be sent before the page can be drawn.
  if (step === 'resend' || !message || !findMessage(customer.sub, PURPOSE)) {
    sendText(customer.sub, phone);
  }
  return askForCode(visit, customer.sub, proof, step === 'code' ? texts.codeWrong : undefined);
}

const askForPassword = ({ texts, form }: Visit, email: string): Outcome => ({
  title: texts.confirmIdentityTitle,
  page: html`
    <h1>${texts.confirmIdentityTitle}</h1>
    <p class="intro">${texts.confirmIdentityIntro}</p>
    ${form && html`<p class="alert" role="alert">${texts.wrongCredentials}</p>`}
    ${drawForm(drawCredentials(texts, email), texts.continue)}
  `,
});

const askForPhone = (
  { texts }: Visit,
  proof: string,
  phone: { value: string; mistake?: string },
): Outcome => ({
  title: texts.phoneTitle,
  page: html`
    <h1>${texts.phoneTitle}</h1>
    <p class="intro">${texts.phoneIntro}</p>
    ${drawForm(
      [
        drawStep('phone', proof),
        drawField(texts, {
          ...phone,
          name: 'phone',
          label: texts.phone,
          type: 'tel',
          hint: texts.phoneHint,
          autocomplete: 'tel',
          isFocused: true,
        }),
      ],
      texts.continue,
    )}
  `,
});

/**
 * Needs a message to exist for this customer: confirmByPhone sends one or makes sure of it before
 * each call.
 */
function askForCode({ texts }: Visit, sub: string, proof: string, mistake?: string): Outcome {
  const { code, to } = findMessage(sub, PURPOSE)!;
  // The introduction masks this number and the message's heading shows it in full: +32 470 55 66
  // 77 is masked as +32 *** ** ** 77.
  const shownPhone = showPhone(to);
  return {
    title: texts.codeTitle,
    page: html`
      <h1>${texts.codeTitle}</h1>
      <p class="intro">${fill(texts.codeIntro, { phone: maskPhone(shownPhone) })}</p>
      <section class="message">
        <h2>${fill(texts.messageTitle, { phone: shownPhone })}</h2>
        <p>${fill(texts.message, { code })}</p>
        <button type="button" data-code="${code}">${texts.useCode}</button>
      </section>
      ${drawForm(
        [
          drawStep('code', proof),
          drawField(texts, {
            name: 'code',
            label: texts.code,
            mistake,
            autocomplete: 'one-time-code',
            inputMode: 'numeric',
            isFocused: true,
          }),
        ],
        texts.confirm,
      )}
      <section class="other">
        <form method="post">
          ${drawStep('resend', proof)}
          <button class="secondary" type="submit">${texts.sendAgain}</button>
        </form>
      </section>
    `,
  };
}

/**
 * The step tells confirmByPhone which form was posted. The hinted flow has no proof to pass on,
 * since its hint is in the address that the form posts to.
 */
const drawStep = (step: string, proof: string): Html =>
  html`${drawHidden('step', step)}${proof && drawHidden('proof', proof)}`;

/**
 * A text that can't be parsed as a number comes back as it is.
 */
const showPhone = (phone: string): string =>
  parsePhoneNumberFromString(phone)?.formatInternational() ?? phone;

/** Enough to recognise one's own number by. */
const maskPhone = (phone: string): string =>
  phone.slice(0, 3) + phone.slice(3, -2).replace(/\d/g, '*') + phone.slice(-2);
