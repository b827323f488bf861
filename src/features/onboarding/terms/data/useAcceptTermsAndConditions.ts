import { useMutation } from '@tanstack/react-query';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { useSetUserError } from '@/app/store/useUserError';
import { acceptTerms } from './acceptTerms';

type Terms = { tcCode: string; versionNumber?: string | null };

type Options = {
  /** For whoever accepts on the way to something: what has failed with it, and trying again leads there. */
  message?: string;
  onRetry?: () => void;
};

/** Accepts one document, now and on this device. The customer hears of a failure. */
export function useAcceptTermsAndConditions({ message, onRetry }: Options = {}) {
  const setUserError = useSetUserError();
  const { mutateAsync, mutate } = useMutation({
    mutationFn: acceptTerms,
    onError: (error, terms) =>
      setUserError({ error, message, retryAction: onRetry ?? (() => mutate(terms)) }),
  });
  return (terms: Terms) =>
    mutateAsync({
      ...terms,
      acceptTimeStamp: new Date().toISOString(),
      ...getTechnicalContext(),
    });
}
