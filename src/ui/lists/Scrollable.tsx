import type { Ref } from 'react';
import {
  Platform,
  ScrollView,
  StyleSheet,
  View,
  type ScrollViewInstance,
  type ScrollViewProps,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DIMENSIONS } from '@/theme/metrics';

export type ScrollableProps = ScrollViewProps & {
  /** Starts the content below the status bar. */
  topInset?: boolean;
  /** Ends the content above the edge of the device. */
  bottomInset?: boolean;
  ref?: Ref<ScrollViewInstance>;
};

/** The vertical page of a content screen. `style` is that of the content. */
export function Scrollable({
  topInset = true,
  bottomInset = false,
  style,
  ...props
}: ScrollableProps) {
  const { top, bottom } = useInsets();
  return (
    <View style={styles.filling}>
      <ScrollView
        alwaysBounceVertical={false}
        // A page without a control in it could otherwise not be scrolled by keyboard.
        tabIndex={Platform.OS === 'web' ? 0 : undefined}
        contentContainerStyle={[
          styles.content,
          { paddingTop: topInset ? top : 0, paddingBottom: bottomInset ? bottom : 0 },
          style,
        ]}
        {...props}
      />
    </View>
  );
}

/** Devices without a safe area at the bottom still need some air there. */
export function useInsets() {
  const { top, bottom } = useSafeAreaInsets();
  return { top, bottom: bottom || DIMENSIONS.spacing.m };
}

const styles = StyleSheet.create({ filling: { flex: 1 }, content: { flexGrow: 1 } });
