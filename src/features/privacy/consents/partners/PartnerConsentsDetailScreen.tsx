import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { openUrl } from '@/app/links/openUrl';
import { isValidString } from '@/app/text/isString';
import { useGetPartnerConsents } from '@/features/home';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { ScreenParameters } from '@/navigation/routeParameters';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import { MenuPage } from '@/ui/lists/MenuPage';
import { ConsentedDataList } from './ConsentedDataList';
import { PartnerConsentToggle } from './PartnerConsentToggle';
import { trackUserToggleConsentPartner } from './partnerConsentEvents';
import { setPartnerConsent } from './setPartnerConsent';

type DetailRoute = RouteProp<
  Pick<ScreenParameters, 'PROFILE_PRIVACY_CONSENTS_PARTNERS_DETAIL'>,
  'PROFILE_PRIVACY_CONSENTS_PARTNERS_DETAIL'
>;

/** What one partner may know, and the switch that ends or allows it. */
export function PartnerConsentsDetailScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const leave = useLeaveScreen();
  const { params } = useRoute<DetailRoute>();
  const { partnerId, consentedData, privacyStatementURL } = params;
  const partnerName = params.partnerName ?? '';
  useNavTitle(partnerName || t('Profile.Privacy.Consents.Partners.Detail.FeatureTitle'));

  // As it is at the opening: a browser can come back here long after the consent was changed.
  const { partnerConsents } = useGetPartnerConsents();
  const [isConsentGiven] = useState(
    () =>
      (partnerConsents.find((each) => each.partnerId === partnerId) ?? params).isConsentGiven ??
      false,
  );

  const toggle = (isGiven: boolean) => {
    setPartnerConsent({ partnerId, partnerName, isConsentGiven: isGiven });
    trackUserToggleConsentPartner(partnerName, isGiven);
    leave();
  };

  return (
    <MenuPage>
      <View style={styles.texts}>
        <Text.Body>
          {isConsentGiven
            ? t('Profile.Privacy.Consents.Partners.Detail.ConsentedData.Title', { partnerName })
            : t('Profile.Privacy.Consents.Partners.Detail.ConsentedData.TitleWithoutConsent', {
                partnerName,
              })}
        </Text.Body>
        <ConsentedDataList consentedData={consentedData} />
        <Text.Body>
          {t('Profile.Privacy.Consents.Partners.Detail.ConsentedData.Description', { partnerName })}
        </Text.Body>
      </View>
      {isValidString(privacyStatementURL) && (
        <ListItem
          topDivider
          accessibilityRole="link"
          accessibilityLabel={t(
            'Profile.Privacy.Consents.Partners.Detail.PrivacyStatement.MenuCardTitle',
            { partnerName },
          )}
          accessibilityHint={t(
            'accessibility:Profile.Privacy.Consents.Partners.Detail.PrivacyStatement.MenuCardTitle',
          )}
          onPress={() => void openUrl(privacyStatementURL)}
        >
          <ListItem.Content>
            <ListItem.Title>
              {t('Profile.Privacy.Consents.Partners.Detail.PrivacyStatement.MenuCardTitle', {
                partnerName,
              })}
            </ListItem.Title>
          </ListItem.Content>
          <ListItem.Chevron source="FunctionalExternalLink" />
        </ListItem>
      )}
      <PartnerConsentToggle
        isConsentGiven={isConsentGiven}
        partnerName={partnerName}
        onToggle={toggle}
      />
    </MenuPage>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  texts: { gap: spacing.m, padding: spacing.m },
}));
