/*
 * Puts together the page for the checkout: the code on top, then payment requests, announcement
 * and banners, and an advertisement at the end. Payment status and connection are read before the
 * code, because they decide which kind of code is asked for and whether it is drawn as disabled.
 * The code hook then gives the record, the loading state and the function to fetch again, which go
 * on to the code view.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import type { GetProfileQuery } from '@/api/schema';
import { untilThere } from '@/app/cache/untilThere';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useUserInteractionActions } from '@/app/store/userInteractionStore';
import { MediaSellingBanner } from '@/features/home';
import { PaymentFunctionStatusBanner, PaymentRequests, usePaymentStatus } from '@/features/payment';
import { useSelectProfile } from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import { BannerTrackingProvider } from '@/identity/analytics/banners/BannerTrackingProvider';
import { Profiler } from '@/identity/tracing/Profiler';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import { useWindowTitle } from '@/navigation/windowTitle';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Scrollable } from '@/ui/lists/Scrollable';
import { useYeltoQRCode } from '../useYeltoQRCode';
import { FeatureBanner } from './FeatureBanner';
import { QRCodeView } from './QRCodeView';
import { QRPublicServiceAnnouncement } from './QRPublicServiceAnnouncement';
import { useScreenBrightnessEffect } from './useScreenBrightnessEffect';

/** What the customer holds up at the checkout. */
export function YeltoCodeScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  useWindowTitle(t('Home.NavButton.YeltoCode'));
  useScreenBrightnessEffect();
  useNavHeader(HEADER);
  useIncreaseScreenOpens();

  // The code doesn't wait for the name: as long as there is no profile, or no first name in it,
  // the view leaves the heading out.
  const { data: firstName } = useSelectProfile({
    select: selectFirstName,
    options: AWAITED,
  });
  const { isInternetReachable } = useInternetStatus();
  // A missing status keeps the profiler from calling the screen interactive and puts a placeholder
  // in the payment banner.
  const { isMissing: isPaymentMissing, paymentStatus } = usePaymentStatus(AWAITED);
  const { canPay, isSeamlessPayUser } = paymentStatus.seamlessPay;
  // Customers with seamless pay get the new code whatever the flags say. The hook has to stay on
  // the left of the "or": on the right it would be skipped for them, and React needs the same
  // hooks on each render.
  const isNewQRCode = useIsNewQRCodeForAll() || isSeamlessPayUser;
  const { isLoading, qrCode, fetchQRCode } = useYeltoQRCode({
    showNewQrCode: isNewQRCode,
    isAwaited: true,
  });
  // Only a phone that could pay is affected: offline with canPay true the code is disabled,
  // offline with canPay false it stays usable as a plain card.
  const isPaymentOffline = !isInternetReachable && canPay;
  return (
    <Profiler
      name="YELTO_CODE_SCREEN"
      interactive={!isLoading && !isPaymentMissing}
      updateProps={{ qrCode, paymentStatus }}
    >
      <BannerTrackingProvider Component={Scrollable} topInset={false} style={styles.page}>
        <QRCodeView
          firstName={firstName}
          qrCode={qrCode}
          isLoading={isLoading}
          isDisabled={isPaymentOffline}
          onRetry={fetchQRCode}
        />
        <View style={COLUMN}>
          {/* Its warning has to be in sight without scrolling: the till waits for an answer. */}
          <PaymentRequests canPay={canPay} />
          <QRPublicServiceAnnouncement />
          {useFeatureFlag('paymentYPF') && (
            <View style={styles.payment}>
              <PaymentFunctionStatusBanner
                paymentStatus={paymentStatus}
                showOffline={isPaymentOffline}
                showPlaceholder={isPaymentMissing}
                bottomDivider={false}
              />
            </View>
          )}
          <FeatureBanner topDivider bottomDivider />
        </View>
        <MediaSellingBanner
          mboxName="qrcode_mediasellingbanner"
          containerStyle={styles.advertisement}
        />
      </BannerTrackingProvider>
    </Profiler>
  );
}

/**
 * Outside the component, so that useNavHeader gets the same object on each render.
 */
const HEADER = { divider: false };

/** The till needs all of it: whose code it is, and whether this phone pays. */
const AWAITED = { refetchInterval: untilThere };

const selectFirstName = ({ profile }: GetProfileQuery) => profile?.firstName;

/** Both flags: every customer's code tells the till about the phone, not only that of those who pay with it. */
function useIsNewQRCodeForAll(): boolean {
  // Read before the return: behind the "and" this hook would be skipped whenever newQREnabled is
  // off.
  const hasSeamlessPay = useFeatureFlag('seamlessPay');
  return useFeatureFlag('newQREnabled') && hasSeamlessPay;
}

function useIncreaseScreenOpens() {
  const { increaseNumberOfScreenOpens } = useUserInteractionActions();
  // Counts when the screen mounts. Coming back to a screen that has stayed mounted doesn't count
  // again.
  useEffect(() => increaseNumberOfScreenOpens('qr'), [increaseNumberOfScreenOpens]);
}

/**
 * The page grows into the free height, and the automatic margin pushes the advertisement to its
 * lower end. With longer content there is no room left over, and it simply follows the rest.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flexGrow: 1, backgroundColor: colors.colorNeutral000 },
  payment: { marginHorizontal: spacing.m },
  advertisement: { marginTop: 'auto' },
}));
