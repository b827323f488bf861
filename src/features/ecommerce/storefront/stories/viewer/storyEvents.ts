/*
 * Reports that a story item was shown or that its button was pressed. Both events have the same
 * build: the brand is taken out and goes into the content, and what remains of the item becomes
 * the only banner.
 */
import { URL } from '@/app/links/URL';
import { Analytics } from '@/identity/analytics/analytics';

type TrackedItem = {
  id?: string;
  name?: string | null;
  /** Whose story it is in. */
  brand?: string | null;
  /** In its story, counted from 1. */
  position: string;
};

const contentOf = (brand: TrackedItem['brand']) => [{ type: 'NPR story', brand }];

export const trackStoryImpression = ({ brand, ...banner }: TrackedItem) =>
  Analytics.trackEvent({
    event_name: 'banner impression',
    banners: [banner],
    content: contentOf(brand),
  });

/**
 * The link is taken out as well and comes back as `href`.
 */
export const trackStoryClick = ({ brand, link, ...banner }: TrackedItem & { link: string }) =>
  Analytics.trackEvent({
    event_name: 'banner click',
    banners: [
      {
        ...banner,
        href: link,
        href_type: URL.hasWebScheme(link) ? 'external' : 'internal',
        mbox: banner.name,
      },
    ],
    content: contentOf(brand),
  });
