import { appLinks } from '@/navigation/links/appLinks';
import { indentLine, replacePathId } from './lines';

/** How Apple knows our builds: the developer team, then the app. */
const PRE_RELEASE_TEAM = 'Y7K2LTPRE4';
const STORE_TEAM = 'Y7K2LTSTR9';
const APP = 'be.harvel.yelto';

/** The file on our websites that lets iPhones open their links in the app. */
export function generateAppleAppSiteAssociation(): string {
  const components = appLinks.sortedUniversalLinkPaths
    .map(replacePathId('*'))
    .flatMap((path) => ['{', `  "/": "/${path}"`, '},'])
    .map((line) => indentLine(line, { indentLevel: 5 }))
    .join('\n');
  return `
{
  "applinks": {
    "details": [
      {
        "appIDs": [
          "${PRE_RELEASE_TEAM}.${APP}.development",
          "${PRE_RELEASE_TEAM}.${APP}.client",
          "${PRE_RELEASE_TEAM}.${APP}.rc",
          "${STORE_TEAM}.${APP}"
        ],
        "components": [
          {
            "#": "no_universal_links",
            "exclude": true,
            "comment": "Matches any URL whose fragment equals no_universal_links and instructs the system not to open it as a universal link"
          },
${components}
          {
            "/": "/yelto-app",
            "?": {
              "modal": "?*"
            }
          }
        ]
      }
    ]
  }
}
`;
}
