import { useQueryClient } from '@tanstack/react-query';
import type { GetProfileQuery } from '@/api/schema';
import { useGoBackEffect } from '@/navigation/header/useGoBackEffect';
import { PROFILE_KEYS } from '../data/queryKeys';

type Profile = NonNullable<GetProfileQuery['profile']>;

type Options = {
  isNeeded: (profile: Profile) => boolean;
  /** The system's way back; a gesture, a browser and links are only held. */
  onBackButton?: () => void;
};

/** Nothing leads past this screen until the profile has what it asks for. */
export function useHeldScreen({ isNeeded, onBackButton }: Options) {
  const client = useQueryClient();
  useGoBackEffect((leave: () => void, action: string) => {
    // As it is now: who has just saved is led on before anything is drawn again.
    const profile = client.getQueryData(PROFILE_KEYS.profile)?.profile;
    if (!profile || !isNeeded(profile)) leave();
    else if (action === 'GO_BACK') onBackButton?.();
  });
}
