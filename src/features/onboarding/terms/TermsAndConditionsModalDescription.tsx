/*
 * Renders one centred paragraph of terms copy in one of three wordings, chosen by two flags from
 * the caller. Someone unregistered gets the whole text as a link to the privacy policy, whose
 * address comes from remote configuration. A registered user gets plain text instead. Both
 * branches carry the same test ID, so a test finds the paragraph whichever one is drawn.
 */
import { useRemoteConfigStringValue } from '@/app/configuration/remoteTexts';
import { openUrl } from '@/app/links/openUrl';
import { makeTestID } from '@/app/testing/testId';
import { RichTranslation } from '@/i18n/RichTranslation';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

type Props = { isRegisteredUser: boolean; hasAcceptedTermsAndConditionsBefore: boolean };

export function TermsAndConditionsModalDescription({
  isRegisteredUser,
  hasAcceptedTermsAndConditionsBefore,
}: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Read ahead of the branch although only the link uses it: hooks must run in the same order on
  // each render, even if isRegisteredUser changes.
  const privacyPolicyUrl = useRemoteConfigStringValue('privacyPolicyUrl');
  const testID = makeTestID('termsAndConditionsBottomSheetDescription');
  // Registration outranks the other flag: an unregistered user with an earlier acceptance still
  // gets the link, not the update text.
  if (!isRegisteredUser) {
    return (
      <Text.Body
        accessibilityRole="link"
        testID={testID}
        onPress={() => void openUrl(privacyPolicyUrl)}
        style={styles.description}
      >
        <RichTranslation
          textKey="GlobalComponents.TermsAndConditions.BodyCopy.UnregisteredUser"
          slots={[<Text.Body key="statement" style={styles.statement} />]}
        />
      </Text.Body>
    );
  }
  return (
    <Text.Body testID={testID} style={styles.description}>
      {hasAcceptedTermsAndConditionsBefore
        ? t('GlobalComponents.TermsAndConditions.BodyCopy.Update')
        : t('GlobalComponents.TermsAndConditions.BodyCopy.New')}
    </Text.Body>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  description: { textAlign: 'center', color: colors.colorNeutral800 },
  statement: { color: colors.colorNeutral800, textDecorationLine: 'underline' },
}));
