import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeTestID } from '@/app/testing/testId';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { ToastDefaults } from '@/ui/toasts/ToastDefaults';

type AddProductsFooterProps = {
  /** Says how many. */
  title: string;
  /** Some titles begin with a plus of their own. */
  hasIcon?: boolean;
  isDisabled: boolean;
  isLoading: boolean;
  onPress: () => void;
};

/** Below a list of products that are about to be added. */
export function AddProductsFooter({
  title,
  hasIcon = true,
  isDisabled,
  isLoading,
  onPress,
}: AddProductsFooterProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const [height, setHeight] = useState(0);
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.bar, { paddingBottom: bottom || theme.spacing.m }]}
    >
      {isFocused && <ToastDefaults offset={height} />}
      <Button.Primary
        title={title}
        iconSource={hasIcon ? 'FunctionalPlus' : undefined}
        testID={makeTestID('confirmButton')}
        disabled={isDisabled}
        loading={isLoading}
        onPress={onPress}
        containerStyle={COLUMN}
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
