import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';

type UnitPickerProps = { label: string; disabled: boolean; onPress: () => void };

/** The unit beside a quantity, and the way to another one where there is a choice. */
export function UnitPicker({ label, disabled, onPress }: UnitPickerProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  if (disabled) return <Text.Body style={styles.onlyUnit}>{label}</Text.Body>;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityHint={t('Global.ProductSearch.OrderUnitPicker.Title')}
      onPress={onPress}
      style={styles.choice}
    >
      <Text.Body bold style={styles.chosenUnit}>
        {label}
      </Text.Body>
      <Icon source="FunctionalChevronDown" size={16} color={theme.colors.colorPrimary500} />
    </Pressable>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  onlyUnit: { color: colors.colorNeutral600 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  chosenUnit: { color: colors.colorPrimary500 },
}));
