import { useMemo } from 'react';
import { FlatList, View } from 'react-native';
import { usePromotionsNavHeader } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Divider } from '@/ui/lists/Divider';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Text } from '@/ui/text/Text';
import { formatPeriod } from '../domain/formatPeriod';
import { CostActionTile } from './CostActionTile';
import { PektoCostActionTypes } from './costActionKinds';
import { useCostActions } from './useCostActions';
import { useOpenCostAction } from './useOpenCostAction';

export const PektoServiceCostActionsOverviewScreen = () => (
  <CostActionsOverview type={PektoCostActionTypes.ServiceCostAction} />
);

export const PektoHomeDeliveryCostActionsOverviewScreen = () => (
  <CostActionsOverview type={PektoCostActionTypes.HomeDeliveryCostAction} />
);

/** All actions of one kind. */
function CostActionsOverview({ type }: { type: PektoCostActionTypes }) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { costActions, isError, refetch } = useCostActions(type);
  const openCostAction = useOpenCostAction(type);
  const texts =
    type === PektoCostActionTypes.ServiceCostAction
      ? 'pekto:ServiceCostActions'
      : 'pekto:HomeDeliveryCostActions';
  const title = t(`${texts}.FeatureTitle`);
  const backgroundColor = theme.colors.colorPrimary500;
  usePromotionsNavHeader(useMemo(() => ({ title, backgroundColor }), [backgroundColor, title]));

  if (isError) return <FailureState onRetry={refetch} />;
  if (!costActions) return <ActivityIndicator />;
  const [first] = costActions;
  return (
    <FlatList
      data={costActions}
      numColumns={2}
      keyExtractor={({ promotionId, version }) => `${promotionId}${version}`}
      renderItem={({ item }) => (
        <CostActionTile costAction={item} onPress={openCostAction} style={styles.tile} />
      )}
      ListHeaderComponent={
        first && (
          <View style={styles.header}>
            <Text.Subtext medium style={styles.period}>
              {t(`${texts}.Overview.Title`, formatPeriod(first))}
            </Text.Subtext>
            <Divider />
          </View>
        )
      }
      style={styles.screen}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  header: { marginBottom: spacing.s },
  period: { padding: spacing.m },
  tile: { width: '50%', height: 184, padding: spacing.s },
}));
