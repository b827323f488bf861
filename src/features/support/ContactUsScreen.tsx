import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { openUrl } from '@/app/links/openUrl';
import { useContactUs } from '@/features/profile';
import { OpeningHoursView } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScreenParameters } from '@/navigation/routeParameters';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { Divider } from '@/ui/lists/Divider';
import { MenuPage } from '@/ui/lists/MenuPage';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Text } from '@/ui/text/Text';
import { ContactListItem } from './ContactListItem';

type ContactRoute = RouteProp<
  Pick<ScreenParameters, 'PROFILE_SERVICES_CONTACTUS' | 'CUSTOMER_SERVICES_CONTACTUS'>
>;

/** What the catalogues say until the editors' own words are there. */
const FALLBACKS = {
  yelto: 'Profile.CustomerServices.ContactUs.Yelto',
  harvel: 'Profile.CustomerServices.ContactUs.Harvel',
  qzt: 'Profile.CustomerServices.ContactUs.Qzt',
  pekto: 'Profile.CustomerServices.ContactUs.Pekto',
} as const;

const isKnown = (storeType: string): storeType is keyof typeof FALLBACKS =>
  Object.hasOwn(FALLBACKS, storeType);

/** How to reach the customer service of one brand. It looks the same within every brand. */
export function ContactUsScreen() {
  const { storeType } = useRoute<ContactRoute>().params ?? {};
  return (
    <ThemeProvider>
      <ContactPage storeType={storeType && isKnown(storeType) ? storeType : 'harvel'} />
    </ThemeProvider>
  );
}

function ContactPage({ storeType }: { storeType: keyof typeof FALLBACKS }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const contact = useContactUs({ storeType });
  const { faqUrl, phoneNumber, email, openingHours, companyDetails } = contact;
  const fallback = FALLBACKS[storeType];
  return (
    <MenuPage>
      <View style={styles.text}>
        <Text.Header5>{contact.title || t(`${fallback}.HeroMessage`)}</Text.Header5>
        <Text.Body>{contact.subtitle || t(`${fallback}.BodyCopy`)}</Text.Body>
      </View>
      <Divider />
      {contact.isLoading && <ActivityIndicator style={styles.state} />}
      {contact.isLoadingError && (
        <FailureState isPage={false} contentStyle={styles.state} onRetry={contact.refetch} />
      )}
      {faqUrl && (
        <ContactListItem
          externalLink
          iconSource="FunctionalQuestionCircle"
          title={contact.labelFaq || t(`${fallback}.ContactListItem.Faq.Title`)}
          value={faqUrl}
          onPress={() => void openUrl(faqUrl)}
        />
      )}
      {phoneNumber && (
        <ContactListItem
          iconSource="FunctionalPhone"
          title={contact.labelPhoneNumber || t(`${fallback}.ContactListItem.Phone.Title`)}
          value={phoneNumber}
          testID="contactByPhoneButton"
          onPress={() => void openUrl(phoneNumber)}
        />
      )}
      {email && (
        <ContactListItem
          externalLink
          iconSource="FunctionalMail"
          title={contact.labelEmail || t(`${fallback}.ContactListItem.Email.Title`)}
          value={email}
          testID="contactByEmailButton"
          onPress={() => void openUrl(`mailto:${email}`)}
        />
      )}
      {openingHours.length > 0 && (
        <View style={styles.text}>
          <OpeningHoursView
            header={t(`${fallback}.OpeningHours.SectionBreak`)}
            days={openingHours}
          />
        </View>
      )}
      {companyDetails && (
        <>
          <SectionHeader title={t('Profile.CustomerServices.ContactUsOverview.CompanyDetails')} />
          <Text.Body style={styles.text}>{companyDetails}</Text.Body>
        </>
      )}
    </MenuPage>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  state: { paddingVertical: spacing.xl, backgroundColor: colors.colorNeutral000 },
  text: { gap: spacing.s, padding: spacing.m },
}));
