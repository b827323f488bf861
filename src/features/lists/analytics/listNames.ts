import { ListSubTypeV2 } from '@/api/schema';

type SubType = ListSubTypeV2 | null | undefined;

/** Only the main brand's list has a name of its own in analytics. */
export const getListName = (subType: SubType) =>
  subType === ListSubTypeV2.Dkm ? 'harvel shopping list' : 'user shopping list';

export const getListKind = (subType: SubType) =>
  subType === ListSubTypeV2.Dkm ? 'harvel' : 'transversal';
