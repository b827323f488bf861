/*
 * Shows the receipts or warranties that a customer keeps by hand as a sectioned list that loads
 * further pages as it is scrolled. The caller owns the query and the grouping: it passes the state
 * of the pages, the finished sections and a way to draw a row. The kind picks the icon, the edit
 * screen, the tracking topic, the texts and the test ids. From the state of the pages follows one
 * of three views: an indicator, a failure with a retry, or the list with its button for adding.
 */
import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import type { ReactElement } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useLoginEffect } from '@/identity/session/useLoginEffect';
import { Profiler } from '@/identity/tracing/Profiler';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { RefreshControl } from '@/ui/keyboard/RefreshControl';
import { FABSectionList } from '@/ui/lists/FABSectionList';
import { NextPageFooter } from '@/ui/lists/NextPageFooter';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import type { DocumentSection } from '../digital/groupAndSortReceipts';

/**
 * `as const` keeps the names as literal types, so that icons and screen names can be checked where
 * they are used. The keys are also part of the translation keys below, so renaming one changes the
 * texts that are looked up.
 */
const KINDS = {
  Receipts: {
    icon: 'ToolsReceipt',
    editScreen: 'MODAL_MANUAL_RECEIPT_DETAIL_EDIT_SCREEN',
    topic: 'something went wrong when creating your receipt',
  },
  Warranties: {
    icon: 'ToolsWarranties',
    editScreen: 'MODAL_MANUAL_WARRANTY_DETAIL_EDIT_SCREEN',
    topic: 'something went wrong when creating your warranty',
  },
} as const;

type Pages = Pick<
  UseInfiniteQueryResult,
  | 'fetchNextPage'
  | 'hasNextPage'
  | 'isFetchingNextPage'
  | 'isFetchNextPageError'
  | 'isLoading'
  | 'isLoadingError'
> & { refetch: UseInfiniteQueryResult['refetch'] };

type ManualDocumentsProps<Document> = {
  kind: keyof typeof KINDS;
  pages: Pages;
  /**
   * The sections are drawn in the order in which they come, and one without a title gets no
   * header.
   */
  sections: DocumentSection<Document>[];
  /** Rows that remember what they were drawn for: the list draws all of them anew for each few more. */
  renderItem: (document: Document) => ReactElement;
};

/** What the customer keeps by hand, section by section, and the way to add to it. */
export function ManualDocuments<Document extends { id: string }>({
  kind,
  pages,
  sections,
  renderItem,
}: ManualDocumentsProps<Document>) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { performOnline } = useOfflineToast();
  const { icon, editScreen, topic } = KINDS[kind];
  // Used for test ids only: "Receipts" gives "receiptsSectionList" for the list.
  const name = kind.toLowerCase();
  const { isLoading, isLoadingError, fetchNextPage } = pages;
  // Without `cancelRefetch: false`, TanStack Query would cancel a fetch that is already running
  // and start over. This way a pull to refresh joins the running one.
  const refetch = () => pages.refetch({ cancelRefetch: false });
  // The same holds here: asking for a further page doesn't break off a refetch that is under way.
  const fetchMore = () => fetchNextPage({ cancelRefetch: false });
  useLoginEffect(() => void refetch());

  // The edit screen opens only through the success callback of `performOnline`. The message and
  // topic for the toast are those of this kind.
  const add = () =>
    performOnline({
      onSuccess: () => navigation.navigate('MODAL_NAVIGATOR', { screen: editScreen }),
      toastInfo: {
        message: t(`errors:Profile.${kind}.ToastErrorMessage.Create`),
        tracking: { topic },
      },
    });

  // `isLoadingError` holds only if the first load failed. When a later refetch fails, the
  // documents that were already loaded stay on the screen.
  const page = isLoading ? (
    <ActivityIndicator testID={makeTestID(`${name}ScreenActivityIndicator`)} />
  ) : isLoadingError ? (
    <FailureState isPage={false} onRetry={refetch} />
  ) : (
    <FABSectionList<Document, DocumentSection<Document>>
      sections={sections}
      keyExtractor={({ id }) => id}
      renderSectionHeader={({ section: { title } }) =>
        title ? <SectionHeader title={title} /> : null
      }
      renderItem={({ item }) => renderItem(item)}
      ListEmptyComponent={
        <EmptyState
          icon={icon}
          title={t(`Profile.${kind}.Overview.EmptyState.HeroMessage`)}
          body={t(`Profile.${kind}.Overview.EmptyState.BodyCopy`)}
        />
      }
      ListFooterComponent={
        <NextPageFooter
          isFetching={pages.isFetchingNextPage}
          hasFailed={pages.isFetchNextPageError}
          onRetry={fetchMore}
        />
      }
      onEndReached={() => {
        // The end can be reached again while a page is still on its way, hence the check for a
        // running fetch. After a failed page scrolling doesn't try again by itself: the retry in
        // the footer does that.
        if (pages.hasNextPage && !pages.isFetchingNextPage && !pages.isFetchNextPageError)
          void fetchMore();
      }}
      refreshControl={<RefreshControl onRefresh={refetch} />}
      bounces={false}
      stickySectionHeadersEnabled
      style={sections.length > 0 ? styles.list : styles.emptyList}
      fabIcon="FunctionalPlus"
      fabText={t(`Profile.${kind}.Overview.FloatingButton`)}
      fabOnPress={add}
      testID={makeTestID(`${name}SectionList`)}
    />
  );
  // The offline state wraps the page only while there are no sections. Documents that were loaded
  // before stay readable without a connection.
  return (
    <Profiler
      name={`MANUAL_${kind.toUpperCase()}_LIST`}
      interactive={!isLoading}
      updateProps={{ sections, isLoading }}
    >
      {sections.length === 0 ? <Offline.State>{page}</Offline.State> : page}
    </Profiler>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  list: { backgroundColor: colors.colorNeutral000 },
  emptyList: { backgroundColor: colors.colorNeutral100 },
}));
