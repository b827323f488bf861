import { useNavigation } from '@react-navigation/native';
import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { useAlert } from '@/ui/alerts/useAlert';
import { closedBy } from './closedBy';

type Options = {
  /** The customer stands at no station. */
  isAway: boolean;
  /** That is being looked at anew. */
  isLooking: boolean;
  onRefetch: () => void;
};

/** Leads customers to a station, after each look that finds none. */
export function useStationDistanceEffect({ isAway, isLooking, onRefetch }: Options) {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const leaveScreen = useLeaveScreen();
  const navigation = useNavigation();
  const texts = 'Profile.Fuelling.NearStation.NotPresent';

  // It closes by itself when the customer has driven up meanwhile.
  useFrontEffect(isAway && !isLooking, () =>
    showAlert({
      icon: 'error',
      title: t(`${texts}.AlertTitle`),
      description: t(`${texts}.AlertBodyCopy`),
      buttons: [
        {
          text: t(`${texts}.AlertPrimaryButton`),
          onPress: () =>
            navigation.navigate('LOGGED_IN_APP_NAVIGATOR', {
              screen: 'HOME_NAVIGATOR',
              params: {
                screen: 'HOME_STORE_AND_STATION_FINDER',
                initial: false,
                params: { storeType: StoreType.Petrava24, disableChangeStore: true },
              },
            }),
        },
        { text: t(`${texts}.AlertSecondaryButton`), style: 'secondary', onPress: onRefetch },
        { text: t(`${texts}.AlertTertiaryButton`), style: 'cancel', onPress: leaveScreen },
      ],
      ...closedBy(leaveScreen),
      tracking: { topic: 'Fuelling: not near a fuelling station' },
    }),
  );
}
