import { useEffect } from 'react';
import { APIErrorBoundary } from '@/app/errors/APIErrorBoundary';
import { TabBarHeightContext } from '@/navigation/tabs/tabBarHeight';
import { ToastHost } from '../moving';
import { BottomSheetStateContext } from '../sheets/bottomSheetContexts';
import { useToastActions, WindowContext } from '../toasts/toastStore';

/** What the app tells while a window covers its screens. Their own toasts, tabs and sheets lie below it. */
export function WindowToasts() {
  const { coverScreens } = useToastActions();
  useEffect(coverScreens, [coverScreens]);
  return (
    <WindowContext value>
      <TabBarHeightContext value={undefined}>
        <BottomSheetStateContext value={null}>
          <APIErrorBoundary />
          <ToastHost />
        </BottomSheetStateContext>
      </TabBarHeightContext>
    </WindowContext>
  );
}
