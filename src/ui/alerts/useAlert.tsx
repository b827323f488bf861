import { useCallback } from 'react';
import { isFunction } from '@/app/helpers/functions';
import { Analytics } from '@/identity/analytics/analytics';
import { useBottomSheetActions } from '../sheets/useBottomSheetActions';
import { AlertContent, type AlertButton, type AlertContentProps } from './AlertContent';

export type AlertRequest = Omit<AlertContentProps, 'onPressButton'> & {
  onOverlayPress?: () => void;
  /** The alert closes in any case. False lets the press go on to whoever listens below. */
  onBackButtonPress?: () => boolean;
  /** It has closed, however that came about. */
  onClosed?: () => void;
  /** Without it nothing is reported. */
  tracking?: { topic: string };
};

/**
 * Asks the customer to confirm, cancel or take note, in a sheet in the brand of the screen. Like a sheet's request,
 * an alert returns how to take just itself back.
 */
export function useAlert() {
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  return useCallback(
    ({ onOverlayPress, onBackButtonPress, onClosed, tracking, ...content }: AlertRequest) => {
      const report = (name: string, method: string, details?: { action_button: string }) => {
        if (!tracking) return;
        Analytics.trackEvent({
          event_name: name,
          action_name: tracking.topic,
          action_method: method,
          ...details,
        });
      };
      let isAnswered = false;
      const onPressButton = ({ text, style, onPress }: AlertButton) => {
        // While the sheet slides away its buttons are still under the finger.
        if (isAnswered) return;
        isAnswered = true;
        closeBottomSheet();
        if (isFunction(onPress)) onPress();
        const name = style === 'cancel' ? 'action cancel' : 'action confirmation';
        report(name, 'click: button', { action_button: text });
      };
      return showBottomSheet({
        component: <AlertContent {...content} onPressButton={onPressButton} />,
        props: {
          draggable: false,
          // Its buttons are as wide as the screen.
          fillsWidth: true,
          onClosed,
          onOverlayPress() {
            report('action cancel', 'click: outside box');
            if (isFunction(onOverlayPress)) onOverlayPress();
          },
          onBackButtonPress() {
            closeBottomSheet();
            return isFunction(onBackButtonPress) ? onBackButtonPress() : true;
          },
        },
      });
    },
    [closeBottomSheet, showBottomSheet],
  );
}
