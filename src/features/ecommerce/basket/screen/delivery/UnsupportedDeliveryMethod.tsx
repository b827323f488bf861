/*
 * Shows the content of the bottom sheet for a basket whose delivery method isn't supported: a
 * warning and two buttons. Both buttons navigate and then close the sheet through the callback
 * they are given, so the component holds no state of its own.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';

/** The way on: a pick-up point, or out of the basket. */
export function UnsupportedDeliveryMethod({ closeBottomSheet }: { closeBottomSheet: () => void }) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  return (
    <View style={styles.sheet}>
      <Icon
        source="FunctionalWarningCircle"
        color={theme.colors.errorForeground}
        style={styles.icon}
      />
      <Text.Header4 style={styles.centred}>
        {t('pekto:UnsupportedDeliveryMethod.BottomSheet.HeroMessage')}
      </Text.Header4>
      <Text.Body style={styles.centred}>
        {t('pekto:UnsupportedDeliveryMethod.BottomSheet.BodyCopy')}
      </Text.Body>
      <Button.Primary
        title={t('pekto:UnsupportedDeliveryMethod.BottomSheet.SelectHandoverPoint.Button')}
        testID={makeTestID('onSelectHandoverPointButton')}
        onPress={() => {
          // Navigation comes before closing. A closed sheet makes isOpen false, and with that
          // useUnsupportedDeliveryMethodBottomSheet can find the sheet due again as long as the
          // basket is still for home delivery.
          navigation.navigate('PEKTO_SELECT_HANDOVER_POINT_SCREEN');
          closeBottomSheet();
        }}
      />
      <Button.Tertiary
        title={t('pekto:UnsupportedDeliveryMethod.BottomSheet.Cancel.Button')}
        testID={makeTestID('onGoBackToHomeButton')}
        onPress={() => {
          // The order is the same here. This way out leaves the handover point as it was, so the
          // reason for the sheet remains.
          navigation.navigate('PEKTO_HOME_SCREEN');
          closeBottomSheet();
        }}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  sheet: { gap: spacing.m, padding: spacing.m },
  icon: { alignSelf: 'center' },
  centred: { textAlign: 'center' },
}));
