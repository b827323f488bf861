import { PEKTO_SEARCH_PATH } from '@/navigation/links/paths/ecommerceLinks';

/** A search that a story opens isn't one that the customer has made, so it isn't reported. */
export function getStoryTarget(link: string): string {
  if (!link.includes(PEKTO_SEARCH_PATH)) return link;
  return `${link}${link.includes('?') ? '&' : '?'}shouldDisableTrackEvent=true`;
}
