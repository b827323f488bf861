/*
 * Shows the advertisement found under a given box name and reacts to a press on it. A press is
 * tracked first, then the links are resolved to one address; links that name products go to the
 * shop choice, others are opened directly. Without a usable media value nothing is drawn.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { openUrl } from '@/app/links/openUrl';
import { getAemResourceUrl } from '@/app/server/contentResources';
import { isValidString } from '@/app/text/isString';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { TrackedBanner } from '@/identity/analytics/banners/TrackedBanner';
import { useMboxes } from '@/identity/analytics/useMboxes';
import { linkTo } from '@/navigation/links/linkTo';
import { COLUMN } from '@/theme/column';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { leadsToProducts } from './advertisedProducts';
import { getLinkForScreen } from './mediaBannerLink';
import { PlayerComponent } from './PlayerComponent';
import { useTransversalLink } from './useTransversalLink';

/** What the targeting service puts into a box for an advertisement. */
type Advertisement = {
  id: string;
  text: string;
  media: string;
  appPageLink?: string;
  webPageLink?: string;
  width?: number;
  height?: number;
};

type Props = { mboxName: string; containerStyle?: StyleProp<ViewStyle> };

/** A paid picture or film across the whole column, when there is one for this place and customer. */
export function MediaSellingBanner({ mboxName, containerStyle }: Props) {
  const { t } = useTranslation();
  const openProducts = useTransversalLink();
  // The cast is a claim about the contents, not a check, and the box may be missing altogether.
  const advertisement = useMboxes()?.[mboxName] as Advertisement | undefined;
  // Nobody checks what is in a box.
  if (!isValidString(advertisement?.media)) return null;
  // The test above covers a missing advertisement too, since its media is then undefined; that is
  // what permits the exclamation mark.
  const { id, text, media, appPageLink, webPageLink, width, height } = advertisement!;

  const open = () => {
    // Tracking keeps the raw value: "Warranties-functionality" without a web page is reported as
    // such, with type internal, while the customer goes to the deep link for it.
    const href = webPageLink || appPageLink || '';
    const href_type = webPageLink ? 'external' : 'internal';
    Analytics.trackEvent({
      event_name: 'banner click',
      banners: [{ id, name: id, href, href_type, mbox: mboxName }],
    });
    const link = getLinkForScreen({ appPageLink, webPageLink });
    // An app page that the table of names doesn't know gives null, so the click is counted but
    // opens nothing.
    if (!link) return;
    if (leadsToProducts(link)) openProducts(link);
    else void openUrl(link, { linkTo });
  };
  return (
    <View style={[COLUMN, containerStyle]}>
      <TrackedBanner id={id} mbox={mboxName}>
        <PressableArea
          accessibilityRole="link"
          accessibilityLabel={text}
          accessibilityHint={t(
            'accessibility:GlobalComponents.MediaSellingBanner.AccessibilityHint',
            { adText: text },
          )}
          onPress={open}
        >
          <PlayerComponent
            sourceUrl={getAemResourceUrl(media)}
            originalAssetSize={{ width, height }}
          />
        </PressableArea>
      </TrackedBanner>
    </View>
  );
}
