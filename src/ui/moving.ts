/**
 * What slides in above the screens. Phones have it from the start. A browser fetches it once the first screen has come
 * to rest, and with it the libraries that move things: a quarter of all code that there is by then.
 */
export { BottomSheet } from './sheets/BottomSheet';
export { Toast } from './toasts/Toast';
export { ToastHost } from './toasts/ToastHost';
