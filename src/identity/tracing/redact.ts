import { hidePersonalWords } from './personalWords';

const HIDDEN = '[hidden]';

const SECRETS = new Set([
  'authorization',
  'cookie',
  'email',
  'encrypted',
  'fa',
  'iban',
  'mail',
  'otp',
  'password',
  'phone',
  'pin',
  'pincode',
  'secret',
  'security',
  'sign',
  'signature',
  'signed',
  'token',
]);

// Every pattern begins where a word does: tried at each letter of a long one, it would take minutes.
const EMAIL = /(?<![\w.+-])[\w.+-]+(?:@|%40)[\w-]+(?:\.[\w-]+)+/g;
const IBAN = /\b[A-Z]{2}\d{2}(?: ?[A-Z\d]{4}){2,7} ?[A-Z\d]{1,4}\b/g;
/** Of loyalty and bank cards, also as printed in groups. */
const CARD = /(?<![\w-])(?:\d{12,20}|\d{4}(?:[ -]\d{4}){2,4})(?![\w-])/g;
const PHONE = /(?<![\w.+-])(?:\+|0)(?:[ ./()-]{0,2}\d){8,14}(?![\w-])/g;
const SIGNED_TOKEN = /\beyJ[\w-]+(?:\.[\w-]+)+/g;
const BEARER = /\bBearer\s+\S+/gi;
const ADDRESS_PARAMETER = /([?&#])([^=&?#\s]+)=([^&#\s"]+)/g;
const JSON_FIELD = /"([^"]+)"\s*:\s*("(?:[^"\\]|\\.)*(?:"|$)|\d+)/g;

/** In letters. Reports hold no longer texts that would help anybody. */
const LONGEST_TEXT = 8_000;

/** Knows "pinCode", "twoFACode", "X-D-Token" and "user_email", but leaves "shopping" alone. */
const isSecret = (name: string) =>
  name
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1 $2')
    .toLowerCase()
    .split(/[^a-z]+/)
    .some((word) => SECRETS.has(word));

export const redactText = (text: string): string =>
  // Names last: an e-mail address without the name in it would no longer be taken for one.
  hidePersonalWords(hidePatterns(shorten(text)), HIDDEN);

const hidePatterns = (text: string): string =>
  text
    .replace(JSON_FIELD, (field, name) => (isSecret(name) ? `"${name}":"${HIDDEN}"` : field))
    // A ticket that signs the customer on elsewhere can have any name.
    .replace(ADDRESS_PARAMETER, `$1$2=${HIDDEN}`)
    .replace(BEARER, HIDDEN)
    .replace(SIGNED_TOKEN, HIDDEN)
    .replace(EMAIL, HIDDEN)
    .replace(IBAN, HIDDEN)
    .replace(CARD, HIDDEN)
    .replace(PHONE, HIDDEN);

/** Without the word that the cut goes through: nobody could tell any more what it was. */
const shorten = (text: string) =>
  text.length > LONGEST_TEXT
    ? `${text.slice(0, LONGEST_TEXT).replace(/[\w.+%@-]{1,100}$/, '')}…`
    : text;

/**
 * A copy that can leave the device: without what would let somebody act as the customer, or find out who it
 * is. Names decide first, then what a text looks like. What lies too deep is left out, and so are circles.
 */
export function redact(value: unknown, levels = 12): unknown {
  if (typeof value === 'string') return redactText(value);
  if (typeof value === 'bigint') return String(value);
  if (typeof value !== 'object' || value === null) return value;
  if (levels === 0) return '…';
  if (value instanceof Date) return value;
  if (value instanceof Error) return { name: value.name, message: redactText(value.message) };
  if (Array.isArray(value)) return value.map((item) => redact(item, levels - 1));
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [
      name,
      isSecret(name) && isRevealing(field) ? HIDDEN : redact(field, levels - 1),
    ]),
  );
}

/** Whether there is a PIN may be told, but not which. */
const isRevealing = (value: unknown) =>
  value !== null && value !== undefined && typeof value !== 'boolean' && value !== '';
