import { type NavigationAction, useIsFocused } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { type GoBackHandler, useGoBackEffect } from '@/navigation/header/useGoBackEffect';
import { usePaymentAlert } from '../components/usePaymentAlert';
import type { AccountOperation } from './accountOperation';

type Options = {
  operation: AccountOperation;
  popupName: string;
  /** There is nothing to lose yet, or any more. */
  isFree?: boolean;
  /** Goes elsewhere than the way that was held. */
  instead?: Partial<NavigationAction>;
};

/** Asks whoever is about to leave the request whether that is meant. */
export function useLeaveQuestion({ operation, popupName, isFree = false, instead }: Options): void {
  const { t } = useTranslation();
  const { showAlert } = usePaymentAlert();
  const isFocused = useIsFocused();
  const ask: GoBackHandler = (leave) =>
    showAlert({
      icon: 'error',
      title: t(`Profile.Payments.${operation}BottomSheet.HeroMessage`),
      description: t(`Profile.Payments.${operation}BottomSheet.BodyCopy`),
      buttons: [
        {
          text: t(`Profile.Payments.${operation}BottomSheet.PrimaryButton`),
          style: 'destructive',
          onPress: () => leave(instead),
        },
        { text: t(`Profile.Payments.${operation}BottomSheet.TertiaryButton`), style: 'cancel' },
      ],
      tracking: {
        popup_name: popupName,
        popup_type: 'confirmation request',
        popup_style: 'bottom sheet',
      },
    });
  // What lies above this screen may take it along, for instance once everything is done.
  useGoBackEffect(isFocused && !isFree ? ask : undefined);
}
