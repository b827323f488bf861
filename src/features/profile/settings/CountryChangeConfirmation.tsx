/*
 * Asks the customer to confirm a change of country, with a picture and both countries side by
 * side. The parent controls whether it is visible and what happens next. Confirming reports the
 * event and then calls onConfirm, while closing and the back button both lead to onCancel.
 */
import { View } from 'react-native';
import type { SUPPORTED_APP_COUNTRIES } from '@/app/country/appCountry';
import { getCountryFlagImage, getCountryNameTranslationKey } from '@/app/country/countryNames';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { GuardButtonColumn } from '@/identity/guards/GuardButtonColumn';
import { Icon } from '@/theme/icons/Icon';
import { illustrationsSetupChangeCountry } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { CTAModal } from '@/ui/modals/CTAModal';
import { Text } from '@/ui/text/Text';
import { trackChangeCountryEvent } from './settingsEvents';

/**
 * Follows the list of supported countries. A country added there also needs its own title
 * translation, as the key of the modal's title ends in toCountry.
 */
type AppCountry = (typeof SUPPORTED_APP_COUNTRIES)[number];

type Props = {
  /**
   * The modal never hides itself: the parent has to turn this off after either callback.
   */
  visible: boolean;
  fromCountry: AppCountry;
  toCountry: AppCountry;
  onConfirm: () => void;
  onCancel: () => void;
};

/** Covers the whole screen, tabs included. */
export function CountryChangeConfirmation({
  visible,
  fromCountry,
  toCountry,
  onConfirm,
  onCancel,
}: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // The event goes out first, because onConfirm may change the country and reset the navigation,
  // as CountryScreen does.
  const confirm = () => {
    trackChangeCountryEvent({ fromCountry, toCountry });
    onConfirm();
  };
  return (
    <CTAModal
      visible={visible}
      mode="secondary"
      image={illustrationsSetupChangeCountry}
      visualProps={{ resizeMode: 'cover', style: styles.picture }}
      title={t(`Profile.Settings.ChangeCountryConfirmation.Modal.Title.${toCountry}`)}
      onClose={onCancel}
      onBackButtonPress={onCancel}
      buttons={
        <GuardButtonColumn>
          <Button.Primary
            title={t('Profile.Settings.ChangeCountryConfirmation.PrimaryButton.ConfirmTitle')}
            testID={makeTestID('confirmButton')}
            onPress={confirm}
          />
        </GuardButtonColumn>
      }
    >
      <View style={styles.change}>
        <Country country={fromCountry} />
        <View style={styles.cell}>
          <Icon autoScale source="FunctionalNext" color={theme.colors.colorNeutral800} />
        </View>
        <Country country={toCountry} />
      </View>
    </CTAModal>
  );
}

/**
 * Takes the same cell style as the arrow, so the row has three equal columns and the arrow stays
 * in the middle. A long name is cut to one line instead of making its column taller.
 */
function Country({ country }: { country: AppCountry }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.cell}>
      <Icon source={getCountryFlagImage(country)} />
      <Text.Body numberOfLines={1}>{t(getCountryNameTranslationKey(country))}</Text.Body>
    </View>
  );
}

/**
 * The height follows from the width until the cap is reached. A picture 345 wide would be 345 ×
 * 945 / 1125, about 290 high, but with a metrics.height of 800 it may be no more than 280. The
 * cover mode then crops the picture rather than distorting it.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, metrics, spacing }) => ({
  picture: {
    alignSelf: 'stretch',
    width: 'auto',
    height: 'auto',
    aspectRatio: 1125 / 945,
    // The button has to be in sight too.
    maxHeight: metrics.height * 0.35,
    marginTop: spacing.xl,
    marginHorizontal: spacing.l,
    borderRadius: borderRadius.l,
  },
  change: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    marginHorizontal: spacing.l,
    paddingVertical: spacing.m,
    borderWidth: 1,
    borderColor: colors.colorNeutral200,
    borderRadius: borderRadius.m,
  },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.xs },
}));
