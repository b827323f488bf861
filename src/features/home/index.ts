export { HighlightedFeatures } from './components/HighlightedFeatures';
export { MediaSellingBanner } from './components/MediaSellingBanner';
export { PublicServiceAnnouncement } from './components/PublicServiceAnnouncement';
export { useHomeCmsNotificationContent } from './data/useHomeCmsNotificationContent';
export { isContentValidForUser, type LiveFeatureType } from './domain/featureTypes';
export { useValidatorContext } from './useValidatorContext';
