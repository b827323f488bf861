/*
 * Lets the customer switch single consents on and off and hands over the outcome in one go. The
 * switches change a local list of codes and nothing else; it reaches `onAnswer` when the primary
 * button is pressed. What was on at the start decides how the two buttons behave and what the
 * second one is called.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import type { Consent } from '../foodRules';

/**
 * An empty list and undefined are different answers: the first means that every consent has been
 * switched off, the second that nothing is to change.
 */
type Props = {
  consents: readonly Consent[];
  /** The codes of those that are on, or nothing when the customer leaves it at that. */
  onAnswer: (chosen: readonly string[] | undefined) => void;
};

/** What the preferences may be used for. Who has never agreed to anything can't apply nothing, only refuse. */
export function UpdateConsentsSheet({ consents, onAnswer }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Taken once, when the sheet is first drawn. If `consents` changes while it is open, the wording
  // of the buttons and the customer's switches stay as they are.
  const [before] = useState(() =>
    consents.flatMap(({ acceptStatus, consentCode }) => (acceptStatus ? [consentCode] : [])),
  );
  // Can start from the same array as `before`, because `toggle` builds a new one each time and
  // leaves the original alone.
  const [chosen, setChosen] = useState(before);
  // Judged by what was on at the start, not by the switches. Someone who had a on may switch it
  // off and apply the empty list; someone who had nothing on finds the primary button disabled
  // until a consent is chosen.
  const hasNeverAgreed = before.length === 0;
  // Works on the latest list rather than the one from the last render, so two quick presses both
  // count. From a, switching b on gives a and b; switching a off then leaves b.
  const toggle = (code: string, isOn: boolean) =>
    setChosen((codes) => (isOn ? [...codes, code] : codes.filter((each) => each !== code)));
  return (
    <View style={styles.sheet}>
      <Text.Header5 style={styles.title}>
        {t('Profile.ManageProfile.Preferences.ConsentUpdateSheet.HeroMessage')}
      </Text.Header5>
      {consents.map(({ consentCode, consentShortText, consentManageText }, index) => (
        <ListItem key={consentCode} accessible={false} topDivider={index > 0}>
          <ListItem.Content>
            <ListItem.Title>{consentShortText}</ListItem.Title>
            <ListItem.Subtitle style={styles.explanation}>{consentManageText}</ListItem.Subtitle>
          </ListItem.Content>
          <ListItem.Switch
            value={chosen.includes(consentCode)}
            onValueChange={(isOn) => toggle(consentCode, isOn)}
            accessibilityRole="checkbox"
            accessibilityLabel={consentShortText ?? ''}
            accessibilityState={{ checked: chosen.includes(consentCode) }}
          />
        </ListItem>
      ))}
      <View style={styles.buttons}>
        <Button.Primary
          testID={makeTestID('acceptButton')}
          title={t('Profile.ManageProfile.Preferences.ConsentUpdateSheet.PrimaryButton')}
          disabled={hasNeverAgreed && chosen.length === 0}
          onPress={() => onAnswer(chosen)}
        />
        <Button.Tertiary
          testID={makeTestID('cancelButton')}
          title={t(
            hasNeverAgreed
              ? 'Profile.ManageProfile.Preferences.ConsentUpdateSheet.TertiaryButton.Reject'
              : 'Profile.ManageProfile.Preferences.ConsentUpdateSheet.TertiaryButton.Cancel',
          )}
          titleStyle={hasNeverAgreed ? styles.refuse : styles.cancel}
          onPress={() => onAnswer(undefined)}
        />
      </View>
    </View>
  );
}

/**
 * `refuse` and `cancel` dress the same button: the error colour when nothing was on at the start,
 * the neutral one otherwise.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  sheet: { paddingTop: spacing.m },
  title: { paddingHorizontal: spacing.m, textAlign: 'center' },
  explanation: { color: colors.colorNeutral700 },
  buttons: { margin: spacing.m },
  refuse: { color: colors.errorForeground },
  cancel: { color: colors.colorNeutral500 },
}));
