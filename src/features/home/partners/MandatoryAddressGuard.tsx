import type { ReactNode } from 'react';
import type { GetProfileQuery } from '@/api/schema';
import { isYes, toAnswer } from '@/app/cache/answer';
import { profileSelectors, useSelectProfile } from '@/features/profile';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { PartnerAddressModal } from './PartnerAddressModal';

type Props = { title: string; description: string; children: ReactNode };

/** For shops that deliver: without an address there is nothing to be done there. */
export function MandatoryAddressGuard({ title, description, children }: Props) {
  const profile = toAnswer(useSelectProfile({ select: hasAddress }));
  // A form that begins before the profile is there would begin empty.
  if (profile.is === 'unknown') return <ActivityIndicator />;
  if (profile.is === 'failed') return <FailureState onRetry={profile.retry} />;
  if (!isYes(profile)) return <PartnerAddressModal title={title} description={description} />;
  return children;
}

const hasAddress = (data: GetProfileQuery) =>
  !profileSelectors.shouldUpdateAddress(data) && Boolean(data.profile?.address?.createdAt);
