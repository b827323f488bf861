import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { CountryCode } from '@/api/schema/enums';
import { useRemoteConfigStringValue } from '@/app/configuration/remoteTexts';
import { useAppCountry } from '@/app/country/appCountry';
import { openUrl } from '@/app/links/openUrl';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { getAppInstanceID } from '@/identity/provider/appInstanceId';
import { push } from '@/platform/push';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { MenuItem } from '@/ui/lists/MenuItem';
import { MenuPage } from '@/ui/lists/MenuPage';
import { CopiedId } from './CopiedId';
import { useReportProblem } from './useReportProblem';

/** Answers, people to talk to, and the way to report what doesn't work. It is there before the sign-in too. */
export function CustomerServiceScreen() {
  const { t } = useTranslation();
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  const faqUrl = useRemoteConfigStringValue('yeltoFaqUrl');
  const openContact = useOpenContact();
  const reportProblem = useReportProblem();
  const iconColor = getReadablePrimary(theme.colors, isDark);
  const pushDevice = push.getCurrentDevice();
  return (
    <MenuPage testID={makeTestID('customerServiceScrollView')}>
      <MenuItem
        icon="FunctionalQuestionCircle"
        iconColor={iconColor}
        title={t('Profile.CustomerServices.MenuCardTitle.Faq')}
        subtitle={t('Profile.CustomerServices.MenuCardSubtitle.Faq')}
        isLink
        onPress={() => void openUrl(faqUrl)}
      />
      <MenuItem
        icon="FunctionalCustomerService"
        iconColor={iconColor}
        title={t('Profile.CustomerServices.MenuCardTitle.ContactUs')}
        subtitle={t('Profile.CustomerServices.MenuCardSubtitle.ContactUs')}
        onPress={openContact}
      />
      <MenuItem
        icon="FunctionalWarningCircle"
        iconColor={iconColor}
        title={t('Profile.CustomerServices.MenuCardTitle.ReportProblem')}
        subtitle={t('Profile.CustomerServices.MenuCardSubtitle.ReportProblem')}
        isLink
        onPress={reportProblem}
      />
      <View style={styles.ids}>
        <CopiedId label="App ID" id={getAppInstanceID()} />
        {pushDevice && <CopiedId label="Notificare" id={pushDevice.id} />}
      </View>
    </MenuPage>
  );
}

/** In France there is one customer service for everything. */
function useOpenContact() {
  const navigation = useNavigation();
  const isFrance = useAppCountry() === CountryCode.Fr;
  return () =>
    isFrance
      ? navigation.navigate('PROFILE_SERVICES_CONTACTUS', { storeType: 'qzt' })
      : navigation.navigate('PROFILE_SERVICES_CONTACTUS_OVERVIEW');
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  ids: { alignItems: 'flex-start', gap: spacing.xl, padding: spacing.m },
}));
