/** Where list changes come from that begin on the page of a product. */
export const DETAIL_TRACKING = { list: 'detail screen' };
