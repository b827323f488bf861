import { useTranslation } from '@/i18n/useTranslation';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';

export function EditLink({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { theme, isDark } = useThemedStyles();
  return (
    <Pressable accessibilityRole="button" onPress={onPress}>
      <Text.Body style={{ color: getReadablePrimary(theme.colors, isDark) }}>
        {t('pekto:Checkout.Summary.HomeDelivery.RadioButton.ActionButton.Edit')}
      </Text.Body>
    </Pressable>
  );
}
