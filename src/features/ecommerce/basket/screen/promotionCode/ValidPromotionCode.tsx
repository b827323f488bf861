import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAlert } from '@/ui/alerts/useAlert';
import { ActionIconButton } from '@/ui/buttons/ActionIconButton';
import { Text } from '@/ui/text/Text';
import { useToast } from '@/ui/toasts/useToast';
import { PektoPromotionCodeBadge } from '../../components/prices/PektoPromotionCodeBadge';
import { usePektoDeletePromotionCode } from './usePromotionCode';

export function ValidPromotionCode({ orderId, code }: { orderId: string; code: string }) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const showAlert = useAlert();
  const { showToast } = useToast();
  const { deletePromotionCode, isDeletingPromotionCode } = usePektoDeletePromotionCode();

  const remove = async () => {
    try {
      await deletePromotionCode({ orderId });
    } catch {
      return;
    }
    showToast({
      text: t('pekto:Basket.PromotionCode.Toast.Removed'),
      tracking: { topic: 'pekto promotion code deleted' },
    });
  };
  const ask = () =>
    showAlert({
      icon: 'error',
      title: t('pekto:Basket.PromotionCode.BottomSheet.Title'),
      description: t('pekto:Basket.PromotionCode.BottomSheet.Description'),
      buttons: [
        {
          text: t('pekto:Basket.PromotionCode.BottomSheet.PrimaryButton'),
          style: 'destructive',
          onPress: () => void remove(),
        },
        { text: t('pekto:Basket.PromotionCode.BottomSheet.CancelButton'), style: 'cancel' },
      ],
      tracking: { topic: 'pekto promotion code delete confirmation' },
    });
  return (
    <View style={styles.content}>
      <Text.Body>{t('pekto:Basket.PromotionCode.Valid.Title')}</Text.Body>
      <View style={styles.row}>
        <View>
          <PektoPromotionCodeBadge promotionCode={code} />
        </View>
        <ActionIconButton
          iconSource="FunctionalClose"
          iconColor={theme.colors.colorNeutral800}
          buttonSize={48}
          accessibilityLabel={t('pekto:Basket.PromotionCode.Enter.Input.ClearLabel')}
          loading={isDeletingPromotionCode}
          buttonStyle={styles.remove}
          onPress={ask}
        />
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  content: { gap: spacing.m, padding: spacing.m },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.colorNeutral200,
  },
  remove: { backgroundColor: 'transparent' },
}));
