import { DKMMaintenanceWrapper } from '@/features/shops';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import { InfoPage } from './InfoPage';
import { InfoRows } from './InfoRows';

export const DKMConvertToPektoBasketInfoScreen = () => (
  <ThemeProvider theme="dkm">
    <DKMMaintenanceWrapper>
      <InfoPage>
        <PriceDifference />
      </InfoPage>
    </DKMMaintenanceWrapper>
  </ThemeProvider>
);

/** Why the same thing can cost something else in the web shop. */
function PriceDifference() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <>
      <Text.Body style={styles.text}>{t(`${TEXTS}.BodyCopy`)}</Text.Body>
      <InfoRows
        rows={POINTS.map(([key, icon]) => ({
          icon,
          title: t(`${TEXTS}.${key}.Title`),
          text: t(`${TEXTS}.${key}.BodyCopy`),
        }))}
      />
      <Text.Body style={styles.text}>{t(`${TEXTS}.ServiceCost`)}</Text.Body>
      <Text.Body style={styles.text}>{t(`${TEXTS}.Pekto`)}</Text.Body>
    </>
  );
}

const TEXTS = 'ShoppingList.Dkm.ConvertToPektoBasket.Info';

const POINTS = [
  ['National', 'FunctionalBox'],
  ['Regional', 'FunctionalWeight'],
] as const;

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({ text: { padding: spacing.m } }));
