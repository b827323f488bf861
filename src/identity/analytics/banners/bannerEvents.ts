/*
 * Turns banner impressions and clicks into analytics events. Both kinds carry a `banners` list,
 * with one entry per visible banner for an impression and a single entry for a click.
 */
import { URL } from '@/app/links/URL';
import { Analytics } from '../analytics';

/** A banner, and the box of targeted content that it came from. */
export type Banner = { id: string; mbox: string };

export function trackBannerAnalytics(banners: readonly Banner[]): void {
  // The clock also reports when the last banner has left the sight. That sends no event, but the
  // clock remembers the empty list, so the same banners count anew when they return.
  if (banners.length === 0) return;
  Analytics.trackEvent({
    event_name: 'banner impression',
    banners: banners.map(({ id, mbox }) => ({ name: id, id, mbox })),
  });
}

export type BannerClick = {
  name?: string | null;
  id?: string | null;
  link: string;
  position?: number;
  MboxName?: string;
};

export function trackBannerClickEvent({ name, id, link, position, MboxName }: BannerClick): void {
  // A link without a web scheme, such as one with the app's own, stays inside the app.
  const href_type = URL.hasWebScheme(link) ? 'external' : 'internal';
  Analytics.trackEvent({
    event_name: 'banner click',
    banners: [{ name, id, href: link, href_type, position, mbox: MboxName }],
  });
}
