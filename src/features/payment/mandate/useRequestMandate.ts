import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { useForegroundEffect } from '@/app/device/useForegroundEffect';
import { openUrl } from '@/app/links/openUrl';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { takeBackUserError, useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { awaitReturn } from '@/navigation/links/awaitedReturns';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useBottomSheetState } from '@/ui/sheets/useBottomSheetState';
import { useToast } from '@/ui/toasts/useToast';
import { PAYMENTS_KEYS, PAYMENTS_YELTO_PAY_KEYS } from '../data/queryKeys';
import type { AccountOperation } from './accountOperation';
import { type AccountSource, MANDATE_REQUESTS } from './mandateRequests';
import { usePaymentMandateId } from './usePaymentMandateId';

/** Asks for a mandate, and leads to the page of the bank on which the customer signs it. */
export function useRequestMandate(operation: AccountOperation, source: AccountSource) {
  const { t } = useTranslation();
  const client = useQueryClient();
  const navigation = useNavigation();
  const setUserError = useSetUserError();
  const { showToast } = useToast();
  const { setPaymentMandateId } = usePaymentMandateId();
  const { isAtBank, goToBank } = useWayToBank();
  const untilQuestionIsAnswered = useOpenQuestion();
  const { document, mutationKey, ...request } = MANDATE_REQUESTS[operation][source];

  const { mutateAsync, isPending } = useCreateMutation({
    document,
    mutationKey,
    getVariables: ({ iban }: { iban?: string }) => ({
      paymentFunctionRequestDetails: {
        isOwnerIban: true,
        // No screen sends before the customer has accepted them.
        isTermsAndConditionsAccepted: true,
        ...(iban !== undefined && { iban }),
        isMockSign: false,
      },
      technicalContext: { appSignature: getTechnicalContext() },
    }),
    onSettled() {
      void client.invalidateQueries({ queryKey: PAYMENTS_KEYS.paymentStatus });
      void client.invalidateQueries({ queryKey: PAYMENTS_YELTO_PAY_KEYS.paymentMandateDetails });
    },
  });

  const requestMandate = async (iban?: string, isWanted = () => navigation.isFocused()) => {
    Keyboard.dismiss();
    try {
      const [mandate] = Object.values(await mutateAsync({ iban }));
      await untilQuestionIsAnswered();
      // Who has given it up meanwhile isn't sent to the bank any more.
      if (!isWanted()) return;
      if (mandate?.eMandateUrl) {
        if (source === 'chosen') setPaymentMandateId(mandate.mandateId);
        await goToBank(mandate.eMandateUrl);
      } else {
        showToast({
          variant: 'error',
          text: t(request.noPageKey),
          tracking: { topic: 'bank account request has not been sent' },
        });
      }
    } catch (error) {
      setUserError({
        error,
        message: t(request.failureKey),
        // The message may outlive the screen: who presses it wants to go on from anywhere.
        retryAction: () => void requestMandate(iban, () => true),
        tracking: { topic: request.failureTopic },
      });
    }
  };
  return {
    requestMandate,
    isRequesting: isPending || isAtBank,
    /** The customer has changed what couldn't be sent: nobody wants the old one sent again. */
    forgetFailure: () => takeBackUserError(t(request.failureKey)),
  };
}

/** Who is being asked whether to leave decides that first. */
function useOpenQuestion() {
  const { isOpen } = useBottomSheetState();
  const { onBottomSheetClosed } = useBottomSheetActions();
  const isAsked = useRef(isOpen);
  useLayoutEffect(() => {
    isAsked.current = isOpen;
    return () => void (isAsked.current = false);
  }, [isOpen]);
  return async () => {
    if (isAsked.current) await new Promise<void>((resolve) => onBottomSheetClosed(resolve));
  };
}

/** The bank's page takes a while to come. Who presses again meanwhile would sign a mandate that is out of date. */
function useWayToBank() {
  const [isAtBank, setIsAtBank] = useState(false);
  useForegroundEffect(useCallback(() => setIsAtBank(false), []));
  const goToBank = async (address: string) => {
    setIsAtBank(true);
    awaitReturn('bank');
    const isOpen = await openUrl(address, {
      // The address is signed as it stands.
      encodeURI: false,
      inSameTab: true,
      trackedLink: address.split('?')[0],
    });
    if (!isOpen) setIsAtBank(false);
  };
  return { isAtBank, goToBank };
}
