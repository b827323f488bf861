import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { StartFuellingTransactionError } from './startErrors';

/** The customer waited too long with the nozzle in hand. */
export const CANCELLED = 'cancelled';

/** The answer got lost: nobody knows whether the pump has started. */
export const IN_DOUBT = 'in doubt';

export type FuellingError = StartFuellingTransactionError | typeof CANCELLED | typeof IN_DOUBT;

const TEXTS = {
  [StartFuellingTransactionError.IN_USE]: 'PumpUnavailable',
  [StartFuellingTransactionError.TECH_PROBLEM]: 'PumpError',
  [StartFuellingTransactionError.UNKNOWN]: 'PumpError',
  [CANCELLED]: 'Cancelled',
  [IN_DOUBT]: 'InDoubt',
} as const;

export function useErrorTranslationValues() {
  const { t } = useTranslation();
  return ({ errorType, pumpLabel }: { errorType: FuellingError; pumpLabel: string }) => {
    const texts = `Profile.Fuelling.Transaction.${TEXTS[errorType]}` as const;
    return {
      title: t(`${texts}.AlertTitle`, { pumpNumber: pumpLabel }),
      description: t(`${texts}.AlertBodyCopy`, { pumpNumber: pumpLabel }),
      buttonTitle: t(`${texts}.AlertPrimaryButton`, { pumpNumber: pumpLabel }),
    };
  };
}

type Props = { pumpLabel: string; errorType: FuellingError; onClose: () => void };

/** Why nothing flows, and what to do about it. */
export function FuellingErrorBottomSheet({ pumpLabel, errorType, onClose }: Props) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { title, description, buttonTitle } = useErrorTranslationValues()({ errorType, pumpLabel });
  return (
    <View style={styles.content}>
      <Icon source="FunctionalWarningCircle" color={theme.colors.colorError600} />
      <Text.Header4 style={styles.text}>{title}</Text.Header4>
      <Text.Body style={styles.text}>{description}</Text.Body>
      <Button.Primary
        title={buttonTitle}
        onPress={onClose}
        containerStyle={styles.button}
        testID={makeTestID('dismissStartFuellingError')}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing.m, padding: spacing.m },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
}));
