/** The tenants whose apps may sign in here, with the one client of each. */
export const CLIENTS: Readonly<Record<string, string>> = {
  'b7d4a1e9-2c6f-4d8b-a3e0-7f1c9b5d2e46': 'e1a7c5b3-9d2f-4e6a-8b4c-0d3f7a9e1c52',
  'a3c8e6f2-1b7d-4a9c-8e5b-2d4f6a0c9e71': 'd6b2f9a4-8e1c-4b7d-9a3f-5c0e8b2d6f19',
  'c2f7a5d9-3e8b-4c1f-a6d4-8b9e1c0f5a27': 'a8d3f1c6-7b2e-4f9a-9c5d-1e6b4a8f2d30',
};

const POLICY_NAMES = [
  'B2C_1A_signin',
  'B2C_1A_signup_unregistered',
  'B2C_1A_stepup_hinted',
  'B2C_1A_password_change',
  'B2C_1A_profileEdit_phoneNumber',
] as const;

export type PolicyName = (typeof POLICY_NAMES)[number];

export const isPolicyName = (name: string): name is PolicyName =>
  (POLICY_NAMES as readonly string[]).includes(name);

type Return = { phone: string; browserPath: string };

const SIGN_IN_RETURN: Return = {
  phone: 'yeltomxsauth://oauth/redirect',
  browserPath: '/sign-in-return.html',
};

const RETURNS: Readonly<Record<PolicyName, Return>> = {
  B2C_1A_signin: SIGN_IN_RETURN,
  B2C_1A_signup_unregistered: SIGN_IN_RETURN,
  B2C_1A_stepup_hinted: SIGN_IN_RETURN,
  B2C_1A_password_change: {
    phone: 'yeltomxs://oauth/password_edit_success',
    browserPath: '/oauth/password_edit_success',
  },
  B2C_1A_profileEdit_phoneNumber: {
    phone: 'yeltomxs://oauth/setup_mfa_success',
    browserPath: '/oauth/setup_mfa_success',
  },
};

/** The two browser pages end at their return address: their codes are never exchanged. */
export const givesTokens = (policy: PolicyName): boolean => RETURNS[policy] === SIGN_IN_RETURN;

const LOOPBACK_HOSTS = ['localhost', '127.0.0.1', '[::1]'];

/**
 * A code may only go to the app: its own scheme on phones, and the app's own page on this machine in the
 * browser, whose port is free because the app is served from several.
 */
export function isReturnAllowed(policy: PolicyName, address: string): boolean {
  const { phone, browserPath } = RETURNS[policy];
  if (address === phone) return true;
  if (!URL.canParse(address)) return false;
  const url = new URL(address);
  return (
    url.protocol === 'http:' &&
    LOOPBACK_HOSTS.includes(url.hostname) &&
    address === `${url.origin}${browserPath}`
  );
}
