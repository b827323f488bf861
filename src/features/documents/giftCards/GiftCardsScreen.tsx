/*
 * Lists the gift cards in a valid and an invalid section, and offers to add one. `useGiftCards`
 * delivers both groups along with whether they are known, and the screen goes through failure,
 * loading, empty and list in that order. The action for adding is made once in `useAddButton` and
 * shared by the header and the empty state.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import { SectionList } from 'react-native';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavButtons } from '@/navigation/header/useNavHeader';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import { Offline } from '@/ui/states/Offline';
import { GiftCardItem } from './GiftCardItem';
import { GiftCardsFailure } from './GiftCardsFailure';
import { useGiftCards } from './useGiftCards';

/** The gift cards of the account: those that still pay, then the others. */
export function GiftCardsScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Has to stay above the early returns: hooks must run in every render, and the button is thus
  // there during loading and failure too.
  const addGiftCard = useAddButton();
  const { validGiftCards, invalidGiftCards, isKnown, isError, refetch } = useGiftCards();

  // An error counts just as long as no cards are known. If a later refresh fails, the list stays.
  if (!isKnown && isError) return <GiftCardsFailure onRetry={refetch} />;
  if (!isKnown) {
    return (
      <Offline.State>
        <ActivityIndicator testID={makeTestID('giftCardsScreenActivityIndicator')} />
      </Offline.State>
    );
  }
  // Sections without cards drop out, header and all: 2 valid cards and no invalid ones give one
  // section. `as const` keeps the types narrow enough for the `sectionType` of the row.
  const sections = [
    {
      type: 'valid' as const,
      title: t('Profile.GiftCards.Overview.Valid'),
      data: validGiftCards,
    },
    {
      type: 'invalid' as const,
      title: t('Profile.GiftCards.Overview.Invalid'),
      data: invalidGiftCards,
    },
  ].filter(({ data }) => data.length > 0);
  // Reached when the cards are known, so no sections means that the account has none, not that
  // they are still to come.
  if (sections.length === 0) return <NothingYet onAdd={addGiftCard} />;
  return (
    <SectionList
      sections={sections}
      keyExtractor={({ id }) => id}
      renderSectionHeader={({ section }) => <SectionHeader title={section.title} />}
      renderItem={({ item, section }) => (
        <GiftCardItem giftCard={item} sectionType={section.type} />
      )}
      stickySectionHeadersEnabled={false}
      style={styles.list}
      contentContainerStyle={COLUMN}
      testID={makeTestID('giftCardsSectionList')}
    />
  );
}

/** In the header, whatever the screen shows. Gives what it does, for who has no card yet. */
function useAddButton() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { performOnline } = useOfflineToast();
  // Kept the same between renders, because `buttons` depends on it and would otherwise be a new
  // array each time.
  const addGiftCard = useCallback(
    () =>
      performOnline({
        // The modal is opened from this callback and not directly, which leaves it to
        // `performOnline` whether it opens.
        onSuccess: () =>
          navigation.navigate('MODAL_NAVIGATOR', { screen: 'MODAL_ADD_GIFT_CARD_NAVIGATOR' }),
        toastInfo: {
          message: t('errors:Profile.GiftCards.ToastErrorMessage.Add'),
          tracking: { topic: 'something went wrong when adding your giftcard' },
        },
      }),
    [navigation, performOnline, t],
  );
  // The button is an icon without text, so its label for screen readers has to be given here.
  const buttons = useMemo(
    () => [
      {
        icon: 'FunctionalPlus' as const,
        accessibilityLabel: t(
          'accessibility:Profile.GiftCards.Overview.NavButton.AccessibilityLabel',
        ),
        action: addGiftCard,
      },
    ],
    [addGiftCard, t],
  );
  useNavButtons(buttons);
  return addGiftCard;
}

/**
 * Gets the same action as the header's button, so adding a first card takes the same path through
 * `performOnline`.
 */
function NothingYet({ onAdd }: { onAdd: () => void }) {
  const { t } = useTranslation();
  return (
    <Offline.State>
      <EmptyState
        icon="ToolsGiftcards"
        title={t('Profile.GiftCards.Overview.EmptyState.HeroMessage')}
        body={t('Profile.GiftCards.Overview.EmptyState.BodyCopy')}
      >
        <Button.Tertiary
          title={t('Profile.GiftCards.Overview.EmptyState.TertiaryButton')}
          onPress={onAdd}
          testID={makeTestID('addGiftCardButton')}
        />
      </EmptyState>
    </Offline.State>
  );
}

/**
 * The background belongs to the list itself, while `COLUMN` shapes its content.
 */
const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  list: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
