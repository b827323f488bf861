/*
 * Shows a landing page button that opens its link. Without a link the button is still there, but a
 * press does nothing; void drops the result, so nothing waits for the link to open.
 */
import { View } from 'react-native';
import { openUrl } from '@/app/links/openUrl';
import { makeTestID } from '@/app/testing/testId';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';

export function PektoLandingPageCTA({ text, link }: { text: string; link: string | null }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.block}>
      <Button.Primary
        title={text}
        testID={makeTestID('LandingPageCTA')}
        onPress={() => void (link && openUrl(link))}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  block: { marginHorizontal: spacing.m },
}));
