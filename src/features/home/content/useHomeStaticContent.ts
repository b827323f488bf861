/*
 * Builds the home screen's own content from fixed lists in the code, the texts of the current
 * language and the flags. The lists hold text keys and paths; the hook turns them into texts and
 * links each time it runs. What comes out has the shape of the other sources, so
 * `processDynamicData` can treat them alike.
 */
import { isMobilityEnabled } from '@/app/configuration/combinedFlags';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { getLanguageInfo } from '@/app/language/languageInfo';
import type { TextKey } from '@/i18n/textKey';
import { useTranslation } from '@/i18n/useTranslation';
import { appLinks } from '@/navigation/links/appLinks';
import { PURCHASE_STATISTICS_PATH } from '@/navigation/links/paths/documentLinks';
import { RECIPES_PATH, STORE_FINDER_PATH } from '@/navigation/links/paths/homeLinks';
import { SHOPPING_LISTS_PATH } from '@/navigation/links/paths/listLinks';
import {
  BARCODE_SCANNER_PATH,
  MOBILITY_MAP_PATH,
  NEWS_PATH,
} from '@/navigation/links/paths/overlayLinks';
import { PASS_ALONG_PATH } from '@/navigation/links/paths/partnerLinks';
import { MOBILE_PAYMENT_PATH } from '@/navigation/links/paths/paymentLinks';
import {
  type ImageAsset,
  imageHomeCarouselDkmList,
  imageHomeCarouselFueling,
  imageHomeCarouselSeamlessPay,
  imageHomePassAlongFeatureCardMedium,
  imageHomePetrava24FeatureCardMedium,
} from '@/theme/illustrations/pictures';
import type { ContentItem } from './dynamicContent';
import type { LiveFeatureType } from './featureTypes';

/** What the home screen shows by itself, before anybody has answered and without a connection. */
export function useHomeStaticContent() {
  const { t } = useTranslation();
  // The language goes into the ids, so the same item has a different id in each language.
  const { language } = getLanguageInfo();
  // The flag alone doesn't show the feature: the validator of `pass_along` later asks for a
  // registered customer as well.
  const hasPassAlong = useFeatureFlag('passAlong');
  const mobility = useFeatureFlaggedMobilityContent();

  // Null means that this place has nothing of its own, and `useHomeContent` makes an empty list of
  // it.
  const highlightedFeature1: ContentItem | null = hasPassAlong
    ? {
        id: `highlightedFeatures-digitalSavings-${language}`,
        featureType: 'pass_along',
        imageUrl: imageHomePassAlongFeatureCardMedium,
        title: t('Home.FeatureCard.PassAlong.Title'),
        subtitle: t('Home.FeatureCard.PassAlong.Description'),
        link: appLinks.deep(PASS_ALONG_PATH),
        external: false,
      }
    : null;
  // `&&` hands on the null when no kind of mobility is offered. Otherwise only the texts differ
  // between fuelling, charging and both; the feature type, picture and link are the same.
  const highlightedFeature2: ContentItem | null = mobility && {
    id: `seamlessPay-${language}`,
    featureType: 'fuelling_and_charging',
    imageUrl: imageHomePetrava24FeatureCardMedium,
    title: t(mobility.title),
    subtitle: t(mobility.subtitle),
    link: appLinks.deep(MOBILITY_MAP_PATH),
    external: false,
  };
  // The path is taken out and comes back as a full link, since `isValidLink` accepts only links
  // with a scheme. The feature type and picture pass through in `card`.
  const cards = CARDS.map(({ title, subtitle, buttonTitle, path, ...card }): ContentItem => ({
    ...card,
    title: t(title),
    subtitle: t(subtitle),
    buttonTitle: t(buttonTitle),
    link: appLinks.deep(path),
  }));
  // The id is completed here: `mostUsedTools-recipes-` and a language `nl` make
  // `mostUsedTools-recipes-nl`. `external` passes through in `tool`, and of these entries only the
  // news sets it to true.
  const mostUsedTools = TOOLS.map(({ id, title, subtitle, path, ...tool }): ContentItem => ({
    ...tool,
    id: id + language,
    title: t(title),
    subtitle: t(subtitle),
    link: appLinks.deep(path),
  }));
  // Cards and tools are still complete at this point, including those whose feature is switched
  // off. They are sorted out later by the validators, so this result shouldn't be shown directly.
  return { highlightedFeature1, highlightedFeature2, cards, mostUsedTools };
}

/**
 * Has an entry for each answer of `getOfferedMobility`, with null for `none`, so a lookup gives
 * either both texts or nothing. `as const` keeps the keys exact enough for `t`, and `satisfies`
 * checks that they exist.
 */
