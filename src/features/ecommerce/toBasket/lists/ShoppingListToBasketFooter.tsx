import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';

type ShoppingListToBasketFooterProps = {
  isConfirmDisabled: boolean;
  isConfirmLoading: boolean;
  isCancelDisabled: boolean;
  onConfirm: () => void;
  onCancel: () => void;
};

export function ShoppingListToBasketFooter({
  isConfirmDisabled,
  isConfirmLoading,
  isCancelDisabled,
  onConfirm,
  onCancel,
}: ShoppingListToBasketFooterProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: styles.bar.padding + bottom }]}>
      <Button.Primary
        title={t('pekto:DkmListToBasket.Steps.Summary.PrimaryButton')}
        testID={makeTestID('confirmButton')}
        disabled={isConfirmDisabled}
        loading={isConfirmLoading}
        onPress={onConfirm}
        containerStyle={COLUMN}
      />
      <Button.Tertiary
        title={t('pekto:DkmListToBasket.Steps.Summary.TertiaryButton')}
        testID={makeTestID('cancelButton')}
        disabled={isCancelDisabled}
        onPress={onCancel}
        containerStyle={COLUMN}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  bar: {
    gap: spacing.s,
    padding: spacing.m,
    borderTopWidth: 1,
    borderTopColor: colors.colorNeutral200,
    backgroundColor: colors.colorNeutral000,
  },
}));
