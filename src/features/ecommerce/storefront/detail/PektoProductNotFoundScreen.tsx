import { useNavigation } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { illustrationsErrorNotFound } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { CTAModal } from '@/ui/modals/CTAModal';

/** Leads back to the web shop's home, with the shops below it. */
export function PektoProductNotFoundScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { styles } = useThemedStyles(themedStyles);
  const { top } = useSafeAreaInsets();
  const goToShop = () =>
    navigation.reset({
      index: 0,
      routes: [
        {
          name: 'LOGGED_IN_APP_NAVIGATOR',
          state: {
            routes: [
              {
                name: 'SHOPS_NAVIGATOR',
                state: {
                  index: 1,
                  routes: [{ name: 'SHOPS_SCREEN' }, { name: 'PEKTO_NAVIGATOR' }],
                },
              },
            ],
          },
        },
      ],
    });
  return (
    <CTAModal
      visible
      mode="secondary"
      image={illustrationsErrorNotFound}
      title={t('errors:Pekto.ProductDetails.ProductNotFound.HeroMessage')}
      description={t('errors:Pekto.ProductDetails.ProductNotFound.BodyCopy')}
      onClose={goToShop}
      onBackButtonPress={goToShop}
      containerStyle={{ paddingTop: top }}
      buttons={
        <Button.Primary
          title={t('errors:Pekto.ProductDetails.ProductNotFound.PrimaryButton')}
          testID={makeTestID('goBack')}
          onPress={goToShop}
          containerStyle={styles.button}
        />
      }
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  button: { marginHorizontal: spacing.m },
}));
