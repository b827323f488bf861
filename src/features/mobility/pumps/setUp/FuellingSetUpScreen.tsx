/*
 * Lists payment, device security and the discount code as rows, above a button that starts the
 * activation. Each row gets its state from a hook and leads to the screen where the matter can be
 * settled. useFuellingSetupScreen supplies the errors for payment and security as well as the
 * action and loading state of the button. The discount row is given no error, so it can't show an
 * obstacle.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { isActivating, usePaymentStatus } from '@/features/payment';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Offline } from '@/ui/states/Offline';
import { Text } from '@/ui/text/Text';
import { getDiscountScreen, useFuelDiscount } from '../discount/useFuelDiscount';
import { FuellingSetUpListItem } from './FuellingSetUpListItem';
import { useFuellingSetupScreen } from './useFuellingSetupScreen';

/** What customers do once before they can fuel with the app. */
export function FuellingSetUpScreen() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  // When isPaymentMissing is set, the row gets undefined instead of canPay, so it doesn't claim
  // that payment is not set up. isActivating is passed separately and still wins inside the row.
  const { paymentStatus, isMissing: isPaymentMissing } = usePaymentStatus();
  // Used twice: for the state of the row, and by getDiscountScreen to choose where a press leads.
  const discount = useFuelDiscount();
  // Any other answer, such as a failed one, leaves the row without tick or link, yet it can still
  // be pressed. A failed answer makes isActive undefined, and getDiscountScreen picks
  // FUELLING_SHOW_DISCOUNT_CODE_SCREEN, where the customer can retry.
  const isDiscountKnown = discount.is === 'some' || discount.is === 'none';
  // isSecured decides both the state of the security row and its target: true leads to
  // FUELLING_SHOW_DEVICE_SECURITY, anything falsy to FUELLING_SECURE_YOUR_DEVICE. The payment row
  // gets its error text only when isPaymentRequested is set. Without it, an error there shows the
  // icon, and the second line is left to the pending text, if there is one.
  const setUp = useFuellingSetupScreen();
  return (
    <Offline.State>
      <ScrollView style={styles.page} contentContainerStyle={COLUMN}>
        <View style={styles.intro}>
          <Icon
            source="LogoFreeFormPetrava24Wide"
            size={15 * theme.metrics.gridSize}
            color={theme.colors.colorNeutral800}
          />
          <Text.Header4>{t('Profile.Fuelling.SetUp.HeroMessage')}</Text.Header4>
          <Text.Body style={styles.body}>{t('Profile.Fuelling.SetUp.BodyCopy')}</Text.Body>
        </View>
        <FuellingSetUpListItem
          title={t('Profile.Fuelling.SetUp.MenuCardTitle.PayWithYelto')}
          isActive={isPaymentMissing ? undefined : paymentStatus.canPay}
          isPending={isActivating(paymentStatus)}
          isError={setUp.isErrorPayWithYelto}
          errorMessage={
            setUp.isPaymentRequested
              ? t('Profile.Fuelling.SetUp.ErrorMessage.PayWithYelto')
              : undefined
          }
          onPress={() => navigation.navigate('PAYMENTS_NAVIGATOR')}
        />
        <FuellingSetUpListItem
          title={t('Profile.Fuelling.SetUp.MenuCardTitle.SecureDevice')}
          isActive={setUp.isSecured}
          isError={setUp.isErrorSecureYourDevice}
          errorMessage={t('Profile.Fuelling.SetUp.ErrorMessage.SecureDevice')}
          onPress={() =>
            navigation.navigate(
              setUp.isSecured ? 'FUELLING_SHOW_DEVICE_SECURITY' : 'FUELLING_SECURE_YOUR_DEVICE',
            )
          }
        />
        <FuellingSetUpListItem
          title={t('Profile.Fuelling.SetUp.MenuCardTitle.AddPromotion')}
          subtitle={t('Profile.Fuelling.SetUp.MenuCardSubtitle.AddPromotion')}
          isActive={isDiscountKnown ? discount.is === 'some' : undefined}
          onPress={() => navigation.navigate(getDiscountScreen(discount))}
        />
        <Button.Primary
          title={t('Profile.Fuelling.SetUp.PrimaryButton')}
          loading={setUp.isLoadingActivation}
          onPress={() => void setUp.handleSetupFuelling()}
          containerStyle={styles.button}
          testID={makeTestID('setupFuellingButton')}
        />
      </ScrollView>
    </Offline.State>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  intro: { alignItems: 'center', gap: spacing.s, padding: spacing.m },
  body: { textAlign: 'center' },
  button: { margin: spacing.m },
}));
