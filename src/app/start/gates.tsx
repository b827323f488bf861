import type { ReactNode } from 'react';
import { ForcedUpdateWrapper } from '@/app/configuration/maintenance/ForcedUpdateWrapper';
import { MaintenanceWrapper } from '@/app/configuration/maintenance/MaintenanceWrapper';
import type { Frame } from '@/navigation/registry';

/** Maintenance comes first: there is no use in updating an app that is closed. */
export const Gates = ({ children }: { children: ReactNode }) => (
  <MaintenanceWrapper>
    <ForcedUpdateWrapper>{children}</ForcedUpdateWrapper>
  </MaintenanceWrapper>
);

export const AuthFrame: Frame = ({ Stack }) => (
  <Gates>
    <Stack />
  </Gates>
);
