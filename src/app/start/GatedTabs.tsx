import { Sections } from '@/app/errors/Section';
import { provideUsableQRCodeView } from '@/app/configuration/maintenance/UsableQRCode';
import {
  OnboardingCountryWrapper,
  TermsAndConditionsWrapper,
  UsableQRCodeView,
  useYeltoQRCode,
} from '@/features/onboarding';
import { useMandatoryDataCheck } from '@/features/profile';
import { useOpenReceivedApplink } from '@/navigation/links/heldLinks';
import { MainTabs } from '@/navigation/tabs/MainTabs';
import { drawLater } from '@/ui/drawLater';
import { Gates } from './gates';

const CustomerBackground = drawLater(() =>
  import('./CustomerBackground').then((file) => file.CustomerBackground),
);

// Here already, so that a till can read it without a network as well.
provideUsableQRCodeView(UsableQRCodeView);

/** The app itself, behind all that customers have to answer first. */
export const GatedTabs = () => (
  <OnboardingCountryWrapper>
    <Tabs />
  </OnboardingCountryWrapper>
);

function Tabs() {
  useMandatoryDataCheck();
  useOpenReceivedApplink();
  return (
    <>
      <Sections>
        <LoyaltyCodeAtHand />
        <CustomerBackground />
      </Sections>
      <Gates>
        <TermsAndConditionsWrapper>
          <MainTabs />
        </TermsAndConditionsWrapper>
      </Gates>
    </>
  );
}

/** Fetched before the customer asks for it, so that it is there at the checkout, with or without a network. */
function LoyaltyCodeAtHand() {
  useYeltoQRCode();
  return null;
}
