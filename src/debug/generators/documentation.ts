/*
 * Writes the Markdown for the wiki in two parts: the registered links, by kind and category, and
 * the feature types of the home screen. Both are put together from the app's own registrations, so
 * the text follows the code. The helpers return arrays of lines, where an empty array means that
 * nothing is written; the callers flatten these and join them at the end.
 */
import { getHumanReadableString, titleCase } from '@/app/text/casing';
import {
  HOME_DEPRECATED_FEATURE_TYPES,
  HOME_LIVE_FEATURE_TYPES,
} from '@/features/home/content/featureTypes';
import {
  appLinks,
  categories,
  documentOptions,
  type LinkMetadata,
} from '@/navigation/links/appLinks';

/** For the project's wiki, in Markdown. */
export const generateConfluenceDocumentation = (): string =>
  `\n${generateLinksDocumentation()}\n\n${generateFeatureTypeDocumentation()}\n`;

/**
 * Has no title for internal links, so those have to be skipped before a title is looked up.
 */
const TITLES = { universalLink: 'Universal Links', deeplink: 'Deeplinks' };

/** Between two lines it leaves two empty ones. */
const GAP = '\n';

/**
 * Wraps the text in backticks, so that Markdown shows paths and versions literally.
 */
const code = (text: string) => `\`${text}\``;

/** Every link that others may use. */
export function generateLinksDocumentation(): string {
  const { structuredInfo } = appLinks;
  return documentOptions
    .flatMap((kind) => {
      // A kind without registered links is left out together with its heading.
      const sections = structuredInfo[kind];
      if (!sections || kind === 'internal') return [];
      return [
        `# ${TITLES[kind]}`,
        '---',
        ...(kind === 'universalLink' ? describeOrigins() : []),
        ...categories.flatMap((category) => {
          // A category without links gets no heading either, so no empty sections appear.
          const links = sections[category];
          if (!links) return [];
          const lines = links.flatMap(({ path, metadata }) => describeLink(path, metadata));
          return [`## ${titleCase(category)}`, ...lines, GAP];
        }),
      ];
    })
    .join('\n');
}

/**
 * With fewer than two origins there is nothing to interchange, and the paragraph is left out.
 * Otherwise the first is named in the sentence and the rest are listed below it.
 */
function describeOrigins(): string[] {
  const [first, ...others] = appLinks.schemes.universalLink;
  if (!first || others.length === 0) return [];
  return [
    `The following urls can be used interchangably for ${code(first)} in the below documented ${TITLES.universalLink}`,
    ...others.map((origin) => `- ${code(origin)}`),
    GAP,
  ];
}

type DocumentedLink = LinkMetadata & { deprecations?: Record<string, LinkMetadata> };

/**
 * Gives a line for the link itself and below it, indented as a sublist, one for each old path that
 * names its successor. An old path without deprecatedBy adds no line. Each old path is written out
 * with its own kind, so a deeplink can stand under the universal link that replaced it.
 */
const describeLink = (
  path: string,
  { documentAs, description, supportedVersionSince, deprecations = {} }: DocumentedLink,
): string[] => [
  `- ${code(appLinks.getFullLink(documentAs, path))} - ${description} (Since ${code(`v${supportedVersionSince}`)})`,
  ...Object.entries(deprecations).flatMap(([oldPath, { documentAs: oldKind, deprecatedBy }]) =>
    deprecatedBy
      ? `  - ${code(appLinks.getFullLink(oldKind, oldPath))} has been deprecated since ${code(`v${deprecatedBy.since}`)}. Once this version reaches enough customers please use ${code(deprecatedBy.path)} instead`
      : [],
  ),
];

const name = (type: string) => `- ${code(type)} (${getHumanReadableString(type)})`;

/** What editors can put on the home screen. */
export function generateFeatureTypeDocumentation(): string {
  // Ordered by the version since which each is deprecated, compared as text.
  const deprecated = Object.entries(HOME_DEPRECATED_FEATURE_TYPES)
    .toSorted(([, a], [, b]) => a.since.localeCompare(b.since))
    .map(
      ([type, { deprecatedBy, since }]) =>
        `${name(type)} has been deprecated since v${since}. Once this version reaches enough customers please use ${code(deprecatedBy)} instead`,
    );
  return `
# Homescreen feature types
---
Below you can find the supported feature types for the homescreen.

Deprecated feature types:
${deprecated.join('\n')}

Supported feature types:
${Object.keys(HOME_LIVE_FEATURE_TYPES).map(name).join('\n')}
`;
}
