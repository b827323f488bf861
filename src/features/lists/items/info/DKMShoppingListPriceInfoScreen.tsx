import { DKMMaintenanceWrapper } from '@/features/shops';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { InfoPage } from './InfoPage';
import { PriceCalculation } from './PriceCalculation';

export const DKMShoppingListPriceInfoScreen = () => (
  <ThemeProvider theme="dkm">
    <DKMMaintenanceWrapper>
      <InfoPage>
        <PriceCalculation />
      </InfoPage>
    </DKMMaintenanceWrapper>
  </ThemeProvider>
);
