/*
 * Presents an eco-score from the total down to its parts: the drawing with the value, the band
 * with both scores, an explanation, and a switch with the title and text of the chosen part. Both
 * parts are built once as objects with title, score and body, and these feed the band, the switch
 * and the chart title alike. The chosen segment belongs to the parent, which draws the matching
 * charts underneath.
 */
import { View } from 'react-native';
import { formatQuantityAmount } from '@/app/numbers/formatQuantity';
import { isNotNullish } from '@/app/helpers/values';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { SegmentedControl } from '@/ui/choices/SegmentedControl';
import { BaseText } from '@/ui/text/BaseText';
import { Text } from '@/ui/text/Text';
import { EcoScoreImage } from '../../components/images/EcoScoreImage';
import type { YeltoProduct } from '../../domain/product';
import { EcoScoreCalculation } from './EcoScoreCalculation';
import { ecoScoreColor } from './ecoScoreAttributes';

/**
 * Null and undefined both mean that there is no score. Zero is a real score, which is why the
 * checks below use isNotNullish and not plain truthiness.
 */
type Score = number | null | undefined;

type EcoScoreDetailHeaderProps = {
  /**
   * Never null here: the caller leaves out the whole header for a product without a label.
   */
  label: NonNullable<YeltoProduct['ecoScoreLabel']>;
  value: Score;
  lifeCycleScore: Score;
  bonusMalusScore: Score;
  /**
   * Index into the values of the switch: 0 is the life cycle, 1 the bonus and malus.
   */
  selectedSegment: number;
  onSelectSegment: (segment: number) => void;
};

export function EcoScoreDetailHeader({
  label,
  value,
  lifeCycleScore,
  bonusMalusScore,
  selectedSegment,
  onSelectSegment,
}: EcoScoreDetailHeaderProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // Colours only the number. The "/100" behind it keeps the colour of the heading.
  const color = ecoScoreColor(theme.colors, label);
  const lifeCycle = {
    title: t('EcoScoreDetail.Lifecycle'),
    score: outOf100(lifeCycleScore),
    body: t('EcoScoreDetail.Charts.LifeCycle.Body'),
  };
  // Shown without "/100", as this is an amount added to the other score and may be below zero,
  // such as -6.
  const bonusMalus = {
    title: t('EcoScoreDetail.BonusMalus'),
    score: isNotNullish(bonusMalusScore) ? formatQuantityAmount(bonusMalusScore) : undefined,
    body: t('EcoScoreDetail.Charts.BonusMalus.Body'),
  };
  // Must follow the order of the values given to SegmentedControl. If those two were swapped, each
  // title would open the text of the other part.
  const selected = selectedSegment === 0 ? lifeCycle : bonusMalus;
  return (
    <View style={styles.header}>
      <View style={styles.score}>
        <EcoScoreImage score={label} dimensions={DRAWING} style={styles.drawing} />
        {isNotNullish(value) && (
          <Text.Header2>
            <BaseText style={{ color }}>{formatQuantityAmount(value)}</BaseText>
            {'/100'}
          </Text.Header2>
        )}
      </View>
      <EcoScoreCalculation label={label} lifeCycle={lifeCycle} bonusMalus={bonusMalus} />
      <Text.Header5 style={styles.question}>
        {t('EcoScoreDetail.Calculation.HeaderCopy')}
      </Text.Header5>
      <Text.Body>{t('EcoScoreDetail.Calculation.BodyCopy')}</Text.Body>
      <SegmentedControl
        values={[lifeCycle.title, bonusMalus.title]}
        selectedIndex={selectedSegment}
        onChange={({ nativeEvent }) => onSelectSegment(nativeEvent.selectedSegmentIndex)}
        activeFontStyle={{ color: theme.colors.colorNeutral800 }}
        containerStyle={styles.segments}
      />
      <View style={styles.chartTitle}>
        <Text.Header4>{selected.title}</Text.Header4>
        <Text.Header4>{selected.score}</Text.Header4>
      </View>
      <Text.Body>{selected.body}</Text.Body>
    </View>
  );
}

/**
 * A score that formats as 80 becomes "80/100". A missing one gives undefined rather than
 * "undefined/100", so the band and the chart title leave the place empty.
 */
const outOf100 = (score: Score) =>
  isNotNullish(score) ? `${formatQuantityAmount(score)}/100` : undefined;

const DRAWING = { width: 88, height: 56 };

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  header: { paddingTop: spacing.m, paddingHorizontal: spacing.m },
  score: { alignItems: 'center', paddingTop: spacing.xl, paddingBottom: spacing.l },
  drawing: { marginTop: 0, marginBottom: spacing.m },
  question: { marginTop: spacing.m, marginBottom: spacing.s },
  segments: { marginTop: spacing.xxl, paddingHorizontal: 0 },
  chartTitle: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: spacing.s,
    marginTop: spacing.xxl,
    marginBottom: spacing.s,
  },
}));
