/** @jest-environment node */
import { createBuildSettings } from './buildSettings';

test.each(['Local', 'TEST', 'SYST', 'PROD'] as const)('a build for %s starts', (api) => {
  jest.isolateModules(() => {
    jest.doMock('@/platform/buildValues', () => ({ BUILD_VALUES: { api } }));
    const { env }: typeof import('./buildSettings') = require('./buildSettings');
    expect(env).toMatchObject({ API: api, canDebug: api === 'Local' });
    expect(env.hosts[api].signIn).toMatch(api === 'Local' ? /^http:/ : /^https:/);
  });
});

test('the Local environment debugs without being a debug build', () => {
  expect(createBuildSettings({})).toMatchObject({
    API: 'Local',
    canDebug: true,
    canChangeEnv: true,
    isDebugBuild: false,
    isClientBuild: false,
    isReleaseBuild: false,
  });
});

test('a browser test picks its own settings, and those that follow from them', () => {
  const settings = createBuildSettings(
    {},
    { buildType: 'client', canDebug: false, localBackend: 'http://127.0.0.1:4321' },
  );
  expect(settings).toMatchObject({
    isClientBuild: true,
    isProductionBuild: false,
    canDebug: false,
  });
  expect(settings.hosts.TEST.content).toBe('http://127.0.0.1:4321');
});

test('a debug build can switch to the back end of a developer’s machine', () => {
  const localBackend = 'http://192.168.0.7:4000';
  const { hosts } = createBuildSettings({ API: 'TEST', buildType: 'debug', localBackend });
  expect(hosts.Local).toEqual({ ...hosts.TEST, api: localBackend });
});

test('a build for customers listens to nobody', () => {
  const settings = createBuildSettings({ API: 'PROD' }, { canDebug: true, API: 'Local' });
  expect(settings).toMatchObject({ API: 'PROD', canDebug: false, canChangeEnv: false });
  expect(settings.hosts.PROD.api).toMatch(/^https:/);
});
