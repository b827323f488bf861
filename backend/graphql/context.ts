import type { Customer } from '../world/customers.ts';
import type { Language, Text } from '../world/language.ts';
import { forbidden, refuse } from './refusal.ts';

/** Who asks, from where and in which language: the third thing that every resolver is given. */
export type Context = {
  operationName: string;
  language: Language;
  /** Such as "BE". */
  country: string;
  /** Origin under which the app reached this back end, for the addresses of pictures and files. */
  origin: string;
  /** Where the app itself runs in a browser. Null: on a phone. */
  appOrigin: string | null;
  /** Null: signed out. */
  customer: Customer | null;
  /** The phone on which the customer has signed in. */
  deviceId: string | null;
  /** Which of the made-up answers a developer wants instead of a real one. */
  prefer: string | null;
};

type Resolver = (args: never, context: Context) => unknown;
export type Resolvers = Record<string, Resolver>;

export const say = (text: Text, { language }: Pick<Context, 'language'>) => text[language];

/** Image views on phones can't draw SVG, and a browser takes longer over a dozen of them than a frame may. */
export const picture = (path: string, { origin }: Context) => `${origin}/pictures/${path}.png`;

/** Anybody who has a token, with an account or without. */
export function signedIn({ customer }: Context): Customer {
  return (
    customer ??
    refuse({
      status: 401,
      type: '/problem/unauthorized',
      title: 'Unauthorized',
      detail: 'Sign in first.',
    })
  );
}

/** Customers with an account. */
export function registered(context: Context): Customer {
  const customer = signedIn(context);
  if (customer.registered) return customer;
  return forbidden('unregistered', 'This needs an account.');
}
