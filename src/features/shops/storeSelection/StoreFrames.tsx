import { useEffect } from 'react';
import { useStore } from '@/app/store/useStore';
import type { Frame } from '@/navigation/registry';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { RiloAccountGuard } from '../guards/RiloAccountGuard';
import { DKMMaintenanceWrapper, RiloMaintenanceWrapper } from '../maintenance';

export const DKMStoreFrame: Frame = ({ Stack }) => {
  useForgottenAtTheEnd(useStore((state) => state.setOnboardingCompletedCallback));
  return (
    <ThemeProvider theme="dkm">
      <DKMMaintenanceWrapper>
        <Stack />
      </DKMMaintenanceWrapper>
    </ThemeProvider>
  );
};

/** Only an account remembers a store of the second brand. */
export const RiloStoreFrame: Frame = ({ Stack }) => {
  useForgottenAtTheEnd(useStore((state) => state.setRiloOnboardingCompletedCallback));
  return (
    <ThemeProvider theme="rilo">
      <RiloMaintenanceWrapper>
        <RiloAccountGuard>
          <Stack />
        </RiloAccountGuard>
      </RiloMaintenanceWrapper>
    </ThemeProvider>
  );
};

/** Who leaves the choice, by the way back too, has given up what led to it: it mustn't happen after a later choice. */
const useForgottenAtTheEnd = (holdAction: (action: null) => void) =>
  useEffect(() => () => holdAction(null), [holdAction]);
