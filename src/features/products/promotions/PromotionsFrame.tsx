import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import { ThemeProvider } from '@/theme/ThemeProvider';

/** Around each promotion screen of the main brand: promotions are for customers with an account. */
export function PromotionsFrame({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  return (
    <ThemeProvider theme="dkm">
      <UnauthorizedGuard
        title={t('dkm:Stores.PromotionsLanding.UnauthorizedState.UnRegistered.HeroMessage')}
        description={t('dkm:Stores.PromotionsLanding.UnauthorizedState.UnRegistered.BodyCopy')}
      >
        {children}
      </UnauthorizedGuard>
    </ThemeProvider>
  );
}
