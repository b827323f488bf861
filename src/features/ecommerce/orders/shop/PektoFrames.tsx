import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import type { Frame } from '@/navigation/registry';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { PektoMaintenanceWrapper } from './PektoMaintenanceWrapper';

/** The web shop is for customers with an account, while it is open. */
export const PektoFrame: Frame = ({ Stack }) => {
  const { t } = useTranslation();
  return (
    <ThemeProvider theme="pekto">
      <PektoMaintenanceWrapper>
        <UnauthorizedGuard
          title={t('pekto:UnauthorizedState.Unregistered.HeroMessage')}
          description={t('pekto:UnauthorizedState.Unregistered.BodyCopy')}
        >
          <Stack />
        </UnauthorizedGuard>
      </PektoMaintenanceWrapper>
    </ThemeProvider>
  );
};

/** For the stacks that open above it: who comes there has passed the guard. */
export const PektoModalFrame: Frame = ({ Stack }) => (
  <ThemeProvider theme="pekto">
    <PektoMaintenanceWrapper>
      <Stack />
    </PektoMaintenanceWrapper>
  </ThemeProvider>
);
