/** The boxes that targeted content can fill, by where they are shown. */
export const MBOX_CONTENT_NAMES = [
  'feature_splash',
  'home_carousel_cards_list',
  'home_mediasellingbanner_belowfold',
  'homepage_dkm_mediabanner',
  'home_highlighted_feature_1',
  'qrcode_featurebanner',
  'qrcode_mediasellingbanner',
  'recipe_detail_mediasellingbanner',
  'recipe_landing_mediasellingbanner',
];
