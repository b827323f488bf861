/*
 * Maps each product search to the translation keys of its texts, so that the views can pick them
 * by type and need no cases for the brands. Two types use the main brand's set as it is, one
 * replaces part of it and one brings its own. The type of a product search is then read back from
 * the table itself.
 */
import type { TextKey } from '@/i18n/textKey';
import { SearchTypes } from '../state/productSearchSlice';

/**
 * As a full record it makes the compiler refuse a set that lacks a text or misspells its name.
 */
type SearchTexts = Record<
  | 'recent'
  | 'clear'
  | 'noRecentTitle'
  | 'noRecentBody'
  | 'noMatchesTitle'
  | 'noMatchesBody'
  | 'offlineTitle'
  | 'offlineBody'
  | 'scan'
  | 'scanHint',
  TextKey
>;

/**
 * Also the base of the Rilo set, which keeps only scan and scanHint from here. A text added here
 * therefore reaches Rilo without a word, while the Pekto set no longer compiles until it has its
 * own.
 */
const MAIN_BRAND: SearchTexts = {
  recent: 'dkm:Stores.Assortment.Search.SectionBreak.RecentlySearched',
  clear: 'dkm:Stores.Assortment.Search.TextlinkButton.ClearSearchHistory',
  noRecentTitle: 'dkm:Stores.Assortment.Search.SectionBreak.EmptyState.Title',
  noRecentBody: 'dkm:Stores.Assortment.Search.SectionBreak.EmptyState.Body',
  noMatchesTitle: 'dkm:Stores.Assortment.Search.EmptyState.HeroMessage',
  noMatchesBody: 'dkm:Stores.Assortment.Search.EmptyState.BodyCopy',
  offlineTitle: 'dkm:Stores.Assortment.Search.Offline.HeroMessage',
  offlineBody: 'dkm:Stores.Assortment.Search.Offline.BodyCopy',
  scan: 'accessibility:Shops.DKM.Assortment.BarcodeScan.AccessibilityLabel',
  scanHint: 'accessibility:Shops.DKM.Assortment.BarcodeScan.AccessibilityHint',
};

/** What each search says. */
export const SEARCH_TEXTS = {
  [SearchTypes.TransversalProductSearch]: MAIN_BRAND,
  [SearchTypes.DkmProductSearch]: MAIN_BRAND,
  [SearchTypes.RiloProductSearch]: {
    ...MAIN_BRAND,
    recent: 'rilo:ProductSearch.SearchHistory.RecentlySearched.Title',
    clear: 'rilo:Stores.Assortment.Search.TextlinkButton.ClearSearchHistory',
    noRecentTitle: 'rilo:Stores.Assortment.Search.SectionBreak.EmptyState.Title',
    noRecentBody: 'rilo:ProductSearch.SearchHistory.EmptyState.Body',
    noMatchesTitle: 'rilo:Stores.Assortment.Search.EmptyState.HeroMessage',
    noMatchesBody: 'rilo:Stores.Assortment.Search.EmptyState.BodyCopy',
    offlineTitle: 'rilo:Stores.Assortment.Search.Offline.HeroMessage',
    offlineBody: 'rilo:Stores.Assortment.Search.Offline.BodyCopy',
  } satisfies SearchTexts,
  [SearchTypes.PektoProductSearch]: {
    recent: 'pekto:ProductSearch.SearchHistory.RecentlySearched.Title',
    clear: 'pekto:ProductSearch.Input.ClearSearchHistory',
    noRecentTitle: 'pekto:ProductSearch.SearchHistory.EmptyState.Title',
    noRecentBody: 'pekto:ProductSearch.SearchHistory.EmptyState.Body',
    noMatchesTitle: 'pekto:ProductSearch.SearchSuggestions.EmptyState.Title',
    noMatchesBody: 'pekto:ProductSearch.SearchSuggestions.EmptyState.Body',
    offlineTitle: 'errors:GlobalErrorScreen.NoInternet.HeroMessage',
    offlineBody: 'errors:GlobalErrorScreen.NoInternet.BodyCopy',
    scan: 'accessibility:Shops.Pekto.ProductSearch.BarcodeScan.AccessibilityLabel',
    scanHint: 'accessibility:Shops.Pekto.ProductSearch.BarcodeScan.AccessibilityHint',
  } satisfies SearchTexts,
};

/**
 * Covers just the search types with an entry above, so a lookup by this type finds its texts.
 */
export type ProductSearchType = keyof typeof SEARCH_TEXTS;
