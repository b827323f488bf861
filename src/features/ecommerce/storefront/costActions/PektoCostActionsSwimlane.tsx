import { useNavigation } from '@react-navigation/native';
import { VerticalProductTileContentLoader } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { SwimlaneLoader } from '@/ui/loaders/SwimlaneLoader';
import { Swimlane } from '@/ui/products/Swimlane';
import { CostActionTile } from './CostActionTile';
import { PektoCostActionTypes } from './costActionKinds';
import { formatPeriod } from '../domain/formatPeriod';
import { useCostActions } from './useCostActions';
import { useOpenCostAction } from './useOpenCostAction';

/** The actions of one kind as a strip. Without any there is nothing, not even a title. */
export function PektoCostActionsSwimlane({ type }: { type: PektoCostActionTypes }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const openCostAction = useOpenCostAction(type);
  const { costActions, isLoading } = useCostActions(type);
  if (isLoading) {
    return (
      <SwimlaneLoader>
        <VerticalProductTileContentLoader />
      </SwimlaneLoader>
    );
  }
  const first = costActions?.[0];
  if (!first) return null;
  const isService = type === PektoCostActionTypes.ServiceCostAction;
  return (
    <Swimlane
      title={t(
        isService
          ? 'pekto:Lists.ServiceCostActions.Title'
          : 'pekto:Lists.HomeDeliveryCostActions.Title',
      )}
      subTitle={t('pekto:Lists.ServiceCostActions.SubTitle', formatPeriod(first))}
      buttonTitle={t('pekto:ProductsSwimlane.ButtonTitle')}
      onPress={() =>
        navigation.navigate(
          isService
            ? 'PEKTO_SERVICE_COST_ACTIONS_OVERVIEW_SCREEN'
            : 'PEKTO_HOME_DELIVERY_COST_ACTIONS_OVERVIEW_SCREEN',
        )
      }
      data={costActions}
      keyExtractor={({ promotionId }) => promotionId}
      renderItem={({ item }) => (
        <CostActionTile costAction={item} onPress={openCostAction} style={styles.tile} />
      )}
      containerStyle={styles.lane}
      scrollContainerStyle={styles.tiles}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  lane: { marginTop: spacing.l },
  tiles: { gap: spacing.s, paddingHorizontal: spacing.m },
  tile: { width: 124, height: 182 },
}));
