/*
 * Brings the targeted, editorial and built-in content together and fills each place of the home
 * screen from the first source that has something for it. The choice and the filtering are done by
 * `processDynamicData`; this hook settles which sources a place may draw on. The filled places
 * then pass through `useSameWhileEqual`, which keeps their references steady between renders.
 */
import { replaceEqualDeep } from '@tanstack/react-query';
import { useState } from 'react';
import {
  commonDataTransformer,
  type ContentItem,
  type HomeContentItem,
  type HomeSlot,
  processDynamicData,
} from './dynamicContent';
import { useHomeCmsContent } from './useHomeCmsContent';
import { useHomeCmsNotificationContent } from './useHomeCmsNotificationContent';
import { useHomeStaticContent } from './useHomeStaticContent';
import { useHomeTargetedContent } from './useHomeTargetedContent';
import { useValidatorContext } from './useValidatorContext';

/** What stands in the home screen's places for this customer, and where it comes from. */
export function useHomeContent() {
  const context = useValidatorContext();
  const targeted = useHomeTargetedContent();
  const cms = useHomeCmsContent();
  const own = useHomeStaticContent();
  const notification = useHomeCmsNotificationContent();

  type Sources = Pick<Parameters<typeof processDynamicData>[0], 'targetData' | 'cmsData'>;
  // A source that a place doesn't name stays null and is passed over, so `cards` goes from the
  // targeted list straight to the built-in one.
  const fill = (sources: Partial<Sources>, staticData: readonly ContentItem[]) =>
    processDynamicData({
      targetData: null,
      cmsData: null,
      ...sources,
      staticData,
      context,
      dataTransform: commonDataTransformer,
    });
  const slots = {
    highlightedFeature1: firstOf(
      fill(
        {
          targetData: listOf(targeted.highlightedFeature1),
          cmsData: listOf(cms?.highlightedFeature1),
        },
        listOf(own.highlightedFeature1),
      ),
    ),
    highlightedFeature2: firstOf(
      fill({ cmsData: listOf(cms?.highlightedFeature2) }, listOf(own.highlightedFeature2)),
    ),
    cards: fill({ targetData: targeted.cards }, own.cards),
    mostUsedTools: fill({ cmsData: cms?.mostUsedTools }, own.mostUsedTools),
  };
  return {
    ...useSameWhileEqual(slots),
    notification,
    mediaSellingBanner: targeted.mediaSellingBanner,
  };
}

/** A place that its source leaves empty is no list with nothing in it. */
const listOf = <Item>(item: Item | null | undefined): Item[] => (item ? [item] : []);

/**
 * The item is undefined when the filters have left nothing, but the source still tells whose place
 * it was.
 */
const firstOf = ({
  data: [data],
  source,
}: HomeSlot<HomeContentItem[]>): HomeSlot<HomeContentItem | undefined> => ({ data, source });

/** Every section is drawn again only when something in it has changed. */
function useSameWhileEqual<Value>(value: Value): Value {
  // `replaceEqualDeep` keeps the old reference of each part that is equal: if only the cards
  // differ, `mostUsedTools` remains the same object. Setting state while drawing makes React draw
  // again at once, and it ends there, because equal content then gives back `shown` itself. The
  // condition is needed: without it the drawing would never settle.
  const [shown, setShown] = useState(value);
  const next = replaceEqualDeep(shown, value) as Value;
  if (next !== shown) setShown(next);
  return next;
}
