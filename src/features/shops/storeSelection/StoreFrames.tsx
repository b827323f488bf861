import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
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

/** Only an account remembers a store of the second brand. */
export const RiloStoreFrame: Frame = ({ Stack }) => {
  const { t } = useTranslation();
  return (
    <ThemeProvider theme="rilo">
      <RiloMaintenanceWrapper>
        <UnauthorizedGuard
          title={t('rilo:UnauthorizedState.Unregistered.HeroMessage')}
          description={t('rilo:UnauthorizedState.Unregistered.BodyMessage')}
        >
          <Stack />
        </UnauthorizedGuard>
      </RiloMaintenanceWrapper>
    </ThemeProvider>
  );
};
