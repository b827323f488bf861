import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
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

/** The second brand's shop, for customers with an account. */
export const RiloShopFrame: Frame = ({ Stack }) => {
  const { t } = useTranslation();
  return (
    <ThemeProvider theme="rilo">
      <RiloMaintenanceWrapper>
        <UnauthorizedGuard
          title={t('rilo:UnauthorizedState.Unregistered.HeroMessage')}
          description={t('rilo:UnauthorizedState.Unregistered.BodyMessage')}
        >
          <RiloOnboardedGuard loader={<StoreHomeScreenContentLoader icon="ShopRilo" />}>
            <Stack />
          </RiloOnboardedGuard>
        </UnauthorizedGuard>
      </RiloMaintenanceWrapper>
    </ThemeProvider>
  );
};
