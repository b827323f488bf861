import type { StyleProp, ViewStyle } from 'react-native';
import type { EcoScore } from '@/api/schema';
import { useTranslation } from '@/i18n/useTranslation';
import type { IconSource } from '@/theme/icons/iconSource';
import { RawSvg } from '@/theme/icons/RawSvg';
import { DIMENSIONS } from '@/theme/metrics';
import { useThemedStyles } from '@/theme/themedStyles';

const DRAWINGS: Record<`${EcoScore}`, IconSource> = {
  A: 'ScoreEcoscoreA',
  B: 'ScoreEcoscoreB',
  C: 'ScoreEcoscoreC',
  D: 'ScoreEcoscoreD',
  E: 'ScoreEcoscoreE',
};

type EcoScoreImageProps = {
  score?: `${EcoScore}` | null;
  /** Without them the drawing has its own size. */
  dimensions?: { width: number; height: number };
  style?: StyleProp<ViewStyle>;
};

export function EcoScoreImage({ score, dimensions, style }: EcoScoreImageProps) {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  return (
    <RawSvg
      {...dimensions}
      source={score ? DRAWINGS[score] : 'ScoreEcoscoreDisabled'}
      color={colors.colorNeutral999}
      accessibilityLabel={t('accessibility:Stores.Assortment.Score.Ecoscore.AccessibilityLabel', {
        score: score ?? '',
      })}
      style={[BELOW, style]}
    />
  );
}

const BELOW = { marginTop: DIMENSIONS.metrics.gridSize };
