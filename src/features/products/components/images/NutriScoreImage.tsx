import type { NutriScore } from '@/api/schema';
import { useTranslation } from '@/i18n/useTranslation';
import type { IconSource } from '@/theme/icons/iconSource';
import { RawSvg } from '@/theme/icons/RawSvg';
import { DIMENSIONS } from '@/theme/metrics';
import { useThemedStyles } from '@/theme/themedStyles';

const DRAWINGS: Record<`${NutriScore}`, IconSource> = {
  A: 'ScoreNutriscoreA',
  B: 'ScoreNutriscoreB',
  C: 'ScoreNutriscoreC',
  D: 'ScoreNutriscoreD',
  E: 'ScoreNutriscoreE',
};

type NutriScoreImageProps = { score?: `${NutriScore}` | null };

export function NutriScoreImage({ score }: NutriScoreImageProps) {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  return (
    <RawSvg
      source={score ? DRAWINGS[score] : 'ScoreNutriscoreDisabled'}
      color={colors.colorNeutral999}
      accessibilityLabel={t('accessibility:Stores.Assortment.Score.Nutriscore.AccessibilityLabel', {
        score: score ?? '',
      })}
      style={BELOW}
    />
  );
}

const BELOW = { marginTop: DIMENSIONS.metrics.gridSize };
