import { useNavigation } from '@react-navigation/native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useTranslation } from '@/i18n/useTranslation';
import { MenuPage } from '@/ui/lists/MenuPage';
import { MenuItem } from '@/ui/lists/MenuItem';

/** Everything that the customer may allow, or no longer. */
export function ConsentsOverviewScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const hasFoodPreferences = useFeatureFlag('foodPreferences');
  const hasPartnerConsents = useFeatureFlag('partnerConsentManagement');
  return (
    <MenuPage>
      {hasFoodPreferences && (
        <MenuItem
          title={t('Profile.Privacy.Consents.MenuCardTitle.FoodPreferences')}
          subtitle={t('Profile.Privacy.Consents.MenuCardSubtitle.FoodPreferences')}
          onPress={() => navigation.navigate('PROFILE_PRIVACY_CONSENTS_FOOD_PREFERENCES')}
        />
      )}
      <MenuItem
        title={t('Profile.Privacy.Consents.MenuCardTitle.AppPreferences')}
        subtitle={t('Profile.Privacy.Consents.MenuCardSubtitle.AppPreferences')}
        onPress={() => navigation.navigate('PROFILE_PRIVACY_CONSENTS_APP_PREFERENCES')}
      />
      {hasPartnerConsents && (
        <MenuItem
          title={t('Profile.Privacy.Consents.MenuCardTitle.PartnerConsents')}
          subtitle={t('Profile.Privacy.Consents.MenuCardSubtitle.PartnerConsents')}
          onPress={() => navigation.navigate('PROFILE_PRIVACY_CONSENTS_PARTNERS')}
        />
      )}
    </MenuPage>
  );
}
