export { HighlightedFeatures } from './cards/HighlightedFeatures';
export { MediaSellingBanner } from './ads/MediaSellingBanner';
export { PublicServiceAnnouncement } from './sections/PublicServiceAnnouncement';
export { useHomeCmsNotificationContent } from './content/useHomeCmsNotificationContent';
export { isContentValidForUser, type LiveFeatureType } from './content/featureTypes';
export { useValidatorContext } from './content/useValidatorContext';
export { CircleButton } from './shopParts/CircleButton';
export { ContactShopListItem } from './shopParts/ContactShopListItem';
export { ShopShortcuts, type ShopShortcut } from './shopParts/ShopShortcuts';
export {
  isConsentGivenToPartnerCheck,
  type Partner,
  type PartnerConsent,
} from './partners/partner';
export { PartnerIcon } from './partners/PartnerIcon';
export { getPartnerConsentsDocument } from './operations';
export { ID_MANAGEMENT_PARTNER_CONSENTS_KEYS } from './partners/queryKeys';
export { useGetPartnerConsents } from './partners/useGetPartnerConsents';
export { usePartnerNavigation } from './partners/usePartnerNavigation';
export { usePartners } from './partners/usePartners';
export {
  miniShopButtonStyles,
  MINI_SHOP_BUTTON_FULL_LOGO_SIZE,
} from './miniShops/miniShopButtonStyles';
export { HomeScreenMealPlanner } from './recipes/HomeScreenMealPlanner';
export { useNavigateToRecipesWithOnboarding } from './recipes/useNavigateToRecipesWithOnboarding';
export { FeatureCard } from './cards/FeatureCard';
export { FeatureCardGroup } from './cards/FeatureCardGroup';
export { isNewPartner } from './partners/partner';
