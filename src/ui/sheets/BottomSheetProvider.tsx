import { type ReactNode, useMemo, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useA11yStore } from '@/app/device/useA11yStore';
import { isFunction } from '@/app/helpers/functions';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { afterInteractions } from '../afterInteractions';
import { BottomSheet } from '../moving';
import { Portal } from '../portal/Portal';
import { ignoreSecondPress } from '../presses/blindPresses';
import type { BottomSheetHandle } from './BottomSheet';
import {
  type BottomSheetActions,
  BottomSheetActionsContext,
  type BottomSheetOptions,
  type BottomSheetRequest,
  BottomSheetStateContext,
} from './bottomSheetContexts';

type Shown = { request: BottomSheetRequest; options?: BottomSheetOptions };

/**
 * Gives the screens inside it one bottom sheet, drawn above the whole app. A second provider further inside
 * has a sheet of its own.
 */
export function BottomSheetProvider({ children }: { children?: ReactNode }) {
  const [shown, setShown] = useState<Shown>();
  const [host] = useState(() => createSheetHost(setShown));
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const isScreenReaderOn = useA11yStore((state) => state.screenReaderEnabled);

  const isOpen = shown !== undefined;
  const state = useMemo(() => ({ isOpen }), [isOpen]);
  const { props = {}, menuItems, component } = shown?.request ?? {};
  return (
    <BottomSheetStateContext value={state}>
      <BottomSheetActionsContext value={host.actions}>
        <View
          accessibilityElementsHidden={isOpen}
          importantForAccessibility={isOpen ? 'no-hide-descendants' : 'auto'}
          style={styles.app}
        >
          {children}
        </View>
        <Portal>
          {/* What a sheet shows may open the next one. */}
          <BottomSheetActionsContext value={host.actions}>
            <ThemeProvider theme={shown?.options?.themeName}>
              <BottomSheet
                ref={host.attachSheet}
                isOpen={isOpen}
                accessibilityLabelClose={
                  props.closeOnOverlayTap === false
                    ? undefined
                    : t('accessibility:Global.CloseModal')
                }
                FooterComponent={<View accessible={false} style={{ paddingBottom: bottom }} />}
                {...props}
                onClose={host.beginClosing}
                onClosed={host.finishClosing}
                draggable={isScreenReaderOn ? false : props.draggable}
                menuItems={Array.isArray(menuItems) ? menuItems : undefined}
              >
                {component}
              </BottomSheet>
            </ThemeProvider>
          </BottomSheetActionsContext>
        </Portal>
      </BottomSheetActionsContext>
    </BottomSheetStateContext>
  );
}

/**
 * The order of events around the one sheet. Made once, so that who opens sheets never has to be drawn again.
 * A request waits until the app has come to rest, is `shown`, then `closing` as well, and ends in `settleClosing`.
 */
function createSheetHost(draw: (shown: Shown | undefined) => void) {
  let sheet: BottomSheetHandle | null = null;
  let shown: Shown | undefined;
  let closing: Shown | undefined;
  let afterClose: (() => void) | undefined;

  const show = (next?: Shown) => {
    shown = next;
    draw(next);
  };
  const runAfterClose = () => {
    const callback = afterClose;
    afterClose = undefined;
    callback?.();
  };
  /** Once for each request that closes, and before the next one shows. */
  const settleClosing = () => {
    const closed = closing;
    if (!closed) return;
    closing = undefined;
    const { onClosed } = closed.request.props ?? {};
    if (isFunction(onClosed)) onClosed();
    runAfterClose();
    show(undefined);
  };

  const close = () => {
    if (sheet) return sheet.close();
    closing = shown;
    settleClosing();
  };

  const actions: BottomSheetActions = {
    showBottomSheet(request, options) {
      // Whoever asks twice would also report it twice.
      ignoreSecondPress();
      const asked = { request, options };
      const waiting = afterInteractions(() => {
        settleClosing();
        runAfterClose();
        sheet?.open();
        Keyboard.dismiss();
        show(asked);
      });
      return () => {
        waiting.cancel();
        if (shown === asked) close();
      };
    },
    closeBottomSheet: close,
    onBottomSheetClosed: (callback) => {
      afterClose = callback;
    },
  };
  return {
    actions,
    /** A browser may have been asked for a sheet before it had fetched any. */
    attachSheet(handle: BottomSheetHandle | null) {
      sheet = handle;
      if (shown && !closing) sheet?.open();
    },
    beginClosing() {
      closing = shown;
      shown?.request.props?.onClose?.();
    },
    finishClosing() {
      const closed = closing;
      afterInteractions(() => {
        // Otherwise the next request has settled it, and may be closing by now.
        if (closing === closed) settleClosing();
      });
    },
  };
}

const styles = StyleSheet.create({ app: { flex: 1 } });
