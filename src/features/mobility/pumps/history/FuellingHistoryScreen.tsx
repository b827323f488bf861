/*
 * Lists the fuellings in sections by month. useFuelHistory supplies the sections and tells loading
 * and failure apart, and FuellingHistoryItem draws each row and leads to its details. Pressing the
 * header of a month passes its section to useDownloadFile, which offers the files in a bottom
 * sheet. A month without a title or without fuellings gets no header, and so no way to its files.
 */
import { SectionList } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import type { FuelHistorySection } from './fuelHistoryItem';
import { FuellingHistoryItem, getFuellingKey } from './FuellingHistoryItem';
import { useDownloadFile } from './useDownloadFile';
import { useFuelHistory } from './useFuelHistory';

/** Every fuelling, month by month, each month with its files. */
export function FuellingHistoryScreen() {
  const { styles } = useThemedStyles(themedStyles);
  // fuelHistory is an empty array until an answer comes, not undefined. The two flags therefore
  // have to be checked before the list is drawn, or loading and failure would look like a history
  // without fuellings.
  const { fuelHistory, isLoading, isError, refetch } = useFuelHistory();
  const { openDownloadOptions } = useDownloadFile();
  if (isLoading) return <ActivityIndicator />;
  if (isError) return <FailureState onRetry={refetch} />;
  return (
    <SectionList
      sections={fuelHistory}
      keyExtractor={getFuellingKey}
      renderSectionHeader={({ section }) =>
        section.title && section.data.length > 0 ? (
          <MonthHeader title={section.title} onPress={() => openDownloadOptions(section)} />
        ) : null
      }
      renderItem={({ item }) => <FuellingHistoryItem item={item} />}
      testID={makeTestID('fuelHistorySectionList')}
      style={styles.list}
      contentContainerStyle={COLUMN}
    />
  );
}

/**
 * The whole header is one button, and onPress comes with its section already bound, so the title
 * is all it needs to know of the month. The spoken label joins action and month: 'Download' and
 * 'May' become 'Download, May'.
 */
function MonthHeader({
  title,
  onPress,
}: Pick<FuelHistorySection, 'title'> & { onPress: () => void }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const download = t('Profile.Fuelling.History.Download');
  return (
    <PressableArea
      accessible
      accessibilityRole="button"
      accessibilityLabel={`${download}, ${title}`}
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <SectionHeader title={title} subtitle={download} subtitleStyle={styles.download} />
    </PressableArea>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  list: { flex: 1, backgroundColor: colors.colorNeutral000 },
  pressed: { opacity: 0.6 },
  download: { color: colors.colorNeutral500 },
}));
