import { addCustomer, findCustomer } from '../../world/customers.ts';
import type { Flow } from '../visit.ts';

const UUID = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i;

/** Asks nothing: the app is let in at once, as the same person as before when it names one. */
export const tryTheApp: Flow = ({ request, language }) => {
  const sub = request.parameters.get('my_platformid') ?? '';
  const known = findCustomer(sub);
  if (known && !known.registered) return { customer: known };
  return {
    customer: addCustomer({
      registered: false,
      language: language === 'fr' ? 'fr' : 'nl',
      // A registered customer's identity can't be had without a password.
      ...(!known && UUID.test(sub) && { sub }),
    }),
  };
};
