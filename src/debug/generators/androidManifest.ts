/*
 * Builds an intent filter as text: a host for each pair of language and environment, then a path
 * pattern for each universal link the app has registered.
 */
import { appLinks } from '@/navigation/links/appLinks';
import { indentLine, replacePathId } from './lines';

const LANGUAGES = ['nl', 'fr'];
const ENVIRONMENTS = ['prod', 'test', 'syst', 'dev'];

/** The part of Android's manifest by which the app asks for the links of our websites. */
export function generateAndroidManifestInfo(): string {
  // The first host is applinks_prod_nl; the four of one language stay together, with an empty line
  // before the next.
  const hosts = LANGUAGES.map((language) =>
    ENVIRONMENTS.map((environment) =>
      indent(`<data android:host="@string/applinks_${environment}_${language}"/>`),
    ).join('\n'),
  ).join('\n\n');
  // Parameters become patterns: "shop/ads/:adId" gives "/shop/ads/.*".
  const paths = appLinks.sortedUniversalLinkPaths
    .map(replacePathId('.*'))
    .map((path) => indent(`<data android:pathPattern="/${path}" />`))
    .join('\n');
  return `
      <intent-filter android:autoVerify="true">
        <action android:name="android.intent.action.VIEW" />

        <category android:name="android.intent.category.DEFAULT" />
        <category android:name="android.intent.category.BROWSABLE" />

        <data android:scheme="https" />

${hosts}

${paths}
        <data android:pathPattern="/yelto-app.*" />
      </intent-filter>
`;
}

/**
 * Four levels make eight spaces, the depth of the data elements in the template.
 */
const indent = (line: string) => indentLine(line, { indentLevel: 4 });
