/*
 * Fills ImageCTAModal with a partner's texts, images and colour and handles its two buttons.
 * Confirming adds the slug to the seen partners, which PartnerOnboardingGuard reads to show what
 * lies behind this page; cancelling goes back and stores nothing, so the page comes up again next
 * time. Both report the label of the pressed button to analytics, or an empty text when the
 * partner has none.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useMemo, useState } from 'react';
import { APP_USER_AGENT } from '@/app/configuration/appConstants';
import { useSeenOnboardingModalPartner } from '@/app/store/useUi';
import { makeTestID } from '@/app/testing/testId';
import { useProfileShouldUpdateAddress } from '@/features/profile';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ImageCTAModal } from '@/ui/media/ImageCTAModal';
import { SvgUri } from '@/ui/media/SvgUri';
import type { Partner } from './partner';
import { trackUserOnboardingClose, trackUsersOnboardingConfirm } from './partnerEvents';
import { usePartnerTrackingPageName } from './usePartnerTrackingPageName';

const FROM_THE_APP = { headers: { 'User-Agent': APP_USER_AGENT } };

/** A partner's welcome page. It stays in the way until the customer wants to go on. */
export function PartnerOnboardingModal({ partner }: { partner: Partner }) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { seenOnboardingModalPartners, setSeenOnboardingModalPartner } =
    useSeenOnboardingModalPartner();
  const { shouldUpdateAddress } = useProfileShouldUpdateAddress();
  const { getTrackingName } = usePartnerTrackingPageName();
  const { slug, assets, metadata, primaryColor } = partner;
  // A layout effect hides the header before the first paint, so it doesn't flash up. The cleanup
  // brings it back when the shop or the address form takes this page's place on the same route.
  useLayoutEffect(() => {
    navigation.setOptions({ headerShown: false });
    return () => navigation.setOptions({ headerShown: true });
  }, [navigation]);

  const confirm = () => {
    // The list is replaced as a whole, so the old slugs have to be spread in; nothing stored yet
    // counts as an empty list.
    setSeenOnboardingModalPartner([...(seenOnboardingModalPartners ?? []), slug]);
    trackUsersOnboardingConfirm(metadata?.actionLabel ?? '');
    // The tracking name is that of the page to come: the address form when the address needs an
    // update, the shop otherwise.
    navigation.setParams({
      partner,
      trackingPartnerName: slug,
      trackingName: shouldUpdateAddress ? 'address completion' : getTrackingName(slug),
    } as object);
  };
  const cancel = () => {
    trackUserOnboardingClose(metadata?.cancelActionLabel ?? '');
    navigation.goBack();
  };
  // The memo in the markup below is a hook as well, so no early return may stand before it.
  const image = assets?.welcomePageImage;
  return (
    <ImageCTAModal
      hasCloseButton
      image={useMemo(() => (image ? { uri: image, ...FROM_THE_APP } : undefined), [image])}
      iconComponent={<WideLogo uri={assets?.wideIconImageSVG} />}
      title={metadata?.titleLabel ?? undefined}
      subTitle={metadata?.infoLabel ?? undefined}
      descriptionColor={theme.colors.colorNeutral600}
      primaryButtonColor={primaryColor ?? undefined}
      actionButtonProps={{
        label: metadata?.actionLabel ?? '',
        onPress: confirm,
        testID: makeTestID('partnerOnboardingConfirmButton'),
      }}
      cancelButtonProps={{
        label: metadata?.cancelActionLabel ?? '',
        onPress: cancel,
        testID: makeTestID('partnerOnboardingCancelButton'),
      }}
      footerContainerStyle={styles.footer}
    />
  );
}

function WideLogo({ uri }: { uri: string | null | undefined }) {
  const { styles } = useThemedStyles(themedStyles);
  const [isUnreachable, setIsUnreachable] = useState(false);
  const source = useMemo(() => ({ uri: uri ?? undefined, options: FROM_THE_APP }), [uri]);
  // A logo that fails to load leaves no gap, since the room around it goes too.
  if (isUnreachable) return null;
  return (
    <SvgUri
      source={source}
      svgStyle={styles.logo}
      containerStyle={styles.logoRoom}
      handleSvgUriError={() => setIsUnreachable(true)}
    />
  );
}

const { isSmallScreen } = Metrics;

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  logo: { height: isSmallScreen ? 26 : 30 },
  logoRoom: {
    height: isSmallScreen ? 26 : 40,
    marginHorizontal: spacing.l,
    marginVertical: spacing.s,
  },
  footer: { marginTop: spacing.l },
}));
