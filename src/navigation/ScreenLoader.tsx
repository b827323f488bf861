import { HeaderShownContext } from '@react-navigation/elements';
import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useHasPassed } from '@/app/helpers/useHasPassed';
import { useReconnectionEffect } from '@/app/internet/useReconnectionEffect';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Header } from '@/ui/headers/Header';
import { Text } from '@/ui/text/Text';
import { NavHeader } from './header/NavHeader';

/** A screen that is there within this time appears without a flash of anything else. */
const PATIENCE = 250;

type ScreenLoaderProps = {
  /** Why the screen hasn't come: no connection, or a server that doesn't have it. */
  failure?: 'unreachable' | 'missing';
  onRetry: () => void;
  /** Where it isn't a screen of its own. */
  onBack?: () => void;
};

/** Stands where a screen will be, or offers to fetch it again. */
export function ScreenLoader({ failure, onRetry, onBack }: ScreenLoaderProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { t } = useTranslation();
  const hasHeader = useContext(HeaderShownContext);
  // What lies over the screens knows how to navigate as well, but has no place of its own to go back from.
  const isScreen = useContext(NavigationRouteContext) !== undefined;
  const isSlow = useHasPassed(PATIENCE);
  const isMissing = failure === 'missing';
  // By itself as well, when the connection is back.
  useReconnectionEffect(() => {
    if (failure === 'unreachable') onRetry();
  });

  return (
    <>
      {/* The screen that is still to come will bring the way back. */}
      {(failure || isSlow) && (
        <View style={styles.header}>
          {isScreen && !hasHeader && <NavHeader options={{}} divider={false} />}
          {!isScreen && onBack && <WayBack onPress={onBack} />}
        </View>
      )}
      <View style={styles.container}>
        {failure ? (
          <>
            <Icon
              source={isMissing ? 'FunctionalErrorCircle' : 'FunctionalNoConnection'}
              size={64}
              color={theme.colors.colorNeutral600}
            />
            <Text.Header5 style={styles.title}>
              {isMissing
                ? t('errors:GlobalErrorToast.GenericError.ToastErrorMessage')
                : t('errors:GlobalErrorScreen.NoInternet.HeroMessage')}
            </Text.Header5>
            {!isMissing && (
              <Text.Body style={styles.text}>
                {t('errors:GlobalErrorScreen.NoInternet.BodyCopy')}
              </Text.Body>
            )}
            <Button.Secondary
              title={t('errors:GlobalErrorScreen.GenericError.TertiaryButton')}
              onPress={onRetry}
            />
          </>
        ) : (
          isSlow && (
            <Icon.SpinnerAnimation>
              <Icon source="FunctionalLoading" size={32} color={theme.colors.colorPrimary500} />
            </Icon.SpinnerAnimation>
          )
        )}
      </View>
    </>
  );
}

/** A screen's own header would ask which screen it belongs to. */
function WayBack({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <Header isScreenHeader style={{ paddingTop: top }}>
      <Header.Row>
        <Header.BackButton
          backButtonIcon="FunctionalBack"
          accessibilityLabel={t('accessibility:navButtons.back')}
          onPress={onPress}
        />
      </Header.Row>
    </Header>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  // Above the rest, which it would push down when it comes.
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.m,
    padding: spacing.l,
    backgroundColor: colors.colorNeutral000,
  },
  title: { textAlign: 'center' },
  text: { textAlign: 'center', color: colors.colorNeutral700 },
}));
