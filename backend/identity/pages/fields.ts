/*
 * Builds the form parts that the identity pages share: labelled fields, hidden fields and the form
 * around them. The flows describe a field as data, and drawField turns that into markup with its
 * mistake or hint. The names given here are the keys under which the flows read the posted form.
 */
import { html, type Html } from '../../pages/html.ts';
import type { Texts } from './texts.ts';

/**
 * The name serves as the input's id, as the key in the posted form and as the start of the ids of
 * the mistake and the hint, so it must be unique on a page.
 */
type Field = {
  name: string;
  label: string;
  type?: 'text' | 'email' | 'password' | 'tel';
  value?: string;
  mistake?: string;
  hint?: string;
  autocomplete: string;
  inputMode?: 'numeric';
  isFocused?: boolean;
};

/**
 * A mistake takes the place of the hint; the two are never shown together.
 */
export function drawField(texts: Texts, field: Field): Html {
  const { name, label, type = 'text', value = '', mistake, hint } = field;
  // A password is never written back into the page, even if the caller passes a value, so it has
  // to be typed again after a mistake.
  const isPassword = type === 'password';
  // Names only the paragraph that is drawn below: for email with a mistake the input refers to
  // email-mistake.
  const descriptions = [mistake && `${name}-mistake`, hint && !mistake && `${name}-hint`].filter(
    Boolean,
  );
  return html`<div class="field ${mistake && 'field-mistaken'}">
    <label for="${name}">${label}</label>
    <div class="field-box">
      <input
        id="${name}"
        name="${name}"
        type="${type}"
        value="${isPassword ? '' : value}"
        autocomplete="${field.autocomplete}"
        autocapitalize="${name.endsWith('Name') ? 'words' : 'none'}"
        spellcheck="false"
        aria-required="true"
        ${field.inputMode && html`inputmode="${field.inputMode}"`}
        ${mistake && html`aria-invalid="true"`}
        ${descriptions.length > 0 && html`aria-describedby="${descriptions.join(' ')}"`}
        ${field.isFocused && html`autofocus`}
      />
      ${
        isPassword &&
        html`<button
          type="button"
          class="reveal"
          data-reveals="${name}"
          data-shown="${texts.hidePassword}"
          aria-label="${texts.showPassword}: ${label}"
          hidden
        >
          ${texts.showPassword}
        </button>`
      }
    </div>
    ${mistake && html`<p class="mistake" id="${name}-mistake">${mistake}</p>`}
    ${hint && !mistake && html`<p class="hint" id="${name}-hint">${hint}</p>`}
  </div>`;
}

/** Who is there, with the cursor in the first of the two that is still empty. */
export const drawCredentials = (texts: Texts, email: string): Html[] => [
  drawField(texts, {
    name: 'email',
    label: texts.email,
    type: 'email',
    value: email,
    autocomplete: 'username',
    isFocused: !email,
  }),
  drawField(texts, {
    name: 'password',
    label: texts.password,
    type: 'password',
    autocomplete: 'current-password',
    isFocused: Boolean(email),
  }),
];

/** The form posts to the address of the page itself, which holds the app's whole request. */
export const drawForm = (fields: (Html | false | undefined)[], button: string): Html =>
  html`<form method="post" novalidate>
    ${fields}
    <button class="primary" type="submit">${button}</button>
  </form>`;

/**
 * Used for what one step must hand to the next, such as the proof in the second-factor flow.
 */
export const drawHidden = (name: string, value: string): Html =>
  html`<input type="hidden" name="${name}" value="${value}" />`;
