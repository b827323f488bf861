/*
 * Shows back and forward buttons for a partner's web view and keeps them in step with its history.
 * The navigation state comes in from the owner of the web view, and presses go out through goBack
 * and goForward, so no history is kept here. The device's back button takes the same path as the
 * one on the screen. Going back onto a sign-in page leaves the whole screen instead.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import type { WebViewNavigation } from 'react-native-webview';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { Text } from '@/ui/text/Text';
import { useBackButton } from '@/ui/useBackButton';

export type PartnerNavState = Pick<
  WebViewNavigation,
  'canGoBack' | 'canGoForward' | 'url' | 'navigationType'
>;

type Props = {
  partnerNavState: Partial<PartnerNavState>;
  goBack: () => void;
  goForward: () => void;
};

/** Leads through the partner's pages. */
export function PartnerNavButtons({ partnerNavState, goBack, goForward }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Before the first navigation event the state is empty, and both buttons start out disabled.
  const { canGoBack = false, canGoForward = false } = partnerNavState;
  // Returning true says that the press is dealt with, so the screen isn't closed as well while the
  // web view can still go back.
  useBackButton(canGoBack, () => {
    goBack();
    return true;
  });
  useLeaveAtSignIn(partnerNavState);
  return (
    <View style={styles.row}>
      <StepButton
        icon="FunctionalChevronBack"
        title={t('Shops.Partners.Webview.NavButtons.GoBack')}
        isEnabled={canGoBack}
        onPress={goBack}
        testID="partnerWebviewBackButton"
      />
      <StepButton
        icon="FunctionalChevronRight"
        title={t('Shops.Partners.Webview.NavButtons.GoForward')}
        isEnabled={canGoForward}
        onPress={goForward}
        testID="partnerWebviewForwardButton"
      />
    </View>
  );
}

/** Who goes back as far as the sign-in has left the shop. */
function useLeaveAtSignIn({ url, navigationType }: Partial<PartnerNavState>) {
  const navigation = useNavigation();
  // Both conditions count: a click that leads forward to a login address has another
  // navigationType and leaves the shop open, while a backforward step to it sets the flag. With
  // either value missing nothing happens.
  const hasLeft = navigationType?.includes('backforward') && url?.startsWith('https://login');
  // Navigating mustn't happen during render, so it waits for the effect; further events that leave
  // the flag set don't go back again.
  useEffect(() => {
    if (hasLeft) navigation.goBack();
  }, [hasLeft, navigation]);
}

type StepButtonProps = {
  icon: IconSource;
  title: string;
  isEnabled: boolean;
  onPress: () => void;
  testID: string;
};

function StepButton({ icon, title, isEnabled, onPress, testID }: StepButtonProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const color = isEnabled ? theme.colors.colorNeutral900 : theme.colors.colorNeutral500;
  return (
    <PressableArea
      fingerSized
      accessibilityRole="button"
      accessibilityLabel={title}
      accessibilityHint={title}
      accessibilityState={{ disabled: !isEnabled }}
      disabled={!isEnabled}
      onPress={onPress}
      testID={makeTestID(testID)}
      style={styles.button}
    >
      <Icon source={icon} size={25} color={color} />
      <Text.Subtext style={{ color }}>{title}</Text.Subtext>
    </PressableArea>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.xxl,
    paddingVertical: spacing.s,
    backgroundColor: colors.colorNeutral000,
  },
  button: { alignItems: 'center' },
}));
