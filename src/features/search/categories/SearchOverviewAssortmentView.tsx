/*
 * Shows root categories as a strip of tiles with a button for all of them. The props decide
 * between three outcomes, tested in order: placeholders while loading, a failure with a retry when
 * the list is empty, and otherwise the strip. A press on a tile passes the category's id and name
 * to the caller, who does the navigating.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { CategoryType } from '@/api/schema';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { SwimlaneLoader } from '@/ui/loaders/SwimlaneLoader';
import { Swimlane } from '@/ui/products/Swimlane';
import { FailureState } from '@/ui/states/FailureState';
import { Text } from '@/ui/text/Text';
import { CategorySwimlaneLoaders } from './CategorySwimlaneLoaders';
import { getCategoryIcon } from './categoryIcons';

type RootCategory = {
  id: string;
  name?: string | null;
  categoryType?: CategoryType | null;
  /** Where the shop has pictures of its own. */
  icon?: IconSource;
};

/**
 * The component is memoised on these props by shallow comparison. A caller who makes a new list or
 * new callbacks at each render loses the benefit.
 */
type SearchOverviewAssortmentViewProps = {
  isLoading: boolean;
  rootCategories: readonly RootCategory[];
  title: string;
  showAllButtonTitle: string;
  onPressShowAllButton: () => void;
  /**
   * A category without a name is passed on with an empty one, never with null.
   */
  onSelectAssortment: (id: string, name: string) => void;
  /**
   * Its result is ignored, so a refetch that returns a promise can be passed as it is.
   */
  onRetry: () => unknown;
};

/** The first level of an assortment as a strip, above what else a search begins with. */
export const SearchOverviewAssortmentView = memo(function SearchOverviewAssortmentView({
  isLoading,
  rootCategories,
  title,
  showAllButtonTitle,
  onPressShowAllButton,
  onSelectAssortment,
  onRetry,
}: SearchOverviewAssortmentViewProps) {
  const { styles } = useThemedStyles(themedStyles);
  // Has to come before the test for an empty list: while the first answer is under way the list
  // can be empty, and would be shown as a failure.
  if (isLoading) {
    return (
      <SwimlaneLoader>
        <CategorySwimlaneLoaders loaders={4} />
      </SwimlaneLoader>
    );
  }
  // A shop always has categories: without any the question has failed.
  if (rootCategories.length === 0) return <FailureState isPage={false} onRetry={onRetry} />;
  return (
    <Swimlane
      title={title}
      buttonTitle={showAllButtonTitle}
      onPress={onPressShowAllButton}
      data={rootCategories}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <CategoryTile
          category={item}
          onPress={() => onSelectAssortment(item.id, item.name ?? '')}
        />
      )}
      containerStyle={styles.lane}
      scrollContainerStyle={styles.tiles}
    />
  );
});

/**
 * The picture is chosen in steps: the category's own icon, then the one for its type, and the
 * placeholder where it has neither icon nor type. The name takes three lines at most before
 * accessibleNumberOfLines adapts that number.
 */
function CategoryTile({ category, onPress }: { category: RootCategory; onPress: () => void }) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  const { name, categoryType, icon } = category;
  return (
    <PressableArea
      accessibilityRole="button"
      accessibilityLabel={name ?? undefined}
      onPress={onPress}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    >
      <View style={styles.circle}>
        <Icon
          source={icon ?? (categoryType ? getCategoryIcon(categoryType) : 'CategoryPlaceholder')}
          size={4 * theme.metrics.gridSize}
          color={theme.colors.colorNeutral600}
        />
      </View>
      {name && (
        <Text.Subtext medium numberOfLines={accessibleNumberOfLines(3)} style={styles.name}>
          {name}
        </Text.Subtext>
      )}
    </PressableArea>
  );
}

/**
 * The radius of 35 is half of 70, which makes the circle round. The skeletons in
 * CategorySwimlaneLoaders use the same 70 and 35, so change them together or the picture jumps in
 * size once loaded.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize }, spacing }) => ({
  lane: { marginVertical: spacing.m },
  tiles: { paddingHorizontal: spacing.s },
  tile: {
    alignItems: 'center',
    width: 13 * gridSize,
    minHeight: 18 * gridSize,
    marginHorizontal: spacing.xxs,
  },
  pressed: { opacity: 0.5 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 70,
    height: 70,
    borderRadius: 35,
    backgroundColor: colors.colorNeutral100,
  },
  name: { marginTop: spacing.s, textAlign: 'center' },
}));
