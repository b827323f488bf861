import type { ReactNode } from 'react';
import { useProfileAddress, useProfileShouldUpdateAddress } from '@/features/profile';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { PartnerAddressModal } from './PartnerAddressModal';

type Props = { title: string; description: string; children: ReactNode };

/** For shops that deliver: without an address there is nothing to be done there. */
export function MandatoryAddressGuard({ title, description, children }: Props) {
  const { address, isLoading } = useProfileAddress();
  const { shouldUpdateAddress } = useProfileShouldUpdateAddress();
  // A form that begins before the profile is there would begin empty.
  if (isLoading) return <ActivityIndicator />;
  if (shouldUpdateAddress || !address?.createdAt) {
    return <PartnerAddressModal title={title} description={description} />;
  }
  return children;
}
