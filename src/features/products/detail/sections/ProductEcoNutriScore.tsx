import { View } from 'react-native';
import { isValidString } from '@/app/text/isString';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { EcoScoreImage } from '../../components/images/EcoScoreImage';
import { NutriScoreImage } from '../../components/images/NutriScoreImage';
import type { YeltoBasicProduct } from '../../domain/product';
import { EcoNutriScoreTile } from './EcoNutriScoreTile';

type ProductEcoNutriScoreProps = {
  product: Pick<YeltoBasicProduct, 'ecoScoreLabel' | 'nutriScoreLabel' | 'nutriScoreUrl'>;
  onPressEcoScore: () => void;
  onPressNutriScore: () => void;
};

/** What a product does to the planet and to the customer. */
export function ProductEcoNutriScore({
  product: { ecoScoreLabel, nutriScoreLabel, nutriScoreUrl },
  onPressEcoScore,
  onPressNutriScore,
}: ProductEcoNutriScoreProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const describe = (kind: 'EcoScore' | 'NutriScore', score?: string | null) => ({
    title: t(`ProductDetail.${kind}.Title`),
    subTitle: t(`ProductDetail.${kind}.BodyCopy`),
    accessibilityLabel: t(`ProductDetail.${kind}.Title`),
    accessibilityHint: t(`ProductDetail.${kind}.BodyCopy`),
    accessibilityValue: score?.toLowerCase() ?? t(`ProductDetail.${kind}.Disabled`),
    disabled: !score,
  });
  return (
    <View style={styles.row}>
      <EcoNutriScoreTile {...describe('EcoScore', ecoScoreLabel)} onPress={onPressEcoScore}>
        <EcoScoreImage score={ecoScoreLabel} />
      </EcoNutriScoreTile>
      {isValidString(nutriScoreUrl) && (
        <EcoNutriScoreTile {...describe('NutriScore', nutriScoreLabel)} onPress={onPressNutriScore}>
          <NutriScoreImage score={nutriScoreLabel} />
        </EcoNutriScoreTile>
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  row: {
    flexDirection: 'row',
    backgroundColor: colors.colorNeutral000,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
  },
}));
