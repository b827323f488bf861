/*
 * Asks for confirmation before a collection is emptied or deleted. Both go through ask, which
 * first has performOnline check the connection, then shows the alert, and starts the change when
 * the destructive button is pressed. The two kinds differ in their entry in QUESTIONS, in their
 * texts, and in what follows once the change has settled.
 */
import { useNavigation } from '@react-navigation/native';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { useTranslation } from '@/i18n/useTranslation';
import { useAlert } from '@/ui/alerts/useAlert';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { clearCollection, deleteCollection } from '../changes/collectionChanges';

/**
 * The keys are also part of the translation keys in ask, so a renamed one needs its texts renamed
 * as well.
 */
const QUESTIONS = {
  Empty: { change: clearCollection, topic: 'something went wrong when editing your collection' },
  Delete: { change: deleteCollection, topic: 'something went wrong when deleting your collection' },
} as const;

/** Emptying and deleting a collection: both need a connection, and ask first. */
export function useCollectionQuestions() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const showAlert = useAlert();
  const { closeBottomSheet } = useBottomSheetActions();
  const { performOnline } = useOfflineToast();

  function ask(kind: keyof typeof QUESTIONS, collectionId: string, onSettled?: () => void) {
    const { change, topic } = QUESTIONS[kind];
    // Only defined here: performOnline gets it as onSuccess, so the question doesn't come up
    // before that.
    const showQuestion = () =>
      showAlert({
        title: t(`Profile.Favorites.Detail.${kind}.AlertTitle`),
        description: t(`Profile.Favorites.Detail.${kind}.AlertBody`),
        buttons: [
          {
            text: t(`Profile.Favorites.Detail.${kind}.AlertPrimaryButton`),
            style: 'destructive',
            onPress() {
              // The catch stands before the then, so onSettled runs after a refusal as well as
              // after a success. Emptying passes none, and then(undefined) does nothing.
              const { answer } = change({ collectionId });
              // A refusal is told by itself.
              void answer.catch(() => undefined).then(onSettled);
            },
          },
          { text: t('Profile.Favorites.Detail.AlertSecondaryButton'), style: 'cancel' },
        ],
        tracking: { topic: 'list removal' },
      });
    performOnline<unknown>({
      onSuccess: showQuestion,
      onCancel: closeBottomSheet,
      toastInfo: {
        message: t(`errors:Profile.Favorites.ToastErrorMessage.${kind}`),
        tracking: { topic },
      },
    });
  }
  return {
    handleClearFavoritesCollection: (collectionId: string) => ask('Empty', collectionId),
    // Leaving waits until the change has settled, and by then another screen may be in front;
    // goBack would take that one away.
    handleDeleteFavoritesCollection: (collectionId: string) =>
      ask('Delete', collectionId, () => {
        // Who has left already stays where they are.
        if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
      }),
  };
}
