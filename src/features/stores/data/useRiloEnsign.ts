import { EnsignCountryCode } from '@/api/schema/enums';
import { useIsRiloRunningAgainstDKM } from '@/app/configuration/useDebug';

/** Under which name the second brand's products are asked for. */
export const useRiloEnsign = () =>
  useIsRiloRunningAgainstDKM() ? EnsignCountryCode.HarvelBelgium : EnsignCountryCode.RiloBelgium;
