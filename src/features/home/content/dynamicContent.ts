import { isNotNullish } from '@/app/helpers/values';
import { URL } from '@/app/links/URL';
import { getAemResourceUrl } from '@/app/server/contentResources';
import { isString } from '@/app/text/isString';
import type { ImageAsset } from '@/theme/illustrations/pictures';
import {
  type FeatureType,
  getLiveFeatureType,
  isContentValidForUser,
  isFeatureType,
  type LiveFeatureType,
  type ValidatorContext,
} from './featureTypes';

/** A card, tool or feature as editors, the targeting service or the app itself describe it. */
export type ContentItem = {
  id?: string | null;
  title?: string | null;
  subtitle?: string | null;
  featureType?: string | null;
  link?: string | null;
  external?: boolean | null;
  /** A path of the content service, or a picture of the app. */
  imageUrl?: string | ImageAsset | null;
  buttonTitle?: string | null;
};

/** The same once it is known that this customer can use it. */
export type HomeContentItem = ContentItem & {
  title: string;
  subtitle: string | null;
  featureType: LiveFeatureType;
  link: string;
};

type Items = readonly (ContentItem | null | undefined)[] | null | undefined;

type DynamicData = {
  targetData: Items;
  cmsData: Items;
  staticData: Items;
  context: ValidatorContext;
  dataTransform: (item: ContentItem) => ContentItem;
};

export type HomeSlot<Data> = { data: Data; source: 'target' | 'cms' | 'static' };

/** The first source that has anything decides: editors may leave a place empty for those whom its content isn't for. */
export function processDynamicData({
  targetData,
  cmsData,
  staticData,
  context,
  dataTransform,
}: DynamicData): HomeSlot<HomeContentItem[]> {
  const [source, items] = targetData?.length
    ? (['target', targetData] as const)
    : cmsData?.length
      ? (['cms', cmsData] as const)
      : (['static', staticData ?? []] as const);
  const data = items
    .filter(isValidDynamicContent)
    .map((item) => ({ ...item, featureType: getLiveFeatureType(item.featureType) }))
    .filter(({ featureType }) => isContentValidForUser(featureType, context))
    .map((item) => dataTransform(item) as HomeContentItem);
  return { data, source };
}

export const isValidLink = (link: unknown): link is string => isString(link) && URL.hasScheme(link);

type UsableItem = ContentItem & { featureType: FeatureType };

const isValidDynamicContent = (item: ContentItem | null | undefined): item is UsableItem =>
  isNotNullish(item) && isValidLink(item.link) && isFeatureType(item.featureType);

export function commonDataTransformer(item: ContentItem): ContentItem {
  const { subtitle = null, imageUrl } = item;
  return {
    ...item,
    subtitle,
    ...(isString(imageUrl) && { imageUrl: getAemResourceUrl(imageUrl) }),
  };
}
