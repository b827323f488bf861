import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { useAlert } from '@/ui/alerts/useAlert';
import { closedBy } from './closedBy';
import { fuellingEvent } from './fuellingEvent';
import {
  FUELLING_TRANSACTION_ERRORS,
  type FuellingTransactionError,
} from './fuellingTransactionErrors';

const ALERTS = {
  [FUELLING_TRANSACTION_ERRORS.TECH_PROBLEM]: {
    texts: 'PumpError',
    topic: 'Fuelling: handle pump error',
  },
  [FUELLING_TRANSACTION_ERRORS.CANNOT_REFUEL]: {
    texts: 'CannotRefuel',
    topic: 'Fuelling: handle cannot refuel error',
  },
  [FUELLING_TRANSACTION_ERRORS.PUMP_BUSY]: {
    texts: 'PumpUnavailable',
    topic: 'Fuelling: handle pump unavailable',
  },
  [FUELLING_TRANSACTION_ERRORS.CANCELED]: {
    texts: 'Cancelled',
    topic: 'Fuelling: cancel transaction',
  },
  [FUELLING_TRANSACTION_ERRORS.IN_DOUBT]: {
    texts: 'InDoubt',
    topic: 'Fuelling: handle pump in doubt',
  },
  [FUELLING_TRANSACTION_ERRORS.ACTIVATED_FROM_OTHER_DEVICE]: {
    texts: 'ActivatedFromOtherDevice',
    topic: 'Fuelling: handle pump activated from other device',
  },
} as const;

type Failure = {
  kind: FuellingTransactionError;
  /** On which of the three steps it happened. */
  step: number;
  pumpNumber?: number | null;
};

/** Says why nothing flows. Behind the alert the pumps are back, so that another one can be chosen. */
export function useFuellingTransactionErrors() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const leaveScreen = useLeaveScreen();

  return function handleError({ kind, step, pumpNumber }: Failure) {
    Analytics.trackEvent(fuellingEvent('error', step));
    const { texts, topic } = ALERTS[kind];
    const key = `Profile.Fuelling.Transaction.${texts}` as const;
    const values = { pumpNumber: pumpNumber ?? '' };
    const isElsewhere = kind === FUELLING_TRANSACTION_ERRORS.ACTIVATED_FROM_OTHER_DEVICE;
    showAlert({
      icon: 'error',
      title: t(`${key}.AlertTitle`, values),
      description: t(`${key}.AlertBodyCopy`, values),
      buttons: [
        {
          text: t(`${key}.AlertPrimaryButton`, values),
          onPress: isElsewhere ? leaveScreen : undefined,
        },
        ...(kind === FUELLING_TRANSACTION_ERRORS.CANCELED
          ? [
              {
                text: t('Profile.Fuelling.Transaction.Cancelled.AlertTertiaryButton'),
                style: 'cancel' as const,
                onPress: leaveScreen,
              },
            ]
          : []),
      ],
      ...(isElsewhere && closedBy(leaveScreen)),
      tracking: { topic },
    });
  };
}
