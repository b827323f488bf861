/** The pair with which the customer signs payments on this device. */
export const SIGNING_KEY = 'seamless-pay';
