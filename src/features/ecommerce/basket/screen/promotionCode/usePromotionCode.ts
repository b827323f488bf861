import { useState } from 'react';
import { useSetUserError } from '@/app/store/useUserError';
import { applyPromotionCode, deletePromotionCode } from '../../changes/promotionCode';

/** Both fail when the server does, and have told the customer by then. */
export function usePektoApplyPromotionCode() {
  const setUserError = useSetUserError();
  return {
    async applyPromotionCode(input: { orderId: string; promotionCode: string }) {
      try {
        return await applyPromotionCode(input).answer;
      } catch (error) {
        setUserError({
          error,
          message: 'Unable to apply promotion code',
          tracking: { topic: 'something went wrong applying promotion code' },
        });
        throw error;
      }
    },
  };
}

export function usePektoDeletePromotionCode() {
  const setUserError = useSetUserError();
  const [isDeletingPromotionCode, setIsDeleting] = useState(false);
  return {
    isDeletingPromotionCode,
    async deletePromotionCode(input: { orderId: string }) {
      setIsDeleting(true);
      try {
        return await deletePromotionCode(input).answer;
      } catch (error) {
        setUserError({
          error,
          message: 'Unable to delete promotion code',
          tracking: { topic: 'something went wrong deleting promotion code' },
        });
        throw error;
      } finally {
        setIsDeleting(false);
      }
    },
  };
}
