/*
 * Shows a partner's title and text above the profile's address form, and reports the steps of that
 * form to analytics. It doesn't open the shop itself: MandatoryAddressGuard shows this page in
 * place of its children and drops it when the selected profile has an address. On success the page
 * only tracks the submission and relabels the route for the shop that follows. It has to be shown
 * on the MODAL_PARTNER_WEBVIEW route, whose params it reads and writes.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Image, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getOnboardingSetupStepName, OnboardingSetupSteps } from '@/app/helpers/formSteps';
import { ProfileAddressDataForm } from '@/features/profile';
import { useAnalyticsEvent } from '@/identity/analytics/useAnalyticsEvent';
import type { RouteParameters } from '@/navigation/routeParameters';
import { FontStyles } from '@/theme/fontStyles';
import { imageLogoYeltoText } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { leadFocusTo } from '@/ui/accessibility/leadFocusTo';
import {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
} from '@/ui/keyboard/KeyboardAwareScrollView';
import { Text } from '@/ui/text/Text';
import { trackUserErrorAddressForm, trackUserSubmitAddressForm } from './partnerEvents';
import { usePartnerTrackingPageName } from './usePartnerTrackingPageName';

const { EnterAddressInfo, FormSubmitAddressInfo } = OnboardingSetupSteps;

/**
 * Built once outside the component, so useAnalyticsEvent gets the same object on each render.
 */
const SHOWN = {
  event_name: 'form step',
  form_name: 'address completion',
  form_step_number: EnterAddressInfo,
  form_step_name: getOnboardingSetupStepName(EnterAddressInfo),
};

type Props = { title: string; description: string };

/** Asks for the address that a partner needs. Once it is saved, the shop opens in its place. */
export function PartnerAddressModal({ title, description }: Props) {
  const { styles } = useThemedStyles(themedStyles);
  // The same ref goes to the scroll view and to the form, which gives the form a handle to scroll
  // by.
  const scrollView = useRef<KeyboardAwareScrollViewRef>(null);
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParameters, 'MODAL_PARTNER_WEBVIEW'>>();
  const { getTrackingName } = usePartnerTrackingPageName();
  useAnalyticsEvent(SHOWN);
  // The button that led here went with the partner's welcome.
  useEffect(() => leadFocusTo(null), []);

  const goOn = () => {
    trackUserSubmitAddressForm(FormSubmitAddressInfo);
    // The route carries either a whole partner or just a slug, so the slug is taken from whichever
    // is there.
    const slug = 'partner' in params ? params.partner.slug : params.slug;
    // This changes the current route in place, so no further screen lands on the stack.
    navigation.setParams({
      ...params,
      trackingPartnerName: slug,
      trackingName: getTrackingName(slug),
    } as object);
  };
  return (
    <SafeAreaView edges={BOTTOM} style={styles.page}>
      <KeyboardAwareScrollView ref={scrollView}>
        <Image source={imageLogoYeltoText} resizeMode="contain" alt="" style={styles.logo} />
        <View style={styles.header}>
          <Text.Header3 style={[styles.text, styles.title]}>{title}</Text.Header3>
          <Text.Body style={styles.text}>{description}</Text.Body>
        </View>
        <ProfileAddressDataForm
          scrollViewRef={scrollView}
          onSuccess={goOn}
          onError={(errors) => {
            // onError may be called without errors, and then no error event is sent.
            if (errors) trackUserErrorAddressForm(errors, FormSubmitAddressInfo);
          }}
        />
      </KeyboardAwareScrollView>
    </SafeAreaView>
  );
}

const BOTTOM = ['bottom'] as const;

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  logo: { width: 100, height: 35, alignSelf: 'center', marginVertical: spacing.m },
  header: { gap: spacing.s, marginHorizontal: spacing.m, marginBottom: spacing.l },
  text: { textAlign: 'center', color: colors.colorNeutral800 },
  title: { fontSize: FontStyles.fontStyleHeader4.fontSize },
}));
