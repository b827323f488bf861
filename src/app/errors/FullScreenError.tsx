import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { EmptyState } from '@/ui/states/EmptyState';
import { Text } from '@/ui/text/Text';
import { env } from '../buildSettings';

type Props = { error: unknown; buttonTitle: string; testID?: string; onPress: () => void };

/** Says that something went wrong, with one way out. Developers read what it was. */
export function FullScreenError({ error, buttonTitle, testID, onPress }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <EmptyState
      icon="FunctionalWarningCircle"
      title={t('errors:GlobalErrorScreen.GenericError.HeroMessage')}
      body={t('errors:GlobalErrorScreen.GenericError.BodyCopy')}
    >
      {env.canDebug && <Text.Subtext style={styles.details}>{String(error)}</Text.Subtext>}
      <View style={styles.button}>
        <Button.Primary title={buttonTitle} testID={testID} onPress={onPress} />
      </View>
    </EmptyState>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  details: { textAlign: 'center', color: colors.errorForeground },
  button: { marginVertical: spacing.xs, marginHorizontal: spacing.m },
}));
