/*
 * Tells the customer that a charge failed to start, may have started or failed to stop, and offers
 * the way on. `errorType` from the route picks the texts and buttons: a failed stop leads back to
 * the session to try again, the other two lead to another plug or the map. On opening it also
 * counts the popup and marks the plugs' details as outdated.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useAnalyticsEvent } from '@/identity/analytics/useAnalyticsEvent';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { CTAView } from '@/ui/modals/CTAView';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';
import { MOBILITY_ENERGY_STATIONS_KEYS } from '../stations/queryKeys';
import { chargingUnavailableError, trackPopupErrorButton } from './chargingEvents';

const TEXTS = 'EnergyStationFinder.ChargingSession.Session';

/** A charging that didn't start, that may have, or that doesn't stop. */
export function ChargingSessionErrorScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { energyStationId, connectorType, errorType } =
    useRoute<RouteProp<RouteParameters, 'CHARGING_SESSION_ERROR_SCREEN'>>().params;
  // The same event is sent for all error types, so this count doesn't tell them apart.
  useAnalyticsEvent({ event_name: 'popup impression', ...chargingUnavailableError });
  const { unansweredStart } = useCurrentEnergyTransaction();
  const client = useQueryClient();
  // Stands before the branch on `errorType`, as hooks must run on each render. The details are
  // therefore refreshed after a failed stop too.
  useEffect(() => {
    // Next the customer looks for another plug: the one that didn't start may have been taken meanwhile.
    void client.invalidateQueries({
      queryKey: MOBILITY_ENERGY_STATIONS_KEYS.energyStationChargingDetails(),
    });
  }, [client]);

  // Goes along to the session screen, so that it opens for the same station and connector type.
  const place = { energyStationId, connectorType };
  // The retry button doesn't stop anything itself. It sets `retryOnStopTransactionError`, and the
  // session screen sends the stop and then clears the parameter.
  if (errorType === 'stopFailed') {
    return (
      <CTAView
        mode="secondary"
        illustration="ChargingStopFailed"
        title={t(`${TEXTS}.StopFailed.Title`)}
        description={t(`${TEXTS}.StopFailed.Body`)}
        buttons={
          <View style={styles.buttons}>
            <Button.Primary
              {...answer(t(`${TEXTS}.StopFailed.Retry`), () =>
                navigation.navigate('CHARGING_SESSION_SCREEN', {
                  ...place,
                  retryOnStopTransactionError: true,
                }),
              )}
              testID={makeTestID('retryButton')}
            />
          </View>
        }
      />
    );
  }
  // Anything but 'startInDoubt' gets the StartFailed texts. `as const` keeps the exact key in the
  // type, so that the translation keys built from it can be checked. The tertiary button takes its
  // text from StartFailed in both cases.
  const texts =
    `${TEXTS}.${errorType === 'startInDoubt' ? 'StartInDoubt' : 'StartFailed'}` as const;
  // The label comes from the start that got no answer, and is empty when there is none.
  const values = { plugLabel: unansweredStart?.activatedSocketLabel ?? '' };
  return (
    <CTAView
      mode="secondary"
      illustration="ChargingSomethingWentWrong"
      title={t(`${texts}.Title`, values)}
      description={t(`${texts}.Body`, values)}
      buttons={
        <View style={styles.buttons}>
          <Button.Primary
            {...answer(t(`${texts}.PrimaryButton`, values), () =>
              navigation.navigate('CHARGING_SESSION_SCREEN', place),
            )}
            testID={makeTestID('pickOtherPlugButton')}
          />
          <Button.Tertiary
            {...answer(t(`${TEXTS}.StartFailed.TertiaryButton`), () =>
              navigation.navigate('ENERGY_STATION_FINDER_SCREEN'),
            )}
            testID={makeTestID('backToMapButton')}
          />
        </View>
      }
    />
  );
}

/** What a button says is what is counted. */
const answer = (title: string, lead: () => void) => ({
  title,
  onPress() {
    // The title is the translated text, so what is counted changes with the language and with a
    // plug label in it. It is counted before the customer is led away.
    trackPopupErrorButton(title);
    lead();
  },
});

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  buttons: { gap: spacing.s, paddingHorizontal: spacing.m },
}));
