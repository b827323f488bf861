import { ScrollView, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

/** The strongest first. */
const FACTORS = [
  { icon: 'FunctionalOftenBought', name: 'OftenBought' },
  { icon: 'FunctionalChartStarCircle', name: 'Popularity' },
  { icon: 'FunctionalSearchSuccess', name: 'Relevance' },
] as const;

/** Tells in which order results come, and why. */
export function SearchRankingInfoScreen() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Text.Header4>{t('Global.ProductSearch.RankingInfo.Title')}</Text.Header4>
      <Text.Body style={styles.description}>
        {t('Global.ProductSearch.RankingInfo.Description')}
      </Text.Body>
      {FACTORS.map(({ icon, name }, place) => (
        <View key={name} style={[styles.factor, place > 0 && styles.line]}>
          <Icon source={icon} color={theme.colors.colorNeutral800} />
          <View style={styles.texts}>
            <Text.Header5>{t(`Global.ProductSearch.RankingInfo.${name}.Title`)}</Text.Header5>
            <Text.Body>{t(`Global.ProductSearch.RankingInfo.${name}.Description`)}</Text.Body>
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { ...COLUMN, padding: spacing.m },
  description: { marginTop: spacing.s, marginBottom: spacing.m },
  factor: { flexDirection: 'row', gap: spacing.m, paddingVertical: spacing.m },
  line: { borderTopWidth: 1, borderTopColor: colors.colorNeutral200 },
  texts: { flex: 1, gap: spacing.xs },
}));
