import { SectionList } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { RecipesListContentLoader } from '../tiles/RecipeTileLoaders';
import { MealplanItem } from './MealplanItem';
import { useMealplanHistory } from './useMealplanHistory';

const TITLES = {
  pastWeek: 'Mealplanner.History.LastWeek',
  pastMonth: 'Mealplanner.History.LastMonth',
  moreThanMonth: 'Mealplanner.History.MoreThanMonth',
} as const;

/** What was for dinner. */
export function MealplannerHistoryScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { isPending, hasFailed, refetch, sections } = useMealplanHistory();
  if (isPending) {
    return (
      <Offline.State>
        <RecipesListContentLoader />
      </Offline.State>
    );
  }
  if (hasFailed) return <FailureState onRetry={refetch} />;
  if (sections.length === 0) {
    return (
      <EmptyState
        icon="ToolsRecipes"
        title={t('Mealplanner.History.Empty.Title')}
        body={t('Mealplanner.History.Empty.Description')}
      />
    );
  }
  return (
    <SectionList
      sections={sections}
      keyExtractor={({ id }) => id}
      renderSectionHeader={({ section }) => <SectionHeader title={t(TITLES[section.type])} />}
      renderItem={({ item }) => <MealplanItem meal={item} canEdit={false} />}
      testID={makeTestID('mealplanHistorySectionList')}
      style={styles.list}
      contentContainerStyle={COLUMN}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  list: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
