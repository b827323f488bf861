import { type QueryKey, useMutation } from '@tanstack/react-query';
import { useSetUserError } from '@/app/store/useUserError';

type Options<Input, Answer> = {
  mutationKey: QueryKey;
  send: (input: Input) => Promise<Answer>;
  onSuccess?: (answer: Answer) => unknown;
  errorMessage: string;
  topic: string;
};

/**
 * A request that offers to try again when it fails, and then answers nothing. Whoever waits for the answer hands in a
 * `retry` of their own, or they would never hear of the second try.
 */
export function useDeviceRequest<Input, Answer>({
  mutationKey,
  send,
  onSuccess,
  errorMessage,
  topic,
}: Options<Input, Answer>) {
  const setUserError = useSetUserError();
  const { mutateAsync, isPending } = useMutation({ mutationKey, mutationFn: send, onSuccess });

  const request = async (
    input: Input,
    retry: () => unknown = () => request(input),
  ): Promise<Answer | undefined> => {
    try {
      return await mutateAsync(input);
    } catch (error) {
      setUserError({
        error,
        message: errorMessage,
        tracking: { topic },
        retryAction: () => void retry(),
      });
      return undefined;
    }
  };
  return [request, isPending] as const;
}
