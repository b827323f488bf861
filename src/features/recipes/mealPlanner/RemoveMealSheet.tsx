import { View } from 'react-native';
import { useUndoableChange } from '@/app/cache/changes/useUndoableChange';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button, DestructivePrimaryButton } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { type ChangeableMeal, TRACKED_KINDS } from './changeableMeal';
import { removeMeal } from './mealChanges';
import { trackMealPlannerPopupAction, trackMealPlannerScreenAction } from './mealPlannerEvents';

type Props = { meal: ChangeableMeal; onClose: () => void };

/** Really? */
export function RemoveMealSheet({ meal: { id, kind, name }, onClose }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const remove = useUndoableChange(removeMeal);
  const buttonText = t(`Mealplanner.${kind}.Remove.Action`);
  const action = `remove ${TRACKED_KINDS[kind]}`;

  const trackAnswer = (eventName: string, popupActionName: string) =>
    trackMealPlannerPopupAction({
      eventName,
      popupName: `meal planner: ${action}`,
      popupActionName,
      popupActionDetails1: buttonText,
      popupType: 'confirmation request',
    });

  function confirm() {
    trackMealPlannerScreenAction({ interaction: `click: meal planner ${action}`, buttonText });
    trackAnswer('popup action', 'click: confirm');
    remove(
      { id, name },
      {
        text: t(`Mealplanner.${kind}.Remove.Success.Body`, { recipeName: name, title: name }),
        actionText: t(`Mealplanner.${kind}.Remove.Success.Revert`),
        tracking: {
          topic: kind === 'Recipe' ? 'revert remove mealplan meal' : 'revert remove text item',
        },
      },
    );
    onClose();
  }
  return (
    <View style={styles.sheet}>
      <Text.Header5 style={styles.text}>{t(`Mealplanner.${kind}.Remove.Title`)}</Text.Header5>
      {kind === 'Recipe' && (
        <Text.Body style={styles.text}>{t('Mealplanner.Recipe.Remove.Description')}</Text.Body>
      )}
      <View style={styles.buttons}>
        <DestructivePrimaryButton
          title={buttonText}
          testID={makeTestID(`remove${kind}`)}
          onPress={confirm}
        />
        <Button.Tertiary
          title={t(`Mealplanner.${kind}.Remove.Cancel`)}
          testID={makeTestID('cancel')}
          onPress={() => {
            trackAnswer('popup close', 'click: cancel');
            onClose();
          }}
        />
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  sheet: { gap: spacing.m, paddingVertical: spacing.m },
  text: { marginHorizontal: spacing.m, textAlign: 'center' },
  buttons: { marginHorizontal: spacing.m },
}));
