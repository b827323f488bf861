import type { Frame } from '@/navigation/registry';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { StoreHomeScreenContentLoader } from '../home/StoreHomeScreenContentLoader';
import { DKMMaintenanceWrapper, RiloMaintenanceWrapper } from '../maintenance';
import { DkmOnboardedGuard } from './DkmOnboardedGuard';
import { RiloOnboardedGuard } from './RiloOnboardedGuard';

/** The main brand's shop. Those who try the app can look around too; single screens ask for an account. */
export const DKMShopFrame: Frame = ({ Stack }) => (
  <ThemeProvider theme="dkm">
    <DKMMaintenanceWrapper>
      <DkmOnboardedGuard loader={<StoreHomeScreenContentLoader icon="ShopHarvel" />}>
        <Stack />
      </DkmOnboardedGuard>
    </DKMMaintenanceWrapper>
  </ThemeProvider>
);

/** The second brand's shop. */
export const RiloShopFrame: Frame = ({ Stack }) => (
  <ThemeProvider theme="rilo">
    <RiloMaintenanceWrapper>
      <RiloOnboardedGuard loader={<StoreHomeScreenContentLoader icon="ShopRilo" />}>
        <Stack />
      </RiloOnboardedGuard>
    </RiloMaintenanceWrapper>
  </ThemeProvider>
);
