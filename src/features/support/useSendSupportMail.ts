import { useAppCountry } from '@/app/country/appCountry';
import { useRemoteConfigStringValue } from '@/app/configuration/remoteTexts';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { openUrl } from '@/app/links/openUrl';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { useStore } from '@/app/store/useStore';
import { usePektoBasketContextHandoverPoint } from '@/features/ecommerce/basket';
import { useEmailStatus, useSelectProfile } from '@/features/profile';
import { useDKMPreferredStore } from '@/features/stores';
import { useUserEcoId } from '@/identity/analytics/useUserEcoId';
import { getAppInstanceID } from '@/identity/provider/appInstanceId';
import { useIsLoggedIn } from '@/identity/session/authAccessors';
import { Tracing } from '@/identity/tracing/tracing';
import { readConnectionType } from './readConnectionType';
import { describeHandover, listLines } from './technicalLines';

type SupportMail = { subject: string; bodyBlocks: readonly string[] };

/** Opens the mail app with a message to customer service. Nothing happens where that isn't possible. */
export function useSendSupportMail() {
  const address = useRemoteConfigStringValue('supportRequestMailAddress');
  const { appLanguage } = useAppLanguage();
  const appCountry = useAppCountry();
  const isLoggedIn = useIsLoggedIn();
  const ecoId = useUserEcoId();
  const { email } = useEmailStatus();
  const { data: profile } = useSelectProfile({ select: (data) => data.profile });
  const { preferredStorePlace, preferredStoreName } = useDKMPreferredStore();
  const handoverPoint = usePektoBasketContextHandoverPoint();

  const describeDevice = async () => {
    const { appVersion, manufacturer, model, deviceOs, osVersionCode } = getTechnicalContext();
    return listLines([
      ['App version', appVersion],
      ['App language', appLanguage],
      ['App country', appCountry],
      ['App Instance ID', getAppInstanceID()],
      ['Device', `${manufacturer} ${model} / ${deviceOs} (${osVersionCode})`],
      ['Connection', await readConnectionType()],
    ]);
  };
  const describeCustomer = async () => {
    const { firstName, lastName } = profile ?? {};
    const hasName = firstName && lastName;
    return listLines([
      ['Eco ID', ecoId],
      ['Email', email],
      ['First name', hasName && firstName],
      ['Last name', hasName && lastName],
      ['Reference ID', await Tracing.supportRequest(describePayments())],
      ['DKM preferred store', preferredStoreName],
      ['DKM preferred store id', preferredStoreName && preferredStorePlace?.placeId],
      ['Pekto handover point', handoverPoint?.name],
      ['Pekto chosen handover window', handoverPoint && describeHandover(handoverPoint)],
    ]);
  };
  return async ({ subject, bodyBlocks }: SupportMail): Promise<void> => {
    try {
      const technical = [
        ...(await describeDevice()),
        ...(isLoggedIn ? await describeCustomer() : []),
      ];
      const body = ['\n', ...bodyBlocks, ...technical, '\n'].join('\n');
      const link = `mailto:${address}`;
      const query = `subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;
      // Analytics need not know who wrote.
      await openUrl(`${link}?${query}`, { trackedLink: link });
    } catch {
      // The customer can still write a message by hand.
    }
  };
}

/** Most questions are about a payment that went wrong at the till. */
const describePayments = () =>
  new Map([
    [
      'SeamlessPay transactions',
      { 'Historic Transactions': useStore.getState().historicTransactions },
    ],
  ]);
