import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { makeTestID } from '@/app/testing/testId';
import { useEmailStatus } from '@/features/profile';
import { RichTranslation } from '@/i18n/RichTranslation';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useKeptState } from '@/navigation/useKeptState';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { BoxedDigitsFormInput } from '@/ui/forms/BoxedDigitsFormInput';
import { KeyboardAwareScrollView } from '@/ui/keyboard/KeyboardAwareScrollView';
import { DISMISS_KEYBOARD_ON_DRAG } from '@/ui/keyboard/scrollSettings';
import { Offline } from '@/ui/states/Offline';
import { Text } from '@/ui/text/Text';
import { useToast } from '@/ui/toasts/useToast';

const CODE_LENGTH = 6;

type Props = {
  /** Lets the server send a code by e-mail. Answers whether it will. */
  onSendVerificationCode: () => Promise<unknown>;
  /** Gets each complete code, but the one that is known to be wrong only once. Answers whether it was accepted. */
  onChangeOneTimeCode: (code: string) => Promise<boolean>;
  /** The customer corrects a wrong code. */
  onResetError: () => void;
  /** What is wrong with the code; empty when nothing is. */
  error: string;
  isLoading: boolean;
};

/** The customer proves to be the owner of the account with a code that comes by e-mail. */
export function RequestVerificationCode({ onSendVerificationCode, ...props }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Both outlive a moment without a connection, and the step a page that is loaded again: the mailed code still counts.
  const [isRequested, setIsRequested] = useKeptState('code is requested', false);
  const [code, setCode] = useState('');
  const { email } = useEmailStatus();
  const step = isRequested ? 'EnterVerificationCode' : 'GetVerificationCode';

  const requestCode = () => {
    trackRequest();
    setIsRequested(true);
    return onSendVerificationCode();
  };
  return (
    <Offline.State>
      <KeyboardAwareScrollView
        keyboardDismissMode={DISMISS_KEYBOARD_ON_DRAG}
        style={styles.page}
        contentContainerStyle={styles.content}
        testID={makeTestID('requestVerificationCodeScrollView')}
      >
        <Text.Header3>{t(`Profile.SecureDevice.${step}.HeroMessage`)}</Text.Header3>
        {email && (
          <Text.Body style={styles.body}>
            <RichTranslation
              textKey={`Profile.SecureDevice.${step}.BodyText`}
              values={{ email }}
              slots={[<Text.Body key="email" medium />]}
            />
          </Text.Body>
        )}
        {isRequested ? (
          <CodeEntry {...props} {...{ code, setCode, requestCode }} />
        ) : (
          <Button.Primary
            title={t('Profile.SecureDevice.GetVerificationCode.PrimaryButton')}
            onPress={() => void requestCode()}
            testID={makeTestID('getVerificationCodeButton')}
          />
        )}
      </KeyboardAwareScrollView>
    </Offline.State>
  );
}

type CodeEntryProps = Omit<Props, 'onSendVerificationCode'> & {
  code: string;
  setCode: (code: string) => void;
  requestCode: () => Promise<unknown>;
};

function CodeEntry({
  code,
  setCode,
  requestCode,
  onChangeOneTimeCode,
  onResetError,
  error,
  isLoading,
}: CodeEntryProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { showToast } = useToast();
  const hasError = error !== '';
  /** Nobody could say whether it is right. The message about that is soon gone. */
  const [isUnanswered, setIsUnanswered] = useState(false);

  const check = async (text: string) => setIsUnanswered(!(await onChangeOneTimeCode(text)));

  const changeCode = (text: string) => {
    setCode(text);
    setIsUnanswered(false);
    // The code of a new mail is pasted over the wrong one.
    const isStillWrong = hasError && text === code;
    if (hasError && !isStillWrong) onResetError();
    if (text.length === CODE_LENGTH && !isStillWrong) void check(text);
  };
  // A second mail would make the code of the first worthless.
  const resend = useOneAtATime(async () => {
    Keyboard.dismiss();
    // The next mail makes it worthless, and what was said of it.
    changeCode('');
    const isSent = await requestCode();
    trackRequest();
    if (!isSent) return;
    showToast({
      text: t('Profile.SecureDevice.MailResent'),
      tracking: { topic: 'verification mail has been resent' },
    });
  });
  return (
    <View style={styles.entry}>
      <BoxedDigitsFormInput
        codeLength={CODE_LENGTH}
        value={code}
        onChangeText={changeCode}
        isError={hasError}
        opensKeyboard
        accessibilityLabel={t('Profile.SecureDevice.EnterVerificationCode.HeroMessage')}
      />
      {hasError && (
        <Text.Subtext role="alert" style={styles.error}>
          {error}
        </Text.Subtext>
      )}
      {isUnanswered && code.length === CODE_LENGTH && !hasError && !isLoading && (
        <Button.Primary
          title={t('errors:GlobalErrorScreen.GenericError.TertiaryButton')}
          onPress={() => void check(code)}
        />
      )}
      <Button.Tertiary
        title={t('Profile.SecureDevice.EnterVerificationCode.TertiaryButton.ResendEmail')}
        loading={isLoading}
        onPress={() => void resend()}
        testID={makeTestID('resendButton')}
      />
    </View>
  );
}

const trackRequest = () =>
  Analytics.trackEvent({
    event_name: 'interaction',
    interaction_name: 'click: send verification code email',
  });

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  // The boxes of the code are grey.
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { gap: spacing.m, padding: spacing.m },
  body: { color: colors.colorNeutral800 },
  entry: { gap: spacing.m },
  error: { textAlign: 'center', color: colors.errorForeground },
}));
