import { useNavigation } from '@react-navigation/native';
import { formatPriceAmountToParts } from '@/app/numbers/formatPrice';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { TrackedProgressBar } from '@/ui/steps/TrackedProgressBar';
import { Text } from '@/ui/text/Text';
import { SheetMessage } from './SheetMessage';

export type MinimumValue = { minimumOrderValue: number; totalPriceWithoutDiscounts: number };

type HomeDeliveryMinimumValueBottomSheetProps = MinimumValue & { closeBottomSheet: () => void };

/** "37,50": the texts have the sign. */
const inEuros = (amount: number) =>
  formatPriceAmountToParts({ amount, config: { withoutCurrency: true } }).join(',');

/** How much is missing until the groceries are brought home. */
export function HomeDeliveryMinimumValueBottomSheet({
  minimumOrderValue,
  totalPriceWithoutDiscounts,
  closeBottomSheet,
}: HomeDeliveryMinimumValueBottomSheetProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const missing = Math.round((minimumOrderValue - totalPriceWithoutDiscounts) * 100) / 100;
  return (
    <SheetMessage
      title={t('pekto:Basket.MinimumOrderValue.BottomSheet.HeroMessage')}
      message={t('pekto:Basket.MinimumOrderValue.BottomSheet.BodyCopy', {
        minimumOrderValue: inEuros(minimumOrderValue),
      })}
    >
      <TrackedProgressBar
        value={totalPriceWithoutDiscounts}
        maximum={minimumOrderValue}
        color={theme.colors.colorPrimary500}
        valueToText={(value) => `€\u00a0${inEuros(value)}`}
        label={() => (
          <Text.Body medium>
            {t('pekto:Basket.MinimumOrderValue.BottomSheet.MissingAmount', {
              missingAmount: inEuros(missing),
            })}
          </Text.Body>
        )}
      />
      <Text.Body style={styles.centred}>
        {t('pekto:Basket.MinimumOrderValue.BottomSheet.AlternativeMessage')}
      </Text.Body>
      <Button.Primary
        title={t('pekto:Basket.MinimumOrderValue.BottomSheet.PrimaryButton')}
        onPress={closeBottomSheet}
      />
      <Button.Tertiary
        title={t('pekto:Basket.MinimumOrderValue.BottomSheet.TertiaryButton')}
        onPress={() => {
          navigation.navigate('PEKTO_SELECT_HANDOVER_POINT_SCREEN');
          closeBottomSheet();
        }}
      />
    </SheetMessage>
  );
}

const themedStyles = ThemedStyleSheet.create(() => ({ centred: { textAlign: 'center' } }));
