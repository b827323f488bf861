import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';
import { useClearUserErrors } from '@/app/store/useUserError';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { FontStyles } from '@/theme/fontStyles';
import { useDarkStatusBar } from '@/theme/statusBar';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Offline } from '@/ui/states/Offline';
import { Text } from '@/ui/text/Text';
import { drawLater } from '@/ui/drawLater';
import { CookieQuestion, useIsCookieQuestionDue } from './CookieQuestion';
import { DebugWidgetSlot } from './DebugWidgetSlot';
import { LoginScreenImage } from './LoginScreenImage';
import { SigningIn } from './SigningIn';
import { useLoginScreen } from './useLoginScreen';

const TemporaryQRCode = drawLater(() =>
  import('../loyaltyCode/LoginQRCodeButton').then((file) => file.LoginQRCodeButton.Temporary),
);

/** Where every customer begins, and where one who signed in without deciding about cookies stays. */
export function LoginScreen() {
  const { styles } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const { isLoading, auth, qrCode } = useLoginScreen();
  const isAsked = useIsCookieQuestionDue();
  if (isLoading) return <SigningIn loadingStep="Login" />;

  const { temporaryQRCode } = qrCode;
  return (
    <Offline.Blocking>
      <ScrollView
        showsVerticalScrollIndicator={false}
        accessibilityElementsHidden={isAsked}
        importantForAccessibility={isAsked ? 'no-hide-descendants' : 'auto'}
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        <Hero imageURI={temporaryQRCode?.backgroundImage} />
        <View style={[styles.panel, { paddingBottom: Math.max(bottom, PANEL_END) }]}>
          <PanelEdge />
          {temporaryQRCode?.enableButton && (
            <View style={styles.temporaryCode}>
              <TemporaryQRCode qrCodeURL={temporaryQRCode.qrCodeURL} />
            </View>
          )}
          <WaysIn {...auth} />
        </View>
      </ScrollView>
      <CookieQuestion isDue={isAsked} />
    </Offline.Blocking>
  );
}

/** The picture reaches up under the status bar. */
function Hero(props: ComponentProps<typeof LoginScreenImage>) {
  const { styles } = useThemedStyles(themedStyles);
  useDarkStatusBar({ isTranslucent: true });
  return (
    <View style={styles.hero}>
      <LoginScreenImage {...props} />
      <View style={styles.debugWidget}>
        <DebugWidgetSlot />
      </View>
    </View>
  );
}

/** The panel ends in an arc that lies over the picture. */
function PanelEdge() {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <Svg aria-hidden viewBox="0 0 100 10" preserveAspectRatio="none" style={styles.edge}>
      <Path d="M0 10Q50-10 100 10Z" fill={theme.colors.colorNeutral000} />
    </Svg>
  );
}

type Auth = ReturnType<typeof useLoginScreen>['auth'];

function WaysIn({ login, register, tryTheApp, isTryingTheApp }: Auth) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const clearErrors = useClearUserErrors();
  /** What failed before has nothing to do with what comes now. */
  const afresh = (start: () => unknown) => async () => {
    clearErrors();
    await start();
  };
  return (
    <View style={styles.ways}>
      <Text.Header3 aria-level={1} style={styles.title}>
        {t('Onboarding.Authentication.HeroMessage.WelcomeToYelto')}
      </Text.Header3>
      <Button.Primary
        title={t('Onboarding.Authentication.PrimaryButton')}
        testID={makeTestID('loginButton')}
        onPress={afresh(login)}
      />
      <Button.Secondary
        title={t('Onboarding.Authentication.SecondaryButton')}
        testID={makeTestID('registerButton')}
        onPress={afresh(register)}
      />
      <Button.Tertiary
        title={t('Onboarding.Authentication.TertiaryButton')}
        testID={makeTestID('tryTheAppButton')}
        titleStyle={styles.muted}
        loading={isTryingTheApp}
        onPress={afresh(tryTheApp)}
      />
      <Button.Tertiary
        title={t('Onboarding.Authentication.Help.Button.Title')}
        testID={makeTestID('helpButton')}
        iconSource="FunctionalQuestionCircle"
        iconSize={theme.spacing.m}
        iconColor={theme.colors.colorNeutral600}
        titleStyle={[styles.muted, styles.helpTitle]}
        buttonStyle={styles.help}
        onPress={() => navigation.navigate('PROFILE_CUSTOMERSERVICES')}
      />
    </View>
  );
}

const EDGE = 20;
const PANEL_END = 24;

const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize }, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { flexGrow: 1 },
  hero: { flexGrow: 1, minHeight: gridSize * 28 },
  debugWidget: { position: 'absolute', bottom: EDGE, left: spacing.m },
  panel: { backgroundColor: colors.colorNeutral000 },
  edge: { position: 'absolute', top: -EDGE, width: '100%', height: EDGE + 1 },
  temporaryCode: { position: 'absolute', top: -2 * EDGE, right: spacing.m, zIndex: 1 },
  ways: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: gridSize * 60,
    gap: spacing.s,
    paddingHorizontal: spacing.l,
  },
  title: { marginVertical: spacing.m, textAlign: 'center' },
  muted: { color: colors.colorNeutral700 },
  help: { borderWidth: 1, borderColor: colors.colorNeutral200, paddingVertical: spacing.s },
  helpTitle: FontStyles.fontStyleSubtext,
}));
