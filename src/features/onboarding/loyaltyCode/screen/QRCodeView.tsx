/*
 * Draws one of three states from its props: a spinner while loading, an empty state when there is
 * no code to draw, or the code with the name above it and the number below. It fetches nothing
 * itself: the caller owns the record and passes in the function that asks for it again. Loading is
 * checked first, so a code counts as missing only once loading has ended.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import { Text } from '@/ui/text/Text';
import { QRCodeNumber } from '../components/QRCodeNumber';
import { YeltoQRCode } from '../components/YeltoQRCode';
import type { QRCodeRecord } from '../domain/validity';

type Props = {
  firstName?: string | null;
  /**
   * Null also stands for a record that was fetched but is no longer valid: useYeltoQRCode hands on
   * both cases alike.
   */
  qrCode: QRCodeRecord | null;
  isLoading: boolean;
  isDisabled?: boolean;
  /**
   * The retry button spins until this promise resolves; the value it resolves to is ignored.
   */
  onRetry: () => Promise<unknown>;
};

export function QRCodeView({ firstName, qrCode, isLoading, isDisabled, onRetry }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  if (isLoading) {
    return (
      <View style={[styles.view, styles.loading]}>
        <ActivityIndicator accessibilityLabel={t('accessibility:QRCode.AccessibilityLabel')} />
      </View>
    );
  }
  // A record without a URL, or with an empty one, counts as no code, even if it has a number.
  if (!qrCode?.qrCodeUrl) return <NoQRCode onRetry={onRetry} />;
  return (
    <View style={styles.view}>
      {firstName && (
        <Text.Header3 aria-level={1} testID={makeTestID('userName')} style={styles.name}>
          {firstName}
        </Text.Header3>
      )}
      <YeltoQRCode value={qrCode.qrCodeUrl} isDisabled={isDisabled} />
      <QRCodeNumber>{qrCode.qrCodeNumber}</QRCodeNumber>
    </View>
  );
}

/** Not one element for screen readers: they would read it whole, and never come to the button. */
function NoQRCode({ onRetry }: Pick<Props, 'onRetry'>) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const [isRetrying, setIsRetrying] = useState(false);
  // The result isn't looked at here. If a code did come, QRCodeView gets it through its props and
  // draws it in place of this component; if not, the button can be pressed again.
  const retry = async () => {
    setIsRetrying(true);
    await onRetry();
    setIsRetrying(false);
  };
  // The contact page lies inside the profile navigator, which lies inside the home navigator, so
  // each level names the next one in its params.
  const openContactPage = () =>
    navigation.navigate('HOME_NAVIGATOR', {
      screen: 'HOME_PROFILE_NAVIGATOR',
      params: { screen: 'PROFILE_SERVICES_CONTACTUS', params: { storeType: 'yelto' } },
    });
  return (
    <EmptyState
      isPage
      icon="FunctionalWarningCircle"
      iconColor={theme.colors.colorError500}
      title={t('QRCode.EmptyState.Title')}
      body={t('QRCode.EmptyState.Body')}
      contentStyle={styles.empty}
    >
      <Button.Primary
        title={t('errors:GlobalErrorToast.NoInternet.ToastErrorMessageButton')}
        testID={makeTestID('retryButton')}
        loading={isRetrying}
        onPress={() => void retry()}
        containerStyle={styles.retry}
      />
      <Button.Tertiary
        title={t('QRCode.EmptyState.Button.Title')}
        testID={makeTestID('contactButton')}
        onPress={openContactPage}
      />
    </EmptyState>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  view: { alignItems: 'center', paddingTop: spacing.s, paddingBottom: spacing.l },
  // As high as the code that comes, so that nothing jumps.
  loading: { height: 372 },
  // As wide as the screen, or a long name isn't broken but cut off at both ends.
  name: {
    alignSelf: 'stretch',
    marginBottom: spacing.m,
    marginHorizontal: spacing.m,
    textAlign: 'center',
  },
  retry: { alignSelf: 'center', marginTop: spacing.s },
  empty: { paddingVertical: spacing.xl, backgroundColor: colors.colorNeutral000 },
}));
