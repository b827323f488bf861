import { appLinks } from '../appLinks';

/** No screen answers to it: the banners that carry it turn it into the link of a brand. They load this file. */
export const TRANSVERSAL_PRODUCTS_BY_AD_PATH = appLinks.register('transversal-ads', {
  documentAs: 'deeplink',
  description: 'Specific products for advertisements, used in media selling banners only',
  supportedVersionSince: '2.37.0',
});
