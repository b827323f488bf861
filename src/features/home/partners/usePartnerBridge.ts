/*
 * Answers the messages that a partner's web page posts to the app. A message is parsed against the
 * bridge schema, dropped when it is invalid or the screen has no focus, and then handled by its
 * kind: consent and merge answers are tracked and may refetch consents or close the screen, while
 * a request to leave the app goes through an alert. What is thrown synchronously on the way ends
 * in handleBridgeError.
 */
import { useNavigation } from '@react-navigation/native';
import { openUrl } from '@/app/links/openUrl';
import { URL } from '@/app/links/URL';
import { useTranslation } from '@/i18n/useTranslation';
import { PartnerWebViewBridgeEventSchema } from '@/navigation/webviews/bridgeSchemas';
import { handleBridgeError, safeParse } from '@/navigation/webviews/readBridgeEvent';
import type { MessageEvent } from '@/navigation/webviews/useBridge';
import { useAlert } from '@/ui/alerts/useAlert';
import { mayPartnerOpen } from './partnerAddress';
import {
  trackPopupLeavingYeltoCancelEvent,
  trackPopupLeavingYeltoConfirmationEvent,
  trackPopupLeavingYeltoImpressionEvent,
  trackUserDeclineConsentPartner,
  trackUserGiveConsentPartner,
  trackUserResponseAccountMergePartner,
} from './partnerEvents';

/** In milliseconds: until then the partner has told our back end as well. */
const CONSENT_ARRIVES = 1_000;

/** Does what a partner's page asks for. */
export function usePartnerBridge(url: string, refetchConsents: () => unknown) {
  const navigation = useNavigation();
  const askToLeave = useLeaveAlert();
  return ({ nativeEvent: { data: payload } }: MessageEvent) => {
    const [isValid, event] = safeParse({ schema: PartnerWebViewBridgeEventSchema, payload, url });
    // A page that closes itself goes on for a moment.
    if (!isValid || !navigation.isFocused()) return;
    try {
      switch (event.message) {
        case 'CONSENT_GIVEN':
          trackUserGiveConsentPartner();
          setTimeout(refetchConsents, CONSENT_ARRIVES);
          break;
        case 'CONSENT_CANCELLED':
          trackUserDeclineConsentPartner();
          navigation.goBack();
          break;
        case 'ACCEPTED_ACCOUNT_MERGE':
          trackUserResponseAccountMergePartner(true);
          // The page stays open after an accepted merge, whereas a rejected one goes back.
          break;
        case 'REJECTED_ACCOUNT_MERGE':
          trackUserResponseAccountMergePartner(false);
          navigation.goBack();
          break;
        case 'OPEN_EXTERNAL_URL':
          // Throws for a link that mayPartnerOpen refuses; the catch below takes care of that, so
          // no check is needed here.
          askToLeave(event.data.url);
      }
    } catch (error) {
      handleBridgeError(error, { url, payload });
    }
  };
}

function useLeaveAlert() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  return (link: string) => {
    // Comes before the tracking and the alert, so a refused link counts as no impression and the
    // customer sees nothing of it.
    if (!mayPartnerOpen(link)) throw new Error('A partner may not open this link');
    trackPopupLeavingYeltoImpressionEvent(link);
    // The translated labels also serve as the action in the tracking events, so those values
    // change with the language of the app.
    const goOn = t('Shops.Partners.OpenExternalLink.AlertPrimaryButton');
    const stay = t('Shops.Partners.OpenExternalLink.AlertSecondaryButton');
    showAlert({
      title: t('Shops.Partners.OpenExternalLink.AlertTitle'),
      description: t('Shops.Partners.OpenExternalLink.AlertBodyCopy', {
        hostname: URL.hostname(link),
      }),
      icon: 'FunctionalQuestionCircle',
      tracking: { topic: 'Open external url from partner webview' },
      buttons: [
        {
          text: goOn,
          onPress() {
            trackPopupLeavingYeltoConfirmationEvent(link, goOn);
            void openUrl(link, {});
          },
        },
        {
          text: stay,
          style: 'cancel',
          onPress: () => trackPopupLeavingYeltoCancelEvent(link, stay),
        },
      ],
    });
  };
}
