import { useNavigation } from '@react-navigation/native';
import type { PektoCostActionFragment } from '@/api/schema';
import type { PektoCostActionTypes } from './costActionKinds';

export function useOpenCostAction(type: PektoCostActionTypes) {
  const navigation = useNavigation();
  return ({ promotionId, version, shopName }: PektoCostActionFragment) =>
    navigation.navigate('PEKTO_COST_ACTION_SCREEN', { promotionId, version, shopName, type });
}
