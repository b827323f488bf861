import { type ApiEnvironment, env } from '@/app/buildSettings';
import { DIRECTORY_DOMAIN } from '@/app/hosts';
import { type B2CPolicy, SCOPES } from './policies';

/** One environment's part of the identity provider, and the app's registration there. */
export type Tenant = {
  environment: ApiEnvironment;
  tenantId: string;
  clientId: string;
  audience: string;
  audienceId: string;
};

const TEST: Tenant = {
  environment: 'TEST',
  tenantId: 'b7d4a1e9-2c6f-4d8b-a3e0-7f1c9b5d2e46',
  clientId: 'e1a7c5b3-9d2f-4e6a-8b4c-0d3f7a9e1c52',
  audience: 'redirezedira',
  audienceId: 'c9e2b7d1-4a5f-4c3e-9d8a-6b0f2e7c4a13',
};

export const AZURE_TENANTS: Readonly<Record<ApiEnvironment, Tenant>> = {
  Local: TEST,
  TEST,
  SYST: {
    environment: 'SYST',
    tenantId: 'a3c8e6f2-1b7d-4a9c-8e5b-2d4f6a0c9e71',
    clientId: 'd6b2f9a4-8e1c-4b7d-9a3f-5c0e8b2d6f19',
    audience: 'zedevodazavu',
    audienceId: 'f4a9c2e7-6d3b-4e1a-b8c5-9f2d0a7e3b64',
  },
  PROD: {
    environment: 'PROD',
    tenantId: 'c2f7a5d9-3e8b-4c1f-a6d4-8b9e1c0f5a27',
    clientId: 'a8d3f1c6-7b2e-4f9a-9c5d-1e6b4a8f2d30',
    audience: 'vezuzozudaro',
    audienceId: 'e5c1a9f7-2d4b-4a6e-8f3c-7b9d2e5a1c84',
  },
};

const getPolicyUrl = ({ environment, tenantId }: Tenant, policy: B2CPolicy) =>
  `${env.hosts[environment].signIn}/${tenantId}/${policy}`;

export const getIssuer = (tenant: Tenant, policy: B2CPolicy) =>
  `${getPolicyUrl(tenant, policy)}/v2.0`;

export function getServiceConfiguration(tenant: Tenant, policy: B2CPolicy) {
  const base = `${getPolicyUrl(tenant, policy)}/oauth2/v2.0`;
  return {
    authorizationEndpoint: `${base}/authorize`,
    tokenEndpoint: `${base}/token`,
    revocationEndpoint: `${base}/logout`,
  };
}

/** The policy's own scopes, and the back end as the one that the access token is for. */
export function getScopes({ audience, audienceId }: Tenant, policy: B2CPolicy): string[] {
  const { scopes, audienceKind } = SCOPES[policy];
  return [...scopes, `https://${audience}.${DIRECTORY_DOMAIN}/${audienceId}/${audienceKind}`];
}
