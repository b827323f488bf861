/*
 * Shows the blocks of the home screen with the source of each, and copies a block's data to the
 * clipboard as indented JSON when its button is pressed. The blocks come from `useHomeContent`;
 * the last two buttons copy the whole results of `useMboxes` and `useHomeCmsContent`, so a block
 * can be held against them. The hooks run on each render, so a press copies what the latest render
 * saw.
 */
import { useCopyToClipboard } from '@/app/links/useCopyToClipboard';
import { useHomeCmsContent } from '@/features/home/content/useHomeCmsContent';
import { useHomeContent } from '@/features/home/content/useHomeContent';
import { useMboxes } from '@/identity/analytics/useMboxes';
import { MenuPage } from '@/ui/lists/MenuPage';
import { ToolButton } from '../parts/ToolButton';
import { DynamicItem } from './DynamicItem';

/** Where each block of the home screen comes from, and what is in it. */
export function DynamicContent() {
  const content = useHomeContent();
  const mboxes = useMboxes();
  const cmsContent = useHomeCmsContent();
  // The helper below takes a value and returns the press handler: `copy(cards.data)` only holds on
  // to the data during rendering, and the JSON is made at the press. Without the fallback to null,
  // `JSON.stringify(undefined)` would give undefined and not a string to copy.
  const { copyToClipboard } = useCopyToClipboard();
  // What isn't there is copied as "null".
  const copy = (value: unknown) => () =>
    void copyToClipboard(JSON.stringify(value ?? null, null, 2));

  // These four carry their own `source` beside their `data`. The notification and the banner are
  // bare values, so their source is written out in the rows below.
  const { highlightedFeature1, cards, highlightedFeature2, mostUsedTools } = content;
  return (
    <MenuPage>
      <DynamicItem
        title="Notification"
        source="cms"
        buttonTitle="📋 Generate Notification Data"
        testID="generateNotificationDataButton"
        onPress={copy(content.notification)}
      />
      <DynamicItem
        title="Highlighted Feature 1"
        source={highlightedFeature1.source}
        buttonTitle="📋 Generate Highlighted Feature 1 Data"
        testID="generateHighlightedFeature1DataButton"
        onPress={copy(highlightedFeature1.data)}
      />
      <DynamicItem
        title="Carousel Cards"
        source={cards.source}
        buttonTitle="📋 Generate Carousel Cards Data"
        testID="generateCarouselCardsDataButton"
        onPress={copy(cards.data)}
      />
      <DynamicItem
        title="Media selling Banner"
        source="target"
        buttonTitle="📋 Generate Media Selling Banner Data"
        testID="generateMediaSellingBannerDataButton"
        onPress={copy(content.mediaSellingBanner)}
      />
      <DynamicItem
        title="Highlighted Feature 2"
        source={highlightedFeature2.source}
        buttonTitle="📋 Generate Highlighted Feature 2 Data"
        testID="generateHighlightedFeature2DataButton"
        onPress={copy(highlightedFeature2.data)}
      />
      <DynamicItem
        title="Most Used Tools"
        source={mostUsedTools.source}
        buttonTitle="📋 Generate Most Used Tools Data"
        testID="generateMostUsedToolsDataButton"
        onPress={copy(mostUsedTools.data)}
      />
      <ToolButton
        title="📋 Generate Target Content"
        testID="generateTargetDataButton"
        onPress={copy(mboxes)}
      />
      <ToolButton
        title="📋 Generate CMS Content"
        testID="generateTealiumDataButton"
        onPress={copy(cmsContent)}
      />
    </MenuPage>
  );
}
