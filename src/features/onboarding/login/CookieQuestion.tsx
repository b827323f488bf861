import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { InternetStatus, useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import type { CookiePolicy } from '@/identity/consent/cookieMap';
import useCookieConsents from '@/identity/consent/useCookieConsents';
import { useCookieActions, useIsCookieConsentsAccepted } from '@/identity/consent/useCookies';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { StandingSheet } from '@/ui/sheets/StandingSheet';
import { useBottomSheetState } from '@/ui/sheets/useBottomSheetState';
import { Text } from '@/ui/text/Text';

/** An answer waits no longer than that for the list of what it is about. */
const LONGEST_WAIT = 4_000;

/** Due whenever the login screen shows and no choice has been made. Other sheets, such as news of an update, go first. */
export function useIsCookieQuestionDue(): boolean {
  const isFocused = useIsFocused();
  const isOffline = useInternetStatus().internetStatus === InternetStatus.Offline;
  const hasChosen = useIsCookieConsentsAccepted();
  const { isOpen: isOtherSheetOpen } = useBottomSheetState();
  return isFocused && !isOffline && !hasChosen && !isOtherSheetOpen;
}

/** Part of the login screen's first drawing, so that nothing moves under the finger. */
export function CookieQuestion({ isDue }: { isDue: boolean }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { acceptAllCookieConsents, acceptOnlyNecessaryCookieConsents } = useCookieActions();
  const { answer, give } = useAnswer();
  return (
    <StandingSheet isOpen={isDue}>
      <View style={styles.sheet}>
        <View style={styles.texts}>
          <Text.Header4 style={styles.centred}>
            {t('Onboarding.CookieSettings.CookieConsentsModal.HeroMessage')}
          </Text.Header4>
          <Text.Body style={[styles.centred, styles.body]}>
            {t('Onboarding.CookieSettings.CookieConsentsModal.BodyCopy')}
          </Text.Body>
        </View>
        <Button.Primary
          title={t('Onboarding.CookieSettings.CookieConsentsModal.PrimaryButton')}
          testID={makeTestID('acceptAllCookieConsentsButton')}
          loading={answer === acceptAllCookieConsents}
          onPress={() => give(acceptAllCookieConsents)}
        />
        <Button.Secondary
          title={t('Onboarding.CookieSettings.CookieConsentsModal.SecondaryButton')}
          testID={makeTestID('acceptNecessaryCookieConsentsButton')}
          loading={answer === acceptOnlyNecessaryCookieConsents}
          onPress={() => give(acceptOnlyNecessaryCookieConsents)}
        />
        <Button.Tertiary
          title={t('Onboarding.CookieSettings.CookieConsentsModal.TertiaryButton')}
          testID={makeTestID('onCheckSettingsButton')}
          titleStyle={styles.muted}
          onPress={() => navigation.navigate('COOKIE_SETTINGS')}
        />
      </View>
    </StandingSheet>
  );
}

type Answer = (policies: readonly CookiePolicy[]) => void;

/** Who is quick answers before the list of what there is to decide on has come: the answer then waits for it. */
function useAnswer() {
  const { policies, isLoading } = useCookieConsents({ withUserFeedback: false });
  const [answer, setAnswer] = useState<Answer>();
  const [isPatient, setIsPatient] = useState(true);
  useEffect(() => {
    if (!answer) return;
    if (!isLoading || !isPatient) return answer(policies);
    const timer = setTimeout(() => setIsPatient(false), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [answer, isLoading, isPatient, policies]);
  return { answer, give: (given: Answer) => setAnswer(() => given) };
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  sheet: { gap: spacing.s, padding: spacing.l, paddingBottom: spacing.m },
  texts: { gap: spacing.s, marginBottom: spacing.m },
  centred: { textAlign: 'center' },
  body: { color: colors.colorNeutral700 },
  muted: { color: colors.colorNeutral700 },
}));
