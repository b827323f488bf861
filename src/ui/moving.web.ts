import { drawLater } from './drawLater';

export const BottomSheet = drawLater(() =>
  import('./sheets/BottomSheet').then((file) => file.BottomSheet),
);
export const Toast = drawLater(() => import('./toasts/Toast').then((file) => file.Toast));
