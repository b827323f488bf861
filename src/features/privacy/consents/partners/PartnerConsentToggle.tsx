import { useState } from 'react';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { useTranslation } from '@/i18n/useTranslation';
import { useAlert } from '@/ui/alerts/useAlert';
import { ChoiceListItem } from '@/ui/lists/ChoiceListItem';
import {
  trackUserCloseRevokeConsentPartnerButton,
  trackUserCloseRevokeConsentPartnerOverlay,
  trackUserConfirmRevokeConsentPartner,
  trackUserOpenRevokeConsentPartnerOverlay,
} from './partnerConsentEvents';

type Props = {
  isConsentGiven: boolean;
  partnerName: string;
  onToggle: (isConsentGiven: boolean) => void;
};

/** A consent is given with one press; its withdrawal asks back, and the switch shows the answer ahead. */
export function PartnerConsentToggle({ isConsentGiven, partnerName, onToggle }: Props) {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const { performOnline } = useOfflineToast();
  const [isOn, setIsOn] = useState(isConsentGiven);

  function askToWithdraw() {
    // The second press of two: the question stands already.
    if (!isOn) return;
    let isWithdrawn = false;
    const confirmText = t(
      'Profile.Privacy.Consents.Partners.Detail.BottomSheet.RevokeConsent.PrimaryButton',
    );
    setIsOn(false);
    trackUserOpenRevokeConsentPartnerOverlay();
    showAlert({
      title: t('Profile.Privacy.Consents.Partners.Detail.BottomSheet.RevokeConsent.HeroMessage'),
      description: t(
        'Profile.Privacy.Consents.Partners.Detail.BottomSheet.RevokeConsent.BodyCopy',
        { partnerName },
      ),
      buttons: [
        {
          text: confirmText,
          style: 'destructive',
          onPress() {
            isWithdrawn = true;
            onToggle(false);
            trackUserConfirmRevokeConsentPartner(confirmText);
          },
        },
        {
          text: t(
            'Profile.Privacy.Consents.Partners.Detail.BottomSheet.RevokeConsent.TertiaryButton',
          ),
          style: 'cancel',
          onPress: trackUserCloseRevokeConsentPartnerButton,
        },
      ],
      onOverlayPress: trackUserCloseRevokeConsentPartnerOverlay,
      onClosed: () => setIsOn(!isWithdrawn),
    });
  }

  const toggle = () =>
    performOnline({ onSuccess: () => (isConsentGiven ? askToWithdraw() : onToggle(true)) });

  const title = t(
    'Profile.Privacy.Consents.Partners.Detail.PartnerConsentListItemToggle.HeroMessage',
    {
      partnerName,
    },
  );
  return <ChoiceListItem topDivider bottomDivider title={title} isOn={isOn} onToggle={toggle} />;
}
