import type { Frame } from '@/navigation/registry';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { RiloAccountGuard } from '../guards/RiloAccountGuard';
import { DKMMaintenanceWrapper, RiloMaintenanceWrapper } from '../maintenance';

export const DKMStoreFrame: Frame = ({ Stack }) => (
  <ThemeProvider theme="dkm">
    <DKMMaintenanceWrapper>
      <Stack />
    </DKMMaintenanceWrapper>
  </ThemeProvider>
);

/** Only an account remembers a store of the second brand. */
export const RiloStoreFrame: Frame = ({ Stack }) => (
  <ThemeProvider theme="rilo">
    <RiloMaintenanceWrapper>
      <RiloAccountGuard>
        <Stack />
      </RiloAccountGuard>
    </RiloMaintenanceWrapper>
  </ThemeProvider>
);
