import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import { mapAllergenTypeToIconSource } from './allergenIcons';

type ProductLifestyleAndAllergenListItemProps = {
  label: string;
  isAllergen?: boolean;
  /** Of an allergen; it has a drawing. */
  type?: string;
  /** Only if it concerns the customer. */
  matchesPreferenceColor?: string;
};

export function ProductLifestyleAndAllergenListItem({
  label,
  isAllergen = false,
  type,
  matchesPreferenceColor,
}: ProductLifestyleAndAllergenListItemProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const color = matchesPreferenceColor ?? theme.colors.colorNeutral800;
  // What the colour and the thumb say.
  const meaning = t(`ProductDetail.Preferences.${isAllergen ? 'NotPreferred' : 'Preferred'}`);
  return (
    <ListItem
      accessibilityLabel={matchesPreferenceColor ? `${label}. ${meaning}` : undefined}
      containerStyle={styles.row}
    >
      <ListItem.Content direction="horizontal" style={styles.content}>
        {isAllergen && type && <Icon source={mapAllergenTypeToIconSource(type)} color={color} />}
        <Text.Body style={[styles.label, { color }]}>{label}</Text.Body>
      </ListItem.Content>
      {matchesPreferenceColor && (
        <Icon source={isAllergen ? 'FunctionalThumbsDown' : 'FunctionalThumbsUp'} color={color} />
      )}
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  row: { paddingVertical: spacing.s },
  content: { justifyContent: 'flex-start', gap: spacing.xs },
  label: { flexShrink: 1 },
}));
