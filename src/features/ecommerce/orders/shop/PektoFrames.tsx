import type { Frame } from '@/navigation/registry';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { PektoAccountGuard } from './PektoAccountGuard';
import { PektoMaintenanceWrapper } from './PektoMaintenanceWrapper';

/** The web shop, while it is open. */
export const PektoFrame: Frame = ({ Stack }) => (
  <ThemeProvider theme="pekto">
    <PektoMaintenanceWrapper>
      <PektoAccountGuard>
        <Stack />
      </PektoAccountGuard>
    </PektoMaintenanceWrapper>
  </ThemeProvider>
);

/** For the stacks that open above it: who comes there has passed the guard. */
export const PektoModalFrame: Frame = ({ Stack }) => (
  <ThemeProvider theme="pekto">
    <PektoMaintenanceWrapper>
      <Stack />
    </PektoMaintenanceWrapper>
  </ThemeProvider>
);
