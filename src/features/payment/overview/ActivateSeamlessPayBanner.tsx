/*
 * Offers one of three ways to start paying with this device and reports the press to analytics. A
 * single variant, derived from the props and the deactivation state, chooses the texts, the
 * reported name and the action, so these can't drift apart. The press is tracked first, then the
 * action starts.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useSeamlessPayActivatedDeviceFoundAlert } from '../activation/useSeamlessPayActivatedDeviceFoundAlert';
import { useStartSeamlessPayRegistration } from '../activation/useStartSeamlessPayRegistration';
import { PaymentBanner } from '../components/PaymentBanner';
import { useIsSeamlessPayDeactivated } from '../state/useIsSeamlessPayDeactivated';

type Props = {
  /** Another device of the customer's pays. */
  isActiveElsewhere: boolean;
  showPlaceholder?: boolean;
};

/**
 * Keyed by variant, like the actions and translations below: a new variant needs an entry in each.
 */
const POPUP_NAMES = {
  SwitchDevice: 'switch device',
  Reactivate: 'reactivate request',
  Upgrade: 'upgrade request',
};

const LOOK = { active: true, style: 'cta', icon: 'PaymentMobilePay' } as const;

/** Offers to pay with this device. */
export function ActivateSeamlessPayBanner({ isActiveElsewhere, showPlaceholder }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isDeactivated = useIsSeamlessPayDeactivated();
  const { showActivatedDeviceFoundAlert } = useSeamlessPayActivatedDeviceFoundAlert();
  const startRegistration = useStartSeamlessPayRegistration();
  // Another active device goes first: if isActiveElsewhere and isDeactivated are both true, the
  // result is SwitchDevice, not Reactivate.
  const variant = isActiveElsewhere ? 'SwitchDevice' : isDeactivated ? 'Reactivate' : 'Upgrade';
  const title = t(`Profile.Payments.Overview.ActivateSeamlessPayBanner.${variant}.Title`);

  // The lookup selects a function without calling it; that happens on press.
  const begin = {
    SwitchDevice: showActivatedDeviceFoundAlert,
    Reactivate: () => void startRegistration(),
    // Starts with the explanation instead of registering at once. goBackOnDismissal brings whoever
    // postpones back to where the banner was pressed.
    Upgrade: () =>
      navigation.navigate('MODAL_NAVIGATOR', {
        screen: 'MODAL_SEAMLESS_PAY_ONBOARDING_SCREEN',
        params: { goBackOnDismissal: true },
      }),
  }[variant];
  return (
    <PaymentBanner
      {...LOOK}
      title={title}
      subtitle={t(`Profile.Payments.Overview.ActivateSeamlessPayBanner.${variant}.Subtitle`)}
      testId="activateSeamlessPayBanner"
      showPlaceholder={showPlaceholder}
      onPress={() => {
        // Sends the translated title, so popup_action_details1 differs by language while
        // popup_name stays the same.
        Analytics.trackEvent({
          event_name: 'popup action',
          popup_name: `mobile pay: ${POPUP_NAMES[variant]}`,
          popup_type: 'call to action',
          popup_style: 'embedded',
          popup_action_name: 'click: confirm',
          popup_action_details1: title,
        });
        begin();
      }}
    />
  );
}
