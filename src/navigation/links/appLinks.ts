import type { LanguageType } from '@/api/schema/enums';
import {
  APP_SCHEME,
  APP_UNIVERSAL_URLS_FR,
  APP_UNIVERSAL_URLS_NL,
} from '@/app/configuration/appConstants';
import type { FeatureFlagName } from '@/app/configuration/defaultFeatureFlags';
import { getFeatureFlag } from '@/app/configuration/featureFlags';
import { DEFAULT_APP_LANGUAGE } from '@/app/language/supportedLanguages';
import { URL } from '@/app/links/URL';
import { getShownLanguage } from '@/i18n/engine';
import { covers, findParameters, fillIn, hasParameters, matchesSomewhere } from './pathPattern';

/** In the order of the documentation's sections. */
export const documentOptions = ['universalLink', 'deeplink', 'internal'] as const;
export const categories = ['yelto', 'dkm', 'pekto', 'partners'] as const;

type LinkKind = (typeof documentOptions)[number];
type Category = (typeof categories)[number];
type Version = `${number}.${number}.${number}`;

export type LinkMetadata = {
  /** A web link, a link with the app's own scheme, or the way back from an outside provider. */
  documentAs: LinkKind;
  category?: Category;
  description: string;
  supportedVersionSince: Version;
  /** The link is followed while all of them are on. */
  featureFlags?: readonly FeatureFlagName[];
  deprecatedBy?: { path: string; since: Version };
};

type DocumentedLink = LinkMetadata & { deprecations?: Record<string, LinkMetadata> };
type LinkSection = { path: string; metadata: DocumentedLink }[];
type Values = Readonly<Record<string, string | number>>;

const removeQuery = (path: string) => path.replace(/\?.*$/s, '');

/** Every path that the app answers to. The files in `paths/` fill it. */
class AppLinks {
  readonly supportedPaths = new Map<string, LinkMetadata>();
  readonly deprecatedToSupportedPaths = new Map<string, string>();
  readonly deeplinkScheme = APP_SCHEME;
  readonly universalLinkSchemes: ReadonlyMap<LanguageType, readonly string[]> = new Map([
    ['nl', APP_UNIVERSAL_URLS_NL],
    ['fr', APP_UNIVERSAL_URLS_FR],
    ['en', APP_UNIVERSAL_URLS_NL],
  ]);

  register = <const Path extends string>(path: Path, metadata: LinkMetadata): Path => {
    this.supportedPaths.set(path, metadata);
    const { deprecatedBy } = metadata;
    if (deprecatedBy) this.deprecatedToSupportedPaths.set(path, deprecatedBy.path);
    return path;
  };

  /** "yeltomxs://home/recipe/42" */
  deep = (path: string, values?: Values): string => this.getFullLink('deeplink', path, values);

  /** "https://…/home/recipe/42", on the website in the language of the app. */
  universal = (path: string, values?: Values): string =>
    this.getFullLink('universalLink', path, values);

  getFullLink(kind: LinkKind, path: string, values: Values = {}): string {
    const language = getShownLanguage() ?? DEFAULT_APP_LANGUAGE;
    const [website = ''] = this.universalLinkSchemes.get(language) ?? [];
    return URL.join(kind === 'deeplink' ? this.deeplinkScheme : website, fillIn(path, values));
  }

  /** Whether a text holds any path of the app. Says nothing about whose site a web link leads to. */
  isLinkSupported = (candidate: string): boolean =>
    [...this.supportedPaths.keys()].some((path) => matchesSomewhere(path, candidate));

  /** Of the path that a screen is registered with. How a link spells it says nothing about the screen. */
  pathHasValidFeatureFlags = (screenPath: string): boolean =>
    [...this.supportedPaths]
      .filter(([path]) => covers(screenPath, path))
      .every(([, { featureFlags = [] }]) => featureFlags.every((flag) => getFeatureFlag(flag)));

  /** What stands in a link where it was replaced long ago. */
  transformToActivePath = (path: string): string => {
    const deprecated = this.findLongest(
      [...this.deprecatedToSupportedPaths.keys()].filter((each) => matchesSomewhere(each, path)),
    );
    if (!deprecated) return path;
    const active = this.deprecatedToSupportedPaths.get(deprecated)!;
    if (!hasParameters(deprecated)) return path.replace(deprecated, () => active);
    const values = findParameters(deprecated, removeQuery(path));
    return path.replace(fillIn(deprecated, values), () => fillIn(active, values));
  };

  /** What each kind of link begins with. */
  get schemes() {
    const { universalLinkSchemes: websites } = this;
    return {
      deeplink: this.deeplinkScheme,
      universalLink: [...new Set([...websites.get('nl')!, ...websites.get('fr')!])],
      internal: this.deeplinkScheme,
    };
  }

  /** For the documentation: by kind, then by category, with the paths that each one replaced. */
  get structuredInfo() {
    const info: Partial<Record<LinkKind, Partial<Record<Category, LinkSection>>>> = {};
    for (const [path, metadata] of this.sortedPaths) {
      if (metadata.documentAs === 'internal' || metadata.deprecatedBy) continue;
      const replaced = [...this.supportedPaths].filter(
        ([, { deprecatedBy }]) => deprecatedBy?.path === path,
      );
      const deprecations = replaced.length > 0 && { deprecations: Object.fromEntries(replaced) };
      const sections = (info[metadata.documentAs] ??= {});
      const section = (sections[metadata.category ?? 'yelto'] ??= []);
      section.push({ path, metadata: { ...metadata, ...deprecations } });
    }
    return info;
  }

  get sortedUniversalLinkPaths(): string[] {
    return this.sortedPaths
      .filter(([, { documentAs }]) => documentAs === 'universalLink')
      .map(([path]) => path);
  }

  private get sortedPaths() {
    return [...this.supportedPaths].toSorted(([a], [b]) => {
      if (a.startsWith(b)) return 1;
      return b.startsWith(a) ? -1 : a.localeCompare(b);
    });
  }

  /** Of two that are equally long, the later one. */
  private findLongest = (paths: readonly string[]): string | undefined =>
    paths.reduce<string | undefined>(
      (longest, path) => (longest && longest.length > path.length ? longest : path),
      undefined,
    );
}

export const appLinks = new AppLinks();
