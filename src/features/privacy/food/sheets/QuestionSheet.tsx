/*
 * Asks one of three yes-or-no questions in a bottom sheet. The question's name picks the texts,
 * the test ID and the look, and both buttons report through `onAnswer`. The sheet doesn't close
 * itself: that is left to whoever passes `onAnswer`.
 */
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button, DestructivePrimaryButton } from '@/ui/buttons/Button';
import { InfoBottomSheet } from '@/ui/sheets/InfoBottomSheet';

/**
 * `texts` is a prefix to which the sheet adds HeroMessage, BodyCopy, PrimaryButton and
 * TertiaryButton, so a new question needs all four translations. `as const` keeps the prefixes as
 * literal types, from which the full keys are put together.
 */
const QUESTIONS = {
  /** The last preference goes. */
  deleteConsents: {
    texts: 'Profile.ManageProfile.Preferences.DeleteConsentsSheet',
    acceptID: 'acceptButton',
    isWarning: true,
  },
  /** The last consent goes. */
  deletePreferences: {
    texts: 'Profile.ManageProfile.Preferences.DeletePreferencesSheet',
    acceptID: 'confirmButton',
    isWarning: true,
  },
  /** There is nothing yet that the consent could be about. */
  choosePreferences: {
    texts: 'Profile.Privacy.Consents.BottomSheet.FoodPreferences',
    acceptID: 'acceptButton',
    isWarning: false,
  },
} as const;

/**
 * Follows the keys above, so a new entry can be asked without touching this type.
 */
export type Question = keyof typeof QUESTIONS;

type Props = { question: Question; onAnswer: (isAccepted: boolean) => void };

export function QuestionSheet({ question, onAnswer }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { texts, acceptID, isWarning } = QUESTIONS[question];
  // Held under a capitalised name because JSX would take a lowercase one for a built-in element.
  const AcceptButton = isWarning ? DestructivePrimaryButton : Button.Primary;
  return (
    <InfoBottomSheet
      isWarning={isWarning}
      title={t(`${texts}.HeroMessage`)}
      description={t(`${texts}.BodyCopy`)}
      buttons={
        <>
          <AcceptButton
            testID={makeTestID(acceptID)}
            title={t(`${texts}.PrimaryButton`)}
            onPress={() => onAnswer(true)}
          />
          <Button.Tertiary
            testID={makeTestID('cancelButton')}
            title={t(`${texts}.TertiaryButton`)}
            titleStyle={styles.cancel}
            onPress={() => onAnswer(false)}
          />
        </>
      }
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  cancel: { color: colors.colorNeutral500 },
}));
