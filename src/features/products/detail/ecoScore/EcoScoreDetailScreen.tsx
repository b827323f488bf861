/*
 * Explains the eco-score of the product in the route, with a header, a set of charts and links.
 * One piece of state, the selected segment, decides which charts show and whether the first link
 * is offered. The header changes that state through its callback, and the attributes are sorted
 * into chart order on each render.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { EcoScoreL1Title } from '@/api/schema';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HorizontalBarChart } from '@/ui/charts/HorizontalBarChart';
import { RangeChart } from '@/ui/charts/RangeChart';
import { EcoScoreDetailHeader } from './EcoScoreDetailHeader';
import { EcoScoreFooter } from './EcoScoreFooter';
import { bonusMalusAttributes, lifeCycleAttributes } from './ecoScoreAttributes';

/** Where an eco-score comes from. Everything is on the product: nothing is fetched. */
export function EcoScoreDetailScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Added below the scrolled content, so that the last link can be scrolled clear of the bottom
  // inset.
  const { bottom } = useSafeAreaInsets();
  const { product } = useRoute<RouteProp<RouteParameters, 'ECO_SCORE_DETAIL_SCREEN'>>().params;
  // Kept here and not in the header, because the charts and the footer depend on it too.
  const [selectedSegment, setSelectedSegment] = useState(0);
  useNavTitle(t('EcoScoreDetail.ScreenTitle'));

  const isLifeCycle = selectedSegment === 0;
  // The L2 attributes are the phases of the life cycle. The result is nullish when the product has
  // none, and then this segment has no bars.
  const lifeCycle = lifeCycleAttributes(product.ecoScoreL2Attributes);
  // The L1 attributes hold the efforts and both totals. That is why the header takes even its life
  // cycle score from this object and not from lifeCycle.
  const bonusMalus = bonusMalusAttributes(product.ecoScoreL1Attributes);
  // Without a label the header goes, and the switch with it, so the page stays on the life cycle
  // charts. The assertions on the chart numbers rest on isShown, which has ruled out null and
  // undefined by then. It also drops zeros: a value of 0 between -10 and 10 gets no chart, while
  // -6 does. Titles double as keys, so they have to be unique within one segment.
  return (
    <ScrollView style={styles.page} contentContainerStyle={[COLUMN, { paddingBottom: bottom }]}>
      {product.ecoScoreLabel && (
        <EcoScoreDetailHeader
          label={product.ecoScoreLabel}
          value={product.ecoScoreValue}
          lifeCycleScore={bonusMalus?.lifeCycleAnalysisScore}
          bonusMalusScore={bonusMalus?.bonusMalusScore}
          selectedSegment={selectedSegment}
          onSelectSegment={setSelectedSegment}
        />
      )}
      <View style={styles.charts}>
        {isLifeCycle
          ? lifeCycle?.attributes.map(
              ({ title, value, minValue, maxValue }) =>
                isShown(value, minValue, maxValue) && (
                  <HorizontalBarChart
                    key={title}
                    title={t(`EcoScoreDetail.Attributes.${title!}`)}
                    value={value!}
                    maxValue={maxValue!}
                  />
                ),
            )
          : bonusMalus?.attributes.map(
              ({ title, subTitle, value, minValue, maxValue }) =>
                isShown(value, minValue, maxValue) && (
                  <RangeChart
                    key={title}
                    title={t(`EcoScoreDetail.Attributes.${title as ChartedTitle}`)}
                    subTitle={subTitle ?? undefined}
                    value={value!}
                    minValue={minValue!}
                    maxValue={maxValue!}
                  />
                ),
            )}
      </View>
      <EcoScoreFooter
        agribalyseUrl={isLifeCycle ? product.agribalyseUrl : undefined}
        ecoScoreUrl={product.ecoScoreUrl}
      />
    </ScrollView>
  );
}

/**
 * The totals are filtered out by bonusMalusAttributes before the charts are drawn. Leaving them
 * out of the type keeps the translation key to titles that do reach a chart.
 */
type ChartedTitle = Exclude<EcoScoreL1Title, 'BonusMalus' | 'LifecycleAnalysis'>;

/** An attribute without a scale, or without an effect, says nothing. */
const isShown = (...numbers: (number | null | undefined)[]) => numbers.every(Boolean);

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { backgroundColor: colors.colorNeutral000 },
  charts: { gap: spacing.m, padding: spacing.m },
}));
