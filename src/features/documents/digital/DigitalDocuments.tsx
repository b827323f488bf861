/*
 * Draws the page that digital receipts and warranties share. The caller brings the sections, the
 * row renderer, the texts and the query state, and this code chooses between a spinner, a failure
 * with a retry, and the list with its count. Retrying, pulling down and focusing the screen go
 * through the same refetchByUser, which lets the page tell a refresh by the customer from one in
 * the background. An opening document is shown by a modal above the list, and the back button
 * there calls the caller's cancel function.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { isNo } from '@/app/cache/answer';
import { useRefreshByUser } from '@/app/cache/useRefreshByUser';
import { makeTestID } from '@/app/testing/testId';
import { DigitalPreferencesActiveBanner, useDigitalPreferences } from '@/features/privacy';
import { useTranslation } from '@/i18n/useTranslation';
import { Profiler } from '@/identity/tracing/Profiler';
import { useScreenFocusEvent } from '@/navigation/focus/useScreenEvents';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { RefreshControl } from '@/ui/keyboard/RefreshControl';
import { Divider } from '@/ui/lists/Divider';
import { ListItem } from '@/ui/lists/ListItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { Modal } from '@/ui/modals/Modal';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { Text } from '@/ui/text/Text';
import type { DocumentState } from './getDocumentState';
import type { DocumentSection } from './groupAndSortReceipts';

/**
 * The query state is mixed into the props, so a screen can spread what its data hook returns and
 * add the rest.
 */
type DigitalDocumentsProps<Document> = DocumentState & {
  name: 'receipts' | 'warranties';
  /**
   * A section whose title is an empty string is drawn without a header.
   */
  sections: DocumentSection<Document>[];
  /** Rows that remember what they were drawn for: the list draws all of them anew for each few more. */
  renderItem: (document: Document) => ReactElement;
  /** Such as "3 receipts", and in words for a screen reader. */
  count: { text: string; label: string };
  /**
   * Shown in place of the rows when the list has no sections; the count above it stays.
   */
  empty: { title: string; body: string };
  /** Customers who get paper are told that there is another way. */
  offersDigital: boolean;
  /** A document is on its way, or open. */
  isOpening: boolean;
  onCancelOpening: () => void;
};

/** What the shops have sent, section by section. */
export function DigitalDocuments<Document extends { id: string }>({
  name,
  sections,
  renderItem,
  count,
  empty,
  offersDigital,
  isOpening,
  onCancelOpening,
  isLoading,
  isRefetching,
  isFailed,
  refetch,
}: DigitalDocumentsProps<Document>) {
  const { styles } = useThemedStyles(themedStyles);
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(refetch);
  // Focus uses the customer's refresh rather than the bare refetch, so the cover below can appear
  // for it too.
  useScreenFocusEvent(() => void refetchByUser());

  // Just a page without sections is wrapped in Offline.State further down. Once there are sections
  // they are drawn as they are, so a lost connection doesn't take away what has been loaded.
  const isEmpty = sections.length === 0;
  // Used for the first load and inside the cover. The two belong to different branches of the
  // page, so the test ID is not on screen twice.
  const spinner = <ActivityIndicator testID={makeTestID(`${name}ScreenActivityIndicator`)} />;
  // The order matters: failure is asked for before the list is drawn, because a failed load has no
  // sections either and would otherwise look like a customer without documents.
  const page = isLoading ? (
    spinner
  ) : isFailed ? (
    <FailureState isPage={false} onRetry={refetchByUser} />
  ) : (
    <View style={styles.page}>
      <View style={COLUMN}>
        {offersDigital && <DigitalPreferencesBanner />}
        <ListItem bottomDivider accessible accessibilityLabel={count.label}>
          <Text.Subtext>{count.text}</Text.Subtext>
        </ListItem>
      </View>
      <SectionList
        sections={sections}
        keyExtractor={({ id }) => id}
        renderSectionHeader={({ section: { title } }) =>
          title ? <SectionHeader title={title} /> : null
        }
        renderItem={({ item }) => renderItem(item)}
        ListEmptyComponent={<EmptyState icon="ToolsReceipt" {...empty} />}
        refreshControl={<RefreshControl onRefresh={refetchByUser} />}
        stickySectionHeadersEnabled
        contentContainerStyle={styles.content}
        testID={makeTestID(`digital${name === 'receipts' ? 'Receipts' : 'Warranties'}SectionList`)}
      />
      {/* Above the list, which keeps its place meanwhile. */}
      {isRefetching && isRefetchingByUser && <View style={styles.cover}>{spinner}</View>}
      <Modal isVisible={isOpening} animationIn="fade" onBackButtonPress={onCancelOpening}>
        <ActivityIndicator />
      </Modal>
    </View>
  );
  // The page counts as interactive as soon as loading ends, also when it ends in a failure.
  return (
    <Profiler
      name={`DIGITAL_${name.toUpperCase()}_LIST`}
      interactive={!isLoading}
      updateProps={{ sections, isLoading }}
    >
      {isEmpty ? <Offline.State>{page}</Offline.State> : page}
    </Profiler>
  );
}

function DigitalPreferencesBanner() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { isPreferringDigital } = useDigitalPreferences({ withUserFeedback: true });
  // Anything that isNo does not take for a no draws nothing, and the dividers go with the banner.
  if (!isNo(isPreferringDigital)) return null;
  return (
    <>
      <Divider />
      <DigitalPreferencesActiveBanner
        title={t('Profile.ReceiptsAndWarranties.DigitalPreferencesBanner.Inactive.Title')}
        subtitle={t('Profile.ReceiptsAndWarranties.DigitalPreferencesBanner.Inactive.Subtitle')}
        onPress={() => navigation.navigate('PROFILE_DIGITAL_PREFERENCES')}
      />
      <Divider />
    </>
  );
}

/**
 * flexGrow lets the content fill the list's height when there are few rows or none. The cover has
 * the page's own background, so it hides the rows while the list stays mounted beneath it.
 */
const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { ...COLUMN, flexGrow: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: colors.colorNeutral000 },
}));
