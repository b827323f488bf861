import { getNetworkStateAsync } from 'expo-network';
import { getFeatureFlag } from '@/app/configuration/featureFlags';
import { openUrl } from '@/app/links/openUrl';
import { createLogger } from '@/app/logging/logger';
import { isValidString } from '@/app/text/isString';
import { getShownLanguage, translate, untilTextsShow } from '@/i18n/engine';
import { showToast } from '@/ui/toasts/useToast';
import { type AuthorizeParameters, B2CService, type PolicyConfig } from '../provider/B2CService';
import { authorize, OpenIdError, refresh, revoke, type Tokens } from '../provider/openIdClient';
import { B2CPolicy, isUnregisteredByPolicy } from '../provider/policies';
import { AuthError } from './AuthError';

export type SignInResult = Tokens & { policy: B2CPolicy };
export type RefreshResult = Tokens & { unregistered: boolean };

type Flow = { name: string; policy: B2CPolicy; failure: string; isSilent?: boolean };

const logger = createLogger('🔑 Authentication');

/** The only one who talks to the identity provider. Keeps nothing: the results go to the session store. */
export const AuthService = {
  login: (parameters?: AuthorizeParameters) =>
    run({ name: 'login', policy: B2CPolicy.SignIn, failure: 'Failed to login:' }, parameters),

  register: (parameters?: AuthorizeParameters) =>
    run(
      { name: 'register', policy: B2CPolicy.SignIn, failure: 'Failed to register:' },
      { ...parameters, userFlow: 'signup' },
    ),

  tryTheApp: (platformID: string | null, parameters?: AuthorizeParameters) =>
    run(
      {
        name: 'tryTheApp',
        policy: B2CPolicy.SignUpUnregistered,
        failure: 'Failed to try the app:',
        isSilent: true,
      },
      { ...(platformID && { my_platformid: platformID }), ...parameters },
    ),

  stepUpAuth(parameters?: AuthorizeParameters) {
    if (!getFeatureFlag('stepUpAuthentication')) {
      logger.warn('stepUpAuthentication FF false, stepUp should not be used');
    }
    return run(
      {
        name: 'stepUpAuth',
        policy: B2CPolicy.StepUpAuthentication,
        failure: 'Failed to execute step up authentication:',
      },
      parameters,
    );
  },

  async refresh(policy: B2CPolicy, refreshToken: string): Promise<RefreshResult> {
    const network = await getNetworkStateAsync().catch(() => null);
    if (network?.isInternetReachable === false) {
      throw new Error(AuthError.REFRESH_ERROR_NO_INTERNET);
    }
    logger.log('Refreshing token...');
    const config = getConfigForRefresh(policy);
    try {
      const tokens = await refresh(config, refreshToken);
      return { ...tokens, unregistered: isUnregisteredByPolicy(policy) };
    } catch (error) {
      throw translateRefreshFailure(error);
    }
  },

  /** A session may have lost one of its tokens. */
  async revoke(
    policy: B2CPolicy,
    accessToken: string | null,
    refreshToken: string | null,
  ): Promise<void> {
    try {
      const config = B2CService.getPolicyConfig(policy);
      logger.log(`Revoking session for stored policy '${policy}':`, config);
      const tokens = [accessToken, refreshToken].filter(isValidString);
      await Promise.all(tokens.map((token) => revoke(config, token)));
    } catch (error) {
      logger.error('Failed to revoke session:', error);
      throw error;
    }
  },

  async editPassword(email: string, parameters?: AuthorizeParameters): Promise<void> {
    await openPage(await B2CService.getEditPasswordURL(email, parameters));
  },

  async openSetupMFA(email: string, parameters?: AuthorizeParameters): Promise<void> {
    await openPage(await B2CService.getSetupMFA_URL(email, parameters));
  },
};

/** Null when the customer has closed the page, and for every failure. */
async function run(
  { name, policy, failure, isSilent }: Flow,
  parameters?: AuthorizeParameters,
): Promise<SignInResult | null> {
  try {
    const config = B2CService.getPolicyConfig(policy, parameters);
    return { ...(await authorize(config, { name, isSilent })), policy };
  } catch (error) {
    if (!/user cancelled flow|error -3/i.test(String(error))) {
      logger.error(failure, error);
      void tellFailure(error);
    }
    return null;
  }
}

/** The provider's page has closed: without a word the customer would believe that nothing was pressed. */
async function tellFailure(error: unknown) {
  // A page that took the place of the app comes back before there are texts.
  if (!getShownLanguage()) await untilTextsShow();
  showToast({
    variant: 'error',
    text: /pop-up blocked/i.test(String(error))
      ? translate('Onboarding.Authentication.PopUpBlocked')
      : translate('errors:GlobalErrorToast.GenericError.ToastErrorMessage'),
    tracking: { topic: 'sign-in failed' },
  });
}

/** The address names the customer, which is nothing for analytics. */
const openPage = (address: string) =>
  openUrl(address, { encodeURI: false, trackedLink: address.split('?')[0] });

function getConfigForRefresh(policy: B2CPolicy): PolicyConfig {
  try {
    return B2CService.getPolicyConfig(policy);
  } catch {
    throw new Error(AuthError.REFRESH_ERROR_UNABLE_TO_GET_POLICY);
  }
}

function translateRefreshFailure(error: unknown): unknown {
  if (!(error instanceof Error)) return error;
  const code = error instanceof OpenIdError ? error.code : '';
  if (error.message.includes('AADB2C90080') || code === 'invalid_grant') {
    return new Error(AuthError.REFRESH_ERROR_INVALID_GRANT);
  }
  return ['token_refresh_failed', 'browser_not_found'].includes(code)
    ? new Error(AuthError.REFRESH_ERROR_UNABLE_TO_REFRESH)
    : error;
}
