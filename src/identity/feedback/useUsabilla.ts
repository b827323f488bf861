/*
 * Connects components to the feedback service. An effect tells it the app instance and the
 * language once it may run, and showFeedbackForm adds who the customer is just before a form
 * opens. Campaign events go through sendCampaignEvent, which blanks those personal values first.
 */
import { useEffect } from 'react';
import { usabillaFeedBackForm } from '@/app/configuration/appConstants';
import { RemoteConfig } from '@/app/configuration/RemoteConfig';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { getPhoneNumbers } from '@/app/phones/phoneNumber';
import { useHasPerformanceCookiesEnabled } from '../consent/useCookies';
import { getAppInstanceID } from '../provider/appInstanceId';
import { useCustomerProfile, useEmailStatus } from '../session/customerHooks';
import type { UsabillaCampaignEventType } from './campaignEvents';
import { sendCampaignEvent } from './sendCampaignEvent';
import { Usabilla } from './Usabilla';

const isOffered = () => RemoteConfig.getValue('usabilla').asBoolean();

export function useUsabilla() {
  const { appLanguage } = useAppLanguage();
  // The service forgets what it is told before it runs, and the configuration may come late.
  const isRunning = useRemoteConfig(isOffered);
  const isAllowed = useHasPerformanceCookiesEnabled();
  const profile = useCustomerProfile();
  const { email } = useEmailStatus({ withUserFeedback: false });

  useEffect(() => {
    // Both conditions are dependencies too, so the variables are sent when consent or
    // configuration turns true later on.
    if (isAllowed && isRunning) {
      Usabilla.setCustomVariables({ appInstanceId: getAppInstanceID(), appLanguage });
    }
  }, [isAllowed, isRunning, appLanguage]);

  const showFeedbackForm = () => {
    // Told anew for each form, since a campaign event in between blanks these values. Without a
    // profile the names are undefined, which the service skips.
    Usabilla.setCustomVariables({
      firstName: profile?.firstName,
      lastName: profile?.lastName,
      email,
      ...getPhoneNumbers(profile?.phone),
    });
    const form = usabillaFeedBackForm[appLanguage];
    // A language that has no form configured opens nothing.
    if (form) Usabilla.loadFeedbackForm(form);
  };

  return { showFeedbackForm, sendCampaignEvent };
}

/** Once for each component, when it is first shown. */
export function useUsabillaCampaignEvent(name: UsabillaCampaignEventType): void {
  useEffect(() => {
    sendCampaignEvent(name);
    // oxlint-disable-next-line react-hooks/exhaustive-deps, react/exhaustive-effect-dependencies -- what is there at first counts
  }, []);
}
