/*
 * Shows a developer page with two uses. Its buttons generate the link documentation, the Apple
 * file and the Android manifest part, and copy the text to the clipboard; this happens on the
 * press, so a render costs nothing extra. Below them are sample links that open through openUrl,
 * with linkTo passed along. One switch decides whether the samples carry query parameters.
 */
import { useState } from 'react';
import { APP_SCHEME, APP_UNIVERSAL_URLS_NL } from '@/app/configuration/appConstants';
import { openUrl } from '@/app/links/openUrl';
import { useCopyToClipboard } from '@/app/links/useCopyToClipboard';
import { linkTo } from '@/navigation/links/linkTo';
import { ChoiceListItem } from '@/ui/lists/ChoiceListItem';
import { ListItem } from '@/ui/lists/ListItem';
import { MenuPage } from '@/ui/lists/MenuPage';
import { generateAndroidManifestInfo } from '../generators/androidManifest';
import { generateAppleAppSiteAssociation } from '../generators/appleAppSiteAssociation';
import { generateConfluenceDocumentation } from '../generators/documentation';
import { ToolButton } from '../parts/ToolButton';

/**
 * The first Dutch address is used for the samples. The list must not be empty and the address must
 * be absolute, as the next line parses it while the module loads and would throw otherwise.
 */
const WEBSITE = APP_UNIVERSAL_URLS_NL[0]!;
/**
 * Just the host name, without scheme, port or path, so that a subdomain can be put before it.
 */
const DOMAIN = new URL(WEBSITE).hostname;

/** What others have to know about the app's links, and a link of each kind to try. */
export function Linking() {
  const { copyToClipboard } = useCopyToClipboard();
  // Not stored anywhere: the samples start without parameters each time the page is mounted.
  const [hasQuery, setHasQuery] = useState(false);
  return (
    <MenuPage>
      <ToolButton
        title="📋 Generate deeplinks documentation"
        testID="generateDeeplinkDocButton"
        onPress={() => void copyToClipboard(generateConfluenceDocumentation())}
      />
      <ToolButton
        title="📋 Generate AASA contents"
        testID="generateAppleAppSiteAssociationButton"
        onPress={() => void copyToClipboard(generateAppleAppSiteAssociation())}
      />
      <ToolButton
        title="📋 Generate AndroidManifest paths"
        testID="generateAndroidManifestButton"
        onPress={() => void copyToClipboard(generateAndroidManifestInfo())}
      />
      <ChoiceListItem
        bottomDivider
        title="Links with query params"
        isOn={hasQuery}
        onToggle={() => setHasQuery(!hasQuery)}
      />
      {getSampleLinks(hasQuery).map(([title, link]) => (
        <ListItem
          key={title}
          bottomDivider
          accessibilityRole="link"
          accessibilityLabel={`${title}: ${link}`}
          onPress={() => void openUrl(link, { linkTo })}
        >
          <ListItem.Content>
            <ListItem.Title>{title}</ListItem.Title>
            <ListItem.Subtitle>{link}</ListItem.Subtitle>
          </ListItem.Content>
        </ListItem>
      ))}
    </MenuPage>
  );
}

/**
 * Called on each render, so the links follow the switch at once. The titles serve as keys in the
 * list and must differ from each other, which they do in both positions of the switch.
 */
function getSampleLinks(hasQuery: boolean): [title: string, link: string][] {
  // The switch changes the path as well as the query: off gives home/mobility, on gives dkm/ads
  // with a title and three product ids. The first three samples share this path.
  const path = hasQuery ? 'dkm/ads?title=Testdata&productIds=29522,29688,29916' : 'home/mobility';
  // The app scheme is put directly before the path, while the web addresses add a slash between.
  // The fourth sample adds its own path to the www host, and the last leads to a site outside the
  // app.
  return [
    ['Deeplink', APP_SCHEME + path],
    ['Universal link', `${WEBSITE}/${path}`],
    ['Universal link (syst)', `https://syst.${DOMAIN}/${path}`],
    [`Unsupported ${DOMAIN} link`, `https://www.${DOMAIN}/vragen${hasQuery ? '?params1=1' : ''}`],
    ['Regular web link', `https://www.w3.org/${hasQuery ? '?search=domparser' : ''}`],
  ];
}
