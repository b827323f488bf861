import {
  type NavigationProp,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { UsabillaCampaignEventType } from '@/identity/feedback/campaignEvents';
import { sendCampaignEvent } from '@/identity/feedback/sendCampaignEvent';
import { forgetReturn, isReturnAwaited } from '@/navigation/links/awaitedReturns';
import { useToast } from '@/ui/toasts/useToast';

/** What the identity provider tells in the link that leads back from its pages. */
type AccountSetupReturn = {
  returnFrom?: 'mfaSetup' | 'passwordChange' | 'notReturned';
  /** Only after a success. */
  code?: string;
  error?: string;
  error_description?: string;
};

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    PROFILE_MANAGE: AccountSetupReturn | undefined;
  }
}

type Parameters = { PROFILE_MANAGE: AccountSetupReturn | undefined };

const MESSAGES = {
  mfaSetup: {
    done: 'Profile.ManageProfile.Account.MFA.SetupSuccess',
    doneTopic: 'mfa has been setup',
    failed: 'errors:Profile.ManageProfile.Account.MFA.SetupFailed',
    failedTopic: 'failed to setup mfa',
  },
  passwordChange: {
    done: 'Profile.ManageProfile.Account.Password.ResetSuccess',
    doneTopic: 'your password has been reset',
    failed: 'errors:Profile.ManageProfile.Account.Password.ResetFailed',
    failedTopic: 'failed to change password',
  },
} as const;

/** The provider's code for a page that the customer has left. */
const CANCELLED = 'AADB2C90091';

/** Tells once how it went on the identity provider's pages. */
export function useAccountSetupResultMessages(onSecondFactorSetUp: () => void) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<Parameters, 'PROFILE_MANAGE'>>();
  const { params } = useRoute<RouteProp<Parameters>>();
  const { showToast } = useToast();
  const setUserError = useSetUserError();

  const tell = ({ returnFrom, code, error, error_description }: AccountSetupReturn) => {
    if (!returnFrom || returnFrom === 'notReturned' || !(error || code)) return;
    if (!isReturnAwaited(returnFrom)) return;
    forgetReturn(returnFrom);
    const { done, doneTopic, failed, failedTopic } = MESSAGES[returnFrom];
    const isCancelled = error_description?.includes(CANCELLED);
    if (error && !isCancelled) {
      setUserError({
        error: { code: error, message: error_description },
        message: t(failed),
        tracking: { topic: failedTopic },
      });
    } else if (!error) {
      if (returnFrom === 'mfaSetup') {
        sendCampaignEvent(UsabillaCampaignEventType.MFASetup);
        onSecondFactorSetUp();
      }
      showToast({ text: t(done), tracking: { topic: doneTopic } });
    }
  };
  const settle = useEffectEvent((result: AccountSetupReturn | undefined) => {
    if (!result?.returnFrom) return;
    tell(result);
    // Told once, also after a reload of the page.
    navigation.setParams({
      returnFrom: undefined,
      code: undefined,
      error: undefined,
      error_description: undefined,
    });
  });
  useEffect(() => settle(params), [params]);
}
