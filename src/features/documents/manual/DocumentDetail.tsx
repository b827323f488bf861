/*
 * Draws the detail page of a document from a list of labelled facts, followed by whatever the
 * caller adds as children. The caller owns the query and passes in only its state and a way to
 * retry, so the page itself fetches nothing.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { DetailListItem } from '../files/DetailListItem';

/**
 * `testID` is also the React key of the row, so it must be unique within one list of facts.
 */
type Fact = {
  label: string;
  value?: string | null;
  /** Where it is read aloud differently. */
  spoken?: string;
  testID: string;
};

type DocumentDetailProps = {
  isLoading: boolean;
  isFailed: boolean;
  onRetry: () => unknown;
  facts: readonly Fact[];
  /** What comes with it. */
  children?: ReactNode;
};

/** What the customer has noted about a purchase. */
export function DocumentDetail({
  isLoading,
  isFailed,
  onRetry,
  facts,
  children,
}: DocumentDetailProps) {
  const { styles } = useThemedStyles(themedStyles);
  // Loading goes before failure: while a retry counts as loading, the indicator is shown even if
  // `isFailed` still holds.
  if (isLoading) return <ActivityIndicator />;
  if (isFailed) return <FailureState isPage={false} onRetry={onRetry} />;
  // A screen reader gets `spoken` if there is one, otherwise the value, and an empty text if both
  // are missing.
  return (
    <ScrollView
      testID={makeTestID('scrollView')}
      style={styles.page}
      contentContainerStyle={COLUMN}
    >
      {facts.map(({ label, value, spoken, testID }) => (
        <DetailListItem
          key={testID}
          title={label}
          subtitle={value}
          accessibilityValue={{ text: spoken ?? value ?? '' }}
          testID={testID}
        />
      ))}
      {children}
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
