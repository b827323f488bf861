import { translate } from '@/i18n/engine';

/** Which product or collection it was shows by itself: it is back as before. */
export const explainRefusal = () =>
  translate('errors:GlobalErrorToast.GenericError.ToastErrorMessage');
