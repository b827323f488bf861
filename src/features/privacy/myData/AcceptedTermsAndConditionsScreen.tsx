/*
 * Lists the terms and conditions that the customer has accepted, each with the date of acceptance,
 * and opens a document through its link. The data comes from the onboarding feature's hook; the
 * screen adds no request of its own. Loading, an empty result and the list are all rendered inside
 * Offline.State.
 */
import { FlatList } from 'react-native';
import { formatDate } from '@/app/dates/formatDate';
import { openUrl } from '@/app/links/openUrl';
import { useSetUserError } from '@/app/store/useUserError';
import { titleCase } from '@/app/text/casing';
import { makeTestID } from '@/app/testing/testId';
import { useAcceptedTermsAndConditions } from '@/features/onboarding';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { ListItem } from '@/ui/lists/ListItem';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import { Offline } from '@/ui/states/Offline';

/** The documents that the customer has agreed to. */
export function AcceptedTermsAndConditionsScreen() {
  return (
    <Offline.State>
      <AcceptedTerms />
    </Offline.State>
  );
}

function AcceptedTerms() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // The list is measured without a check for undefined further down, so the hook has to give an
  // array even when loading has failed.
  const { isLoading, isError, refetch, acceptedTermsAndConditions } =
    useAcceptedTermsAndConditions();
  if (isLoading) return <ActivityIndicator />;
  // Having accepted nothing and having failed to load look alike here, apart from the retry
  // button, which appears only after an error. If documents are present despite an error, they are
  // listed.
  if (acceptedTermsAndConditions.length === 0) {
    return (
      <EmptyState
        isPage
        title={t('Profile.Privacy.TermsAndConditions.EmptyState.HeroMessage')}
        body={t('Profile.Privacy.TermsAndConditions.EmptyState.BodyCopy')}
      >
        {isError && (
          <Button.Tertiary
            title={t('errors:GlobalErrorScreen.GenericError.TertiaryButton')}
            onPress={() => void refetch()}
          />
        )}
      </EmptyState>
    );
  }
  // The key joins code and version, so two accepted versions of one document count as separate
  // rows: code AB with versions 1 and 2 gives AB1 and AB2.
  return (
    <FlatList
      testID={makeTestID('termsAndConditionsScrollView')}
      data={acceptedTermsAndConditions}
      keyExtractor={({ tcCode, versionNumber }) => `${tcCode}${versionNumber}`}
      renderItem={({ item }) => <AcceptedDocument document={item} />}
      style={styles.list}
      contentContainerStyle={COLUMN}
    />
  );
}

/**
 * Derived from the hook's result, so the row follows whatever shape the hook returns.
 */
type Document = ReturnType<
  typeof useAcceptedTermsAndConditions
>['acceptedTermsAndConditions'][number];

/**
 * One row of the list. It can be pressed even without a link, in which case it explains itself
 * with an error message; the missing chevron is the visible hint.
 */
function AcceptedDocument({ document }: { document: Document }) {
  const { t } = useTranslation();
  const setUserError = useSetUserError();
  // It is also part of the sentence that customers agree to.
  const title = titleCase(document.title || document.tcCode || '');
  const open = () => {
    // The return ends the function here, so the error below is raised only for a missing or empty
    // URL.
    if (document.URL) return void openUrl(document.URL);
    // Nothing was thrown, so the error is an empty object; the message is for the customer and the
    // topic for tracking.
    setUserError({
      error: {},
      message: t('errors:Profile.Privacy.AcceptedTermsAndConditions.EmptyUrl'),
      tracking: { topic: 'Selected terms & conditions document is currently unavailable' },
    });
  };
  // Screen readers get the title as label and the date as value, in a format meant for them, while
  // the subtitle shows it as day, full month and year.
  return (
    <ListItem
      bottomDivider
      accessibilityRole="link"
      accessibilityLabel={title}
      accessibilityValue={{ text: formatDate(document.acceptDate, { accessible: true }) }}
      onPress={open}
    >
      <ListItem.Content>
        <ListItem.Title>{title}</ListItem.Title>
        <ListItem.Subtitle>
          {formatDate(document.acceptDate, { format: 'dd MMMM yyyy' })}
        </ListItem.Subtitle>
      </ListItem.Content>
      {document.URL && <ListItem.Chevron source="FunctionalExternalLink" />}
    </ListItem>
  );
}

/**
 * The column limits are applied to the content and not here, so the background covers the full
 * width of the list.
 */
const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  list: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
