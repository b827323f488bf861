import type { Frame } from '@/navigation/registry';
import { isPreferredNumberNeeded } from '../domain/missingData';
import { useMandatoryDataCheck } from '../useMandatoryDataCheck';
import { useHeldScreen } from './useHeldScreen';

/** The check stands around the stack: within it, it would see another route, and never lead the customer on. */
export const PreferredPhoneFrame: Frame = ({ Stack }) => {
  useHeldScreen({ isNeeded: ({ phone }) => isPreferredNumberNeeded(phone) });
  useMandatoryDataCheck();
  return <Stack />;
};
