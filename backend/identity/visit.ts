import type { Html } from '../pages/html.ts';
import type { Customer } from '../world/customers.ts';
import type { Language } from '../world/language.ts';
import type { AuthorizeRequest } from './authorizeRequest.ts';
import type { Texts } from './pages/texts.ts';

/** One request for a page of the provider: the same address serves every step of a flow. */
export type Visit = {
  request: AuthorizeRequest;
  language: Language;
  texts: Texts;
  /** What was filled in; null when the page is only opened. */
  form: URLSearchParams | null;
};

export type Outcome =
  | { page: Html; title: string }
  /** The customer is known: back to the app with a code. */
  | { customer: Customer; hasSecondFactor?: boolean }
  /** Back to the app with a refusal. */
  | { refusal: string };

export type Flow = (visit: Visit) => Outcome | Promise<Outcome>;

/** The messages of a form by field. */
export type Mistakes<Field extends string> = Partial<Record<Field, string>>;

export const readField = (form: URLSearchParams | null, name: string): string =>
  (form?.get(name) ?? '').trim();

export const isEmail = (text: string): boolean => /^[^\s@]+@[^\s@]+\.[^\s@]{2,}$/.test(text);
