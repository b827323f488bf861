/*
 * Hands drawLater one dynamic import for each component, so that none is loaded along with this
 * module.
 */
import { drawLater } from './drawLater';

export const BottomSheet = drawLater(() =>
  import('./sheets/BottomSheet').then((file) => file.BottomSheet),
);
export const Toast = drawLater(() => import('./toasts/Toast').then((file) => file.Toast));
export const ToastHost = drawLater(() =>
  import('./toasts/ToastHost').then((file) => file.ToastHost),
);
