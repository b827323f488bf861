/** @jest-environment node */
import { createBuildSettings } from './buildSettings';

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

test('a build for customers listens to nobody', () => {
  const settings = createBuildSettings({ API: 'PROD' }, { canDebug: true, API: 'Local' });
  expect(settings).toMatchObject({ API: 'PROD', canDebug: false, canChangeEnv: false });
  expect(settings.hosts.PROD.api).toMatch(/^https:/);
});
