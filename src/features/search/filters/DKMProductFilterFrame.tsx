/*
 * Puts the filter screens inside the maintenance wrapper, and both inside the dkm theme, so that
 * the wrapper is themed too.
 */
import { DKMMaintenanceWrapper } from '@/features/shops';
import type { Frame } from '@/navigation/registry';
import { ThemeProvider } from '@/theme/ThemeProvider';

export const DKMProductFilterFrame: Frame = ({ Stack }) => (
  <ThemeProvider theme="dkm">
    <DKMMaintenanceWrapper>
      <Stack />
    </DKMMaintenanceWrapper>
  </ThemeProvider>
);
