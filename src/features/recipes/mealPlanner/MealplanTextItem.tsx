import { memo } from 'react';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';
import type { TextItemMeal } from './plannedMeal';
import { useMealMenu } from './useMealMenu';

type Props = {
  meal: TextItemMeal;
  canEdit: boolean;
};

/** Something planned that is no recipe. */
export const MealplanTextItem = memo(function MealplanTextItem({ meal, canEdit }: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const showMealMenu = useMealMenu();
  const { id, calendarDateTime } = meal;
  const name = meal.textItem?.title?.trim() ?? '';
  return (
    <View style={styles.row}>
      <View style={styles.bar} />
      <Text.Body style={styles.title}>{name}</Text.Body>
      {canEdit && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${t('accessibility:navButtons.options')}, ${name}`}
          testID={makeTestID('optionsNavButton')}
          onPress={() => showMealMenu({ id, kind: 'TextItem', name, calendarDateTime })}
        >
          <Icon source="FunctionalOtherMenu" color={theme.colors.colorNeutral700} />
        </Pressable>
      )}
    </View>
  );
});

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    gap: spacing.m,
    padding: spacing.m,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral100,
    backgroundColor: colors.colorNeutral000,
  },
  bar: { width: spacing.xs, borderRadius: borderRadius.m, backgroundColor: colors.colorSuccess500 },
  title: { flex: 1 },
}));
