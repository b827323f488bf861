import { Icon } from '@/theme/icons/Icon';
import { useThemedStyles } from '@/theme/themedStyles';
import { EnergyTransactionInformationCard } from './EnergyTransactionInformationCard';

/** Above the overview of what was fuelled or charged. */
export function SessionEndedCard(texts: { title: string; description: string }) {
  const { colors } = useThemedStyles().theme;
  return (
    <EnergyTransactionInformationCard {...texts}>
      <Icon
        source="FunctionalCheck"
        color={colors.colorNeutral000}
        backgroundColor={colors.colorRating500}
      />
    </EnergyTransactionInformationCard>
  );
}
