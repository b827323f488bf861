import { PektoMaintenanceWrapper } from '@/features/ecommerce/orders';
import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import type { Frame } from '@/navigation/registry';
import { ThemeProvider } from '@/theme/ThemeProvider';

/** Around the ways of lists and recipes into the basket, which are for customers with an account. */
export const ItemsToBasketFrame: Frame = ({ Stack }) => {
  const { t } = useTranslation();
  return (
    <ThemeProvider theme="pekto">
      <PektoMaintenanceWrapper>
        <UnauthorizedGuard
          title={t('pekto:UnauthorizedState.ItemsToBasket.Unregistered.HeroMessage')}
          description={t('pekto:UnauthorizedState.ItemsToBasket.Unregistered.BodyCopy')}
        >
          <Stack />
        </UnauthorizedGuard>
      </PektoMaintenanceWrapper>
    </ThemeProvider>
  );
};
