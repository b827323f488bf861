/*
 * Holds the button below the picker that starts the making of a new list, and passes the caller's
 * callback on to be run when the list exists.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { useCreateTransversalList } from '../useCreateTransversalList';

export function ShoppingListPickerFooter({ onListCreated }: { onListCreated: () => void }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const createTransversalList = useCreateTransversalList();
  // The bottom padding replaces the general one on that side and adds the safe area: a padding of
  // 12 with an inset of 34 gives 46. Without the sum the button could end up under the system's
  // bar.
  return (
    <View style={[styles.footer, { paddingBottom: styles.footer.padding + bottom }]}>
      <Button.Tertiary
        title={t('ProductDetail.Lists.TertiaryButton')}
        iconSource="FunctionalPlus"
        testID={makeTestID('addListButton')}
        onPress={() => createTransversalList(onListCreated)}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  footer: {
    padding: spacing.s,
    backgroundColor: colors.colorNeutral000,
    ...Shadows.shadowCard,
  },
}));
