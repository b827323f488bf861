/** The sign-in flows of the identity provider, by the names that stand in its addresses. */
export const B2CPolicy = {
  EditPassword: 'B2C_1A_password_change',
  SetupMFA: 'B2C_1A_profileEdit_phoneNumber',
  SignIn: 'B2C_1A_signin',
  SignUpUnregistered: 'B2C_1A_signup_unregistered',
  StepUpAuthentication: 'B2C_1A_stepup_hinted',
} as const;

export type B2CPolicy = (typeof B2CPolicy)[keyof typeof B2CPolicy];

/** Who the back end's access tokens are for: customers with an account, or those who try the app. */
type AudienceKind = 'registered' | 'unregistered';

type PolicyScopes = { scopes: readonly string[]; audienceKind: AudienceKind };

const SESSION_ONLY = ['openid', 'offline_access'];

export const SCOPES: Readonly<Record<B2CPolicy, PolicyScopes>> = {
  [B2CPolicy.SignIn]: {
    scopes: ['openid', 'profile', 'offline_access', 'email', 'phone', 'address'],
    audienceKind: 'registered',
  },
  [B2CPolicy.SignUpUnregistered]: { scopes: SESSION_ONLY, audienceKind: 'unregistered' },
  [B2CPolicy.EditPassword]: { scopes: SESSION_ONLY, audienceKind: 'registered' },
  [B2CPolicy.SetupMFA]: { scopes: SESSION_ONLY, audienceKind: 'registered' },
  [B2CPolicy.StepUpAuthentication]: { scopes: SESSION_ONLY, audienceKind: 'registered' },
};

export const isUnregisteredByPolicy = (policy: B2CPolicy): boolean =>
  policy === B2CPolicy.SignUpUnregistered;
