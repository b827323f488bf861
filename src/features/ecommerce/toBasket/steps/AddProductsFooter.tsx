import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeTestID } from '@/app/testing/testId';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';

type AddProductsFooterProps = {
  /** Says how many. */
  title: string;
  isDisabled: boolean;
  isLoading: boolean;
  onPress: () => void;
};

/** Below a list of products that are about to be added. */
export function AddProductsFooter({
  title,
  isDisabled,
  isLoading,
  onPress,
}: AddProductsFooterProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom || theme.spacing.m }]}>
      <Button.Primary
        title={title}
        iconSource="FunctionalPlus"
        testID={makeTestID('confirmButton')}
        disabled={isDisabled}
        loading={isLoading}
        onPress={onPress}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  bar: {
    padding: spacing.m,
    borderTopWidth: 1,
    borderTopColor: colors.colorNeutral200,
    backgroundColor: colors.colorNeutral000,
  },
}));
