import { memo, useEffect, useRef } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '../buttons/Button';

export type ShopOption = {
  /** Tells the options apart. */
  label: string;
  icon?: IconSource;
  /** Added while the option is chosen, such as a border in the shop's colour. */
  activeStyle?: StyleProp<ViewStyle>;
  activeTitleStyle?: StyleProp<TextStyle>;
};

export type ShopSelectorProps = {
  options: readonly ShopOption[];
  /** -1 when nothing is chosen. */
  selectedIndex: number;
  setSelectedIndex: (index: number) => void;
  /** Of every option alike. */
  testId?: string;
};

/** A strip of shops to look in. */
export const ShopSelector = memo(function ShopSelector({
  options,
  selectedIndex,
  setSelectedIndex,
  testId,
}: ShopSelectorProps) {
  const { styles } = useThemedStyles(themedStyles);
  const strip = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    // Who gives up on a shop is back at the first option, which may have been scrolled away.
    if (selectedIndex === 0) strip.current?.scrollTo({ x: 0 });
  }, [selectedIndex]);
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {options.map(({ label, icon, activeStyle, activeTitleStyle }, index) => {
        const isSelected = index === selectedIndex;
        return (
          <Button.Tertiary
            key={label}
            title={label}
            iconSource={icon}
            testID={testId}
            accessibilityState={{ selected: isSelected }}
            onPress={() => setSelectedIndex(index)}
            buttonStyle={[styles.pill, isSelected && activeStyle]}
            titleStyle={[styles.title, isSelected && activeTitleStyle]}
          />
        );
      })}
    </ScrollView>
  );
});
ShopSelector.displayName = 'ShopSelector';

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  strip: { flexGrow: 0 },
  content: { gap: spacing.s, paddingHorizontal: spacing.m },
  pill: {
    paddingVertical: spacing.s,
    borderWidth: 1,
    borderColor: colors.colorNeutral200,
    borderRadius: borderRadius.max,
  },
  title: { color: colors.colorNeutral800 },
}));
