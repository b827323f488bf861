import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useWiggle } from './useWiggle';

/** The highest number that the badge shows; screen readers hear them all. */
const COUNT_LIMIT = 9;

export function NotificationBell({ notifications }: { notifications: number }) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const wiggle = useWiggle(notifications);
  return (
    <View style={styles.box}>
      <Animated.View style={wiggle}>
        <Icon
          source="FunctionalNotifications"
          color={theme.colors.colorNeutral900}
          badgeValue={Math.max(0, notifications)}
          badgeValueLimit={COUNT_LIMIT}
        />
      </Animated.View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ metrics: { gridSize } }) => ({
  box: {
    width: 2 * gridSize,
    height: 2 * gridSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
