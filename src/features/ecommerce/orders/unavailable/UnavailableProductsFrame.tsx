/*
 * Lays out a warning about products in a change: a scrolling list with the notice as its header,
 * and a foot with two buttons that stays in view. The caller decides what each line looks like and
 * what confirming does, while cancelling is handled here and just goes back. It keeps no state of
 * its own, so lines and the busy flag must come in fresh from the caller.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import type { PektoBasketItem } from '@/features/ecommerce/basket';
import { HORIZONTAL_TILE_MIN_HEIGHT } from '@/features/products';
import { Icon } from '@/theme/icons/Icon';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Foot } from '@/ui/bars/Foot';
import { Button } from '@/ui/buttons/Button';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
import { Text } from '@/ui/text/Text';

type UnavailableProductsFrameProps = {
  title: string;
  message: string;
  lines: readonly PektoBasketItem[];
  /**
   * The index is the line's place in the list, counted from 0.
   */
  renderLine: (line: PektoBasketItem, index: number) => ReactElement;
  /**
   * Given without any prefix: the testID passes through makeTestID below. While isLoading is true
   * the confirm button shows it; the cancel button isn't told.
   */
  confirm: { title: string; testID: string; isLoading: boolean; onPress: () => void };
  cancelTitle: string;
};

/** Which products a change would cost, and whether it is worth that. */
export function UnavailableProductsFrame({
  title,
  message,
  lines,
  renderLine,
  confirm,
  cancelTitle,
}: UnavailableProductsFrameProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  return (
    <View style={styles.screen}>
      <KeyboardAwareFlashList
        data={lines}
        renderItem={({ item, index }) => renderLine(item, index)}
        keyExtractor={getKey}
        estimatedItemSize={HORIZONTAL_TILE_MIN_HEIGHT}
        bounces={false}
        ListHeaderComponent={
          <View style={styles.notice}>
            <Icon source="FunctionalWarningCircle" color={theme.colors.errorForeground} />
            <View style={styles.words}>
              <Text.Body medium>{title}</Text.Body>
              <Text.Body>{message}</Text.Body>
            </View>
          </View>
        }
      />
      <Foot style={Shadows.shadowCard}>
        <Button.Primary
          title={confirm.title}
          loading={confirm.isLoading}
          testID={makeTestID(confirm.testID)}
          onPress={confirm.onPress}
        />
        <Button.Tertiary
          title={cancelTitle}
          titleStyle={styles.cancel}
          testID={makeTestID('cancelButton')}
          onPress={navigation.goBack}
        />
      </Foot>
    </View>
  );
}

/**
 * The order item comes first, as two lines could hold the same product. With || and not ??, an
 * empty id falls back to the product as well.
 */
const getKey = ({ orderItemId, productId }: PektoBasketItem) => orderItemId || productId;

/**
 * The words take the width beside the icon, so a long message wraps.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  notice: { flexDirection: 'row', gap: spacing.m, padding: spacing.m },
  words: { flex: 1, gap: spacing.xs },
  cancel: { color: colors.colorNeutral600 },
}));
