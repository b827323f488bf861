import { type ReactNode, useMemo, useRef } from 'react';
import { noop } from '@/app/helpers/functions';
import { Analytics } from '@/identity/analytics/analytics';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import type { Consent, Preference } from '../foodRules';
import { type Question, QuestionSheet } from './QuestionSheet';
import { UpdateConsentsSheet } from './UpdateConsentsSheet';

/** The questions about food, and what a preference means. Each question has an answer, however its sheet goes. */
export function useFoodPreferenceConsentSheets(interactionDetail?: string) {
  const { showBottomSheet, showInfoBottomSheet, closeBottomSheet, onBottomSheetClosed } =
    useBottomSheetActions();
  const isAsking = useRef(false);

  return useMemo(() => {
    function ask<Answer>(draw: (answer: (value: Answer) => void) => ReactNode, cancelled: Answer) {
      // Of two presses at once the second has no question of its own.
      if (isAsking.current) return Promise.resolve(cancelled);
      isAsking.current = true;
      return new Promise<Answer>((resolve) => {
        const settle = (value: Answer) => {
          isAsking.current = false;
          resolve(value);
        };
        let close = closeBottomSheet;
        const answer = (value: Answer) => {
          close();
          // While the sheet slides away its buttons are still under the finger.
          close = noop;
          settle(value);
        };
        showBottomSheet({
          component: draw(answer),
          props: {
            draggable: false,
            closeOnOverlayTap: false,
            onBackButtonPress() {
              answer(cancelled);
              return true;
            },
            // Something more urgent may take its place.
            onOpened: () => onBottomSheetClosed(() => settle(cancelled)),
          },
        });
      });
    }

    const track = (details: 'open' | 'close') =>
      Analytics.trackEvent({
        event_name: 'interaction',
        interaction_name: 'click: preference toggle',
        interaction_details1: interactionDetail,
        interaction_details2: details,
      });

    return {
      /** Whether the customer has accepted. */
      askQuestion: (question: Question) =>
        ask<boolean>((answer) => <QuestionSheet question={question} onAnswer={answer} />, false),
      /** The codes of the consents that are on now. Nothing: cancelled. */
      askForConsents: (consents: readonly Consent[]) =>
        ask<readonly string[] | undefined>(
          (answer) => <UpdateConsentsSheet consents={consents} onAnswer={answer} />,
          undefined,
        ),
      showDescriptionSheet: ({ title, description }: Preference) =>
        showInfoBottomSheet({
          title: title ?? '',
          description: description ?? '',
          props: { onOpened: () => track('open'), onClosed: () => track('close') },
        }),
    };
  }, [
    closeBottomSheet,
    interactionDetail,
    onBottomSheetClosed,
    showBottomSheet,
    showInfoBottomSheet,
  ]);
}
