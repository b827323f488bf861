import type { Frame } from '@/navigation/registry';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { DKMMaintenanceWrapper, RiloMaintenanceWrapper } from '../maintenance';

export const DKMStoreFrame: Frame = ({ Stack }) => (
  <ThemeProvider theme="dkm">
    <DKMMaintenanceWrapper>
      <Stack />
    </DKMMaintenanceWrapper>
  </ThemeProvider>
);

export const RiloStoreFrame: Frame = ({ Stack }) => (
  <ThemeProvider theme="rilo">
    <RiloMaintenanceWrapper>
      <Stack />
    </RiloMaintenanceWrapper>
  </ThemeProvider>
);
