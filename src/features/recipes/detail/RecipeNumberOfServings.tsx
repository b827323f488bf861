/*
 * Lets the customer pick a number of servings, with a note below the picker. It keeps no count
 * itself: the count comes in as a prop, and changes go out through onChange. The visible text and
 * the accessibility hint are both made from that prop, so the caller has to pass the new count
 * back for them to follow.
 */
import { View } from 'react-native';
import { OperationType } from '@/app/numbers/updateCount';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { AmountPicker } from '@/ui/choices/AmountPicker';
import { Text } from '@/ui/text/Text';

type Props = {
  count: number;
  /**
   * Gets the new count itself, not the difference. For a step from 4 to 5 it is called with 5 and
   * true, for one from 4 to 3 with 3 and false.
   */
  onChange: (count: number, isMore: boolean) => void;
};

/** For how many the customer cooks. */
export function RecipeNumberOfServings({ count, onChange }: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View style={styles.block}>
      <Text.Body medium>{t('Recipe.Detail.Tabs.Ingredients.Servings.Title')}</Text.Body>
      <AmountPicker
        size={52}
        defaultCount={count}
        formattedCount={t('Recipe.Detail.Tabs.Ingredients.Servings.Count', { count })}
        accessibilityLabelSubtract={t(
          'accessibility:Recipe.Detail.AmountPicker.SubtractAccessibilityLabel',
        )}
        accessibilityLabelAdd={t('accessibility:Recipe.Detail.AmountPicker.AddAccessibilityLabel')}
        accessibilityHint={t(
          'accessibility:Recipe.Detail.AmountPicker.AccessibilityHint.CurrentCount',
          { count },
        )}
        onCountChange={(newCount, operation) => onChange(newCount, operation === OperationType.Add)}
      />
      <View style={styles.note}>
        <Icon source="FunctionalWarningCircle" color={theme.colors.colorNeutral600} />
        <Text.Subtext style={styles.noteText}>
          {t('Recipe.Detail.Tabs.Ingredients.Servings.Disclaimer')}
        </Text.Subtext>
      </View>
    </View>
  );
}

/**
 * The flex on the text makes it wrap in the room beside the icon, where a long note would
 * otherwise run out of the row.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  block: { gap: spacing.s, padding: spacing.m },
  note: { flexDirection: 'row', gap: spacing.s },
  noteText: { flex: 1, color: colors.colorNeutral600 },
}));
