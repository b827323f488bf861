/*
 * Checks that the GraphQL, partner token, content and anti-bot addresses follow `apiEnv`. The
 * store starts in SYST and is then switched to Local, so the order of the steps matters.
 */
import { Tracing } from '@/identity/tracing/tracing';
import { useStore } from '../store/useStore';
import { getAemResourceUrl } from './contentResources';
import { getImpervaUrl } from './impervaUrl';

// Jest lifts this call above the imports, so the store already takes its first environment from
// these settings.
jest.mock('../buildSettings', () => {
  const actual = jest.requireActual('../buildSettings');
  return { ...actual, env: actual.createBuildSettings({ API: 'SYST' }) };
});

const addresses = () => {
  const { apiEndpoint, apiEndpointToGenerateTokenForPartner } = useStore.getState();
  return [apiEndpoint, apiEndpointToGenerateTokenForPartner, getAemResourceUrl('/a.png')];
};

test('every address follows a change of environment, and a developer’s machine borrows the rest', () => {
  expect(addresses()).toEqual([
    'https://api.syst.yelto.example/yelto/graphql',
    'https://api.syst.yelto.example/id-management/v1/generateTokenForPartner',
    'https://content.syst.yelto.example/a.png',
  ]);

  useStore.getState().setApiEnv('Local');
  // Local leaves `/yelto` out of its own GraphQL address. The partner address is built from TEST,
  // with `/yelto` cut out.
  expect(addresses()).toEqual([
    'http://localhost:4000/graphql',
    'https://api.test.yelto.example/id-management/v1/generateTokenForPartner',
    'https://content.test.yelto.example/a.png',
  ]);
  // Not everything is borrowed from TEST: the gateway of Local is the one of SYST.
  expect(getImpervaUrl()).toBe(
    'https://gateway.syst.yelto-gateway.example/Wq4Tn8Lp2Hx6Dz3K/v1/challenge',
  );
  expect(Tracing.context).toMatchObject({
    apiEnv: 'Local',
    apiEndpoint: 'http://localhost:4000/graphql',
  });
});
