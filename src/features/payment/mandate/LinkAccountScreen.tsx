/*
 * Shows the address and the phone number that the payment function needs, each in a row that leads
 * to the screen for it, and a button that starts the linking. The outer component waits for the
 * profile and passes it to the page. A press on the button goes on only with both values;
 * otherwise it marks what is missing, and the rows show that as errors.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { Icon } from '@/theme/icons/Icon';
import { shadeInDark } from '@/theme/shadeInDark';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Divider } from '@/ui/lists/Divider';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Offline } from '@/ui/states/Offline';
import { Text } from '@/ui/text/Text';
import { PaymentSetUpListItem } from '../components/PaymentSetUpListItem';
import { usePaymentProfile } from '../data/usePaymentProfile';
import { useLeaveOnceLinked } from './useLeaveOnceLinked';
import { useLinkAccountAction } from './useLinkAccountAction';

/** The first step to the payment function: what Yelto has to know of the customer. */
export function LinkAccountScreen() {
  const { isLoading, ...payer } = usePaymentProfile();
  // A linked account keeps the indicator in place, so the button to link one can't be pressed
  // again.
  const isLinked = useLeaveOnceLinked('LinkAccount');
  return (
    <Offline.State>
      {isLoading || isLinked ? <ActivityIndicator /> : <LinkAccountPage {...payer} />}
    </Offline.State>
  );
}

/**
 * Either may be absent. An empty string counts as missing too, because the page tests whether
 * there is a value.
 */
type PageProps = { fullAddress?: string; phoneNumber?: string };

/**
 * A component of its own, so its marks for missing data exist only while the page is shown. When
 * the indicator takes its place they are lost, and the page starts without errors.
 */
function LinkAccountPage({ fullAddress, phoneNumber }: PageProps) {
  const { t } = useTranslation();
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const linkAccount = useLinkAccountAction();
  // What is missing at the press. Once it is there the row says nothing more, and a later gap waits for the next press.
  const [missing, setMissing] = useState({ address: false, phone: false });

  const handleRequestPaymentFunctionPressed = () => {
    // Each press sets both marks anew. With an address but no phone number they become { address:
    // false, phone: true }: only the phone row gets an error.
    setMissing({ address: !fullAddress, phone: !phoneNumber });
    // Tests the values themselves, since the marks set above can't be read before the next render.
    // The handler doesn't wait for the linking to end.
    if (fullAddress && phoneNumber) void linkAccount();
  };
  // The word depends on the value: a row without one gets the key that ends in 'Add', a filled row
  // the one that ends in 'Edit'.
  const getActionWord = (value?: string) =>
    t(`Profile.Payments.LinkAccount.TextLink.${value ? 'Edit' : 'Add'}`);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={COLUMN}>
      <View style={styles.header}>
        <Icon
          source="ToolsPayment"
          color={theme.colors.colorPrimary500}
          backgroundColor={shadeInDark(theme.colors.colorPrimary050, isDark)}
          padding={theme.spacing.m}
          size={theme.spacing.xl}
          rounded
        />
        <Text.Header3 aria-level={1} style={styles.text}>
          {t('Profile.Payments.LinkAccount.HeroMessage')}
        </Text.Header3>
        <Text.Body style={styles.text}>{t('Profile.Payments.LinkAccount.BodyCopy')}</Text.Body>
      </View>
      <Divider />
      <PaymentSetUpListItem
        title={t('Profile.Payments.LinkAccount.MenuCardTitle.Address')}
        rightTitle={getActionWord(fullAddress)}
        subtitle={fullAddress}
        errorMessage={
          missing.address && !fullAddress
            ? t('errors:Profile.Payments.LinkAccount.Address.NoData')
            : undefined
        }
        onPress={() => navigation.navigate('PAYMENTS_USERINFO_ADDRESS')}
        testID="addressDetailListItem"
      />
      <PaymentSetUpListItem
        title={t('Profile.Payments.LinkAccount.MenuCardTitle.Phone')}
        rightTitle={getActionWord(phoneNumber)}
        subtitle={phoneNumber}
        errorMessage={
          missing.phone && !phoneNumber
            ? t('errors:Profile.Payments.LinkAccount.Phone.NoData')
            : undefined
        }
        onPress={() => navigation.navigate('PAYMENTS_USERINFO_PHONENUMBER')}
        testID="phoneDetailListItem"
      />
      <Button.Primary
        title={t('Profile.Payments.LinkAccount.PrimaryButton')}
        onPress={handleRequestPaymentFunctionPressed}
        containerStyle={styles.button}
        testID={makeTestID('requestPaymentFunctionButton')}
      />
    </ScrollView>
  );
}

/**
 * For the button marginTop wins over margin at the top edge, so it has more room above it than at
 * its other sides.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.colorNeutral000 },
  header: {
    alignItems: 'center',
    gap: spacing.m,
    paddingHorizontal: spacing.l,
    paddingBottom: spacing.l,
  },
  text: { textAlign: 'center' },
  button: { margin: spacing.m, marginTop: spacing.l },
}));
