/*
 * Builds what the identity provider is asked with, in two forms: a configuration that openIdClient
 * works through, and finished addresses for pages that are only opened. Both draw on the same
 * tenant, language, installation id and device context, held by one shared instance. rehydrate
 * replaces the first three, so requests built before it still carry the old values.
 */
import { APP_SCHEME } from '@/app/configuration/appConstants';
import { DEFAULT_APP_LANGUAGE } from '@/app/language/supportedLanguages';
import { type ApiEnvironment, env } from '@/app/buildSettings';
import { base64 } from '@/app/text/base64';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { transaction } from '@/app/server/transaction';
import { useStore } from '@/app/store/useStore';
import { getReturnAddress } from '@/platform/signInBrowser';
import { b2cLogger, getAppInstanceID, getUnregisteredEmail } from './appInstanceId';
import { generateCodeChallenge } from './codeChallenge';
import { B2CPolicy, isUnregisteredByPolicy } from './policies';
import { AZURE_TENANTS, getIssuer, getScopes, getServiceConfiguration } from './tenants';

export type AuthorizeParameters = Record<string, string>;

/** What the OpenID Connect client needs for one flow. */
export type PolicyConfig = ReturnType<B2CServiceClass['getPolicyConfig']>;

/** Turns a policy into the requests that the identity provider expects of this app. */
class B2CServiceClass {
  /**
   * Until rehydrate is called, the environment of the build and the default language apply.
   */
  tenant = AZURE_TENANTS[env.API];
  appLanguage: string = DEFAULT_APP_LANGUAGE;
  appInstanceId = getAppInstanceID();
  /** Taken once, so its date is that of the start. */
  private readonly technicalContext = getTechnicalContext();

  /**
   * Doesn't throw: when one step fails, a warning is logged and the fields not yet reached keep
   * their former values.
   */
  rehydrate(environment: ApiEnvironment, language: string): void {
    try {
      this.appLanguage = language;
      this.appInstanceId = getAppInstanceID();
      this.tenant = AZURE_TENANTS[environment];
    } catch (error) {
      b2cLogger.warn('Failed to rehydrate B2C service. Bad things will happen. Error: ', error);
    }
  }

  /**
   * Later spreads win, so a caller can replace anything set here: passing { prompt: 'none' }
   * overrides 'login'. For a policy without an account there is no prompt; instead my_email
   * carries the made-up address, such as 'abc@device1' for installation 'abc' on 'device1'.
   */
  getPolicyConfig(policy: B2CPolicy, additionalParameters: AuthorizeParameters = {}) {
    const own: AuthorizeParameters = isUnregisteredByPolicy(policy)
      ? { my_email: getUnregisteredEmail(this.appInstanceId, this.technicalContext.deviceId) }
      : { prompt: 'login' };
    return {
      redirectUrl: getReturnAddress('yeltomxsauth://oauth/redirect', '/sign-in-return.html'),
      clientAuthMethod: 'post' as const,
      skipCodeExchange: false,
      usePKCE: true,
      scopes: getScopes(this.tenant, policy),
      issuer: getIssuer(this.tenant, policy),
      serviceConfiguration: getServiceConfiguration(this.tenant, policy),
      clientId: this.tenant.clientId,
      additionalParameters: { ...this.baseParams, ...own, ...additionalParameters },
    };
  }

  /**
   * The return path has no leading slash, because getPageURL joins it directly to APP_SCHEME and
   * adds the slash itself for the second address, '/oauth/password_edit_success'.
   */
  getEditPasswordURL(email: string, additionalParameters?: AuthorizeParameters): Promise<string> {
    return this.getPageURL(
      B2CPolicy.EditPassword,
      'oauth/password_edit_success',
      email,
      additionalParameters,
    );
  }

  getSetupMFA_URL(email: string, additionalParameters?: AuthorizeParameters): Promise<string> {
    return this.getPageURL(
      B2CPolicy.SetupMFA,
      'oauth/setup_mfa_success',
      email,
      additionalParameters,
    );
  }

  /** A page that ends at a link of the app; its code is never exchanged, so no verifier is kept. */
  private async getPageURL(
    policy: B2CPolicy,
    returnPath: string,
    email: string,
    additionalParameters: AuthorizeParameters = {},
  ): Promise<string> {
    // URLSearchParams escapes the values, which matters for the Base64 context: a bare + would be
    // read as a space. The caller's parameters come last and can replace any entry above them.
    const query = new URLSearchParams({
      client_id: this.tenant.clientId,
      response_type: 'code',
      redirect_uri: getReturnAddress(APP_SCHEME + returnPath, `/${returnPath}`),
      response_mode: 'query',
      code_challenge_method: 'S256',
      code_challenge: await generateCodeChallenge(),
      prompt: 'login',
      scope: getScopes(this.tenant, policy).join(' '),
      my_email: email,
      ...this.baseParams,
      ...additionalParameters,
    });
    // Relies on an endpoint without a query of its own, since the question mark is added here.
    return `${getServiceConfiguration(this.tenant, policy).authorizationEndpoint}?${query}`;
  }

  /**
   * A getter rather than a field, so a change of language or country counts from the next request
   * on.
   */
  private get baseParams(): AuthorizeParameters {
    // When the token is null, false is spread, which adds nothing; the key is then missing instead
    // of carrying the text 'null'.
    const { magicToken } = env;
    return transaction({
      ui_locales: this.appLanguage,
      my_deviceid: this.technicalContext.deviceId,
      context: base64.encode(JSON.stringify(this.technicalContext)),
      my_appinstanceid: this.appInstanceId,
      my_regioncode: useStore.getState().appCountry,
      ...(magicToken !== null && { recaptcha_magic_token: magicToken }),
    });
  }
}

/**
 * Created when the module loads. That already reads the installation id from EncryptedStorage, or
 * writes a new one, so the storage must be usable by then.
 */
export const B2CService = new B2CServiceClass();
