import type { ReactNode } from 'react';
import { ForcedUpdateWrapper } from '@/app/configuration/maintenance/ForcedUpdateWrapper';
import { MaintenanceWrapper } from '@/app/configuration/maintenance/MaintenanceWrapper';
import {
  OnboardingCountryWrapper,
  TermsAndConditionsWrapper,
  useYeltoQRCode,
} from '@/features/onboarding';
import { useMandatoryDataCheck } from '@/features/profile';
import { useOpenReceivedApplink } from '@/navigation/links/heldLinks';
import type { Frame } from '@/navigation/registry';
import { MainTabs } from '@/navigation/tabs/MainTabs';
import { drawLater } from '@/ui/drawLater';

const CustomerBackground = drawLater(() =>
  import('./CustomerBackground').then((file) => file.CustomerBackground),
);

/** Maintenance comes first: there is no use in updating an app that is closed. */
const Gates = ({ children }: { children: ReactNode }) => (
  <MaintenanceWrapper>
    <ForcedUpdateWrapper>{children}</ForcedUpdateWrapper>
  </MaintenanceWrapper>
);

export const AuthFrame: Frame = ({ Stack }) => (
  <Gates>
    <Stack />
  </Gates>
);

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
      <LoyaltyCodeAtHand />
      <CustomerBackground />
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