const MOBILITY_TEXTS = {
  all: {
    title: 'Home.NavButton.EnergyStationLocator.ChargingAndFuelling.Title',
    subtitle: 'Home.NavButton.EnergyStationLocator.ChargingAndFuelling.Description',
  },
  fuelling: {
    title: 'Home.NavButton.EnergyStationLocator.Fuelling.Title',
    subtitle: 'Home.NavButton.EnergyStationLocator.Fuelling.Description',
  },
  charging: {
    title: 'Home.NavButton.EnergyStationLocator.Charging.Title',
    subtitle: 'Home.NavButton.EnergyStationLocator.Charging.Description',
  },
  none: null,
} as const satisfies Record<string, { title: TextKey; subtitle: TextKey } | null>;

/**
 * The order decides: `all` has to be asked first, or a customer who is offered both could be told
 * of fuelling only. Charging is named when neither of the others applies.
 */
function getOfferedMobility(): keyof typeof MOBILITY_TEXTS {
  const { hasAllMobilityEnabled, hasFuellingEnabled, hasChargingStationsEnabled } =
    isMobilityEnabled();
  if (hasAllMobilityEnabled) return 'all';
  if (hasFuellingEnabled) return 'fuelling';
  return hasChargingStationsEnabled ? 'charging' : 'none';
}

/**
 * The function is passed and not called, which leaves it to `useRemoteConfig` to run it. Its
 * answer is the key into the table.
 */
const useFeatureFlaggedMobilityContent = () => MOBILITY_TEXTS[useRemoteConfig(getOfferedMobility)];

/**
 * Keys and paths instead of finished texts and links, because the lists below are built once, when
 * the module loads, while the language is read in the hook.
 */
type Described = { featureType: LiveFeatureType; title: TextKey; subtitle: TextKey; path: string };

/**
 * The carousel keeps this order, as neither the mapping nor the filtering moves anything. A card
 * whose feature isn't for the customer drops out and the next moves up: without lists, fuelling
 * comes first. These entries have no ids.
 */
const CARDS: readonly (Described & { buttonTitle: TextKey; imageUrl: ImageAsset })[] = [
  {
    featureType: 'lists',
    imageUrl: imageHomeCarouselDkmList,
    title: 'Home.Carousel.StaticContent.DkmList.Title',
    subtitle: 'Home.Carousel.StaticContent.DkmList.Subtitle',
    buttonTitle: 'Home.Carousel.StaticContent.DkmList.SecondaryButton',
    path: SHOPPING_LISTS_PATH,
  },
  {
    featureType: 'fuelling_and_charging',
    imageUrl: imageHomeCarouselFueling,
    title: 'Home.Carousel.StaticContent.Fuelling.Title',
    subtitle: 'Home.Carousel.StaticContent.Fuelling.Subtitle',
    buttonTitle: 'Home.Carousel.StaticContent.Fuelling.SecondaryButton',
    path: MOBILITY_MAP_PATH,
  },
  {
    featureType: 'mobile_pay',
    imageUrl: imageHomeCarouselSeamlessPay,
    title: 'Home.Carousel.StaticContent.SeamlessPay.Title',
    subtitle: 'Home.Carousel.StaticContent.SeamlessPay.Subtitle',
    buttonTitle: 'Home.Carousel.StaticContent.SeamlessPay.SecondaryButton',
    path: MOBILE_PAYMENT_PATH,
  },
];

/** Their ids end in the language. */
const TOOLS: readonly (Described & { id: string; external: boolean })[] = [
  {
    id: 'mostUsedTools-barcodeScanner-',
    featureType: 'home_barcode_scanner',
    title: 'Home.NavButton.Barcodescanner.Title',
    subtitle: 'Home.NavButton.Barcodescanner.Description',
    path: BARCODE_SCANNER_PATH,
    external: false,
  },
  {
    id: 'mostUsedTools-recipes-',
    featureType: 'recipes',
    title: 'Home.NavButton.Recipes.Title',
    subtitle: 'Home.NavButton.Recipes.Description',
    path: RECIPES_PATH,
    external: false,
  },
  {
    id: 'mostUsedTools-storeFinder-',
    featureType: 'store_finder',
    title: 'Home.NavButton.Storelocator.Title',
    subtitle: 'Home.NavButton.Storelocator.Description',
    path: STORE_FINDER_PATH,
    external: false,
  },
  {
    id: 'purchase_stats_',
    featureType: 'purchase_statistics',
    title: 'Home.NavButton.PurchaseStatistics.Title',
    subtitle: 'Home.NavButton.PurchaseStatistics.Description',
    path: PURCHASE_STATISTICS_PATH,
    external: false,
  },
  {
    id: 'mostUsedTools-newsBlog-',
    featureType: 'news_blog',
    title: 'Home.NavButton.News.Title',
    subtitle: 'Home.NavButton.News.Description',
    path: NEWS_PATH,
    external: true,
  },
];
