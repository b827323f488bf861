import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useTranslation } from '@/i18n/useTranslation';
import { getRightOfAccessStatusDocument } from '../../operations';
import { RIGHT_OF_ACCESS_KEYS } from './rightOfAccessKeys';

/** How far the overview is that the customer has asked for. */
export function useRightOfAccessStatus() {
  const { t } = useTranslation();
  const { data, isLoadingError, isPaused } = useCreateQuery({
    document: getRightOfAccessStatusDocument,
    queryKey: RIGHT_OF_ACCESS_KEYS.rightOfAccessStatus,
    // A failure closes the screen: who opens it again at once wants to know it now.
    retryOnMount: true,
    meta: {
      error: new APIError({
        message: t('errors:Profile.Privacy.MyData.RightOfAccess.LoadStatusFailed'),
        tracking: { topic: 'something went wrong when loading the status of your request' },
        withUserFeedback: true,
      }),
    },
  });
  return {
    // What waits for the connection goes on with it.
    isLoadingError: isLoadingError && !isPaused,
    isKnown: Boolean(data),
    status: data?.rightOfAccessStatus,
  };
}
