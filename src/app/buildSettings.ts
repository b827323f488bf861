import Constants from 'expo-constants';
import { BUILD_VALUES } from '@/platform/buildValues';
import {
  compareVersions,
  parseSemanticVersion,
  type SemanticVersion,
} from './helpers/semanticVersion';
import { ENVIRONMENTS, type EnvironmentHosts } from './hosts';

export type BuildType = 'debug' | 'client' | 'release' | 'production';
export type ApiEnvironment = 'Local' | 'TEST' | 'SYST' | 'PROD';

export type BuildSettings = {
  buildType: BuildType;
  isDebugBuild: boolean;
  isClientBuild: boolean;
  isReleaseBuild: boolean;
  isProductionBuild: boolean;
  /** The build offers the developer tools, flag overrides and English. */
  canDebug: boolean;
  /** The build may switch to another API environment. */
  canChangeEnv: boolean;
  versionNumber: string;
  semverVersionNumber: SemanticVersion | undefined;
  compareVersions: typeof compareVersions;
  /** The API environment of the first start. */
  API: ApiEnvironment;
  hosts: Record<ApiEnvironment, EnvironmentHosts>;
  /** Where the back end of the Local environment listens, side services included. */
  localBackend: string;
  magicToken: string | null;
  /** The browser's map then comes from this server, and no longer from the app's own file. */
  mapTiles: { url: string; credit: string } | null;
};

type Overrides = Partial<BuildSettings>;

const built: Overrides = {
  API: BUILD_VALUES.api as ApiEnvironment | undefined,
  buildType: BUILD_VALUES.buildType as BuildType | undefined,
  localBackend: BUILD_VALUES.localBackend,
  magicToken: BUILD_VALUES.magicToken ?? null,
  mapTiles: BUILD_VALUES.mapTiles
    ? { url: BUILD_VALUES.mapTiles, credit: BUILD_VALUES.mapCredit ?? '' }
    : null,
};

/** A browser test sets it before the page loads; only builds for the Local environment look at it. */
const chosenByTest: Overrides | undefined = Reflect.get(globalThis, '__YELTO_BUILD__');

/**
 * The settings of this build. Read them where they are needed, never copy one while a module loads:
 * tests exchange single values.
 */
export const env: Readonly<BuildSettings> = createBuildSettings(built, chosenByTest);

export function createBuildSettings(record: Overrides, overrides: Overrides = {}): BuildSettings {
  const isLocal = (record.API ?? 'Local') === 'Local';
  const given = { ...withoutGaps(record), ...(isLocal ? withoutGaps(overrides) : {}) };
  const {
    API = 'Local',
    buildType = 'production',
    localBackend = 'http://localhost:4000',
    versionNumber = Constants.expoConfig?.version ?? '1.0.0',
  } = given;
  return {
    API,
    buildType,
    localBackend,
    versionNumber,
    isDebugBuild: buildType === 'debug',
    isClientBuild: buildType === 'client',
    isReleaseBuild: buildType === 'release',
    isProductionBuild: buildType === 'production',
    canDebug: isLocal || buildType === 'debug',
    canChangeEnv: isLocal || buildType === 'debug',
    semverVersionNumber: parseSemanticVersion(versionNumber),
    compareVersions,
    hosts: isLocal ? localHosts(localBackend) : remoteHosts(localBackend),
    magicToken: null,
    mapTiles: null,
    ...given,
  };
}

/** A developer's machine has an API only, for builds that may switch to it. */
function remoteHosts(localBackend: string): BuildSettings['hosts'] {
  return { ...ENVIRONMENTS, Local: { ...ENVIRONMENTS.TEST, api: localBackend } };
}

/** The local back end answers for every environment, so that switching can be tried without a network. */
function localHosts(origin: string): BuildSettings['hosts'] {
  const hosts: EnvironmentHosts = {
    api: origin,
    content: origin,
    gateway: origin,
    signIn: origin,
  };
  return { Local: hosts, TEST: hosts, SYST: hosts, PROD: hosts };
}

function withoutGaps(record: Overrides): Overrides {
  return Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined));
}
