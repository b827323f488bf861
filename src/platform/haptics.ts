import * as Haptics from 'expo-haptics';

const pulse = (start: () => Promise<void>) => () => void start().catch(() => {});

/** Short pulses that the hand feels. A device that can't simply doesn't. */
export const haptics = {
  success: pulse(() => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success)),
  error: pulse(() => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error)),
  selection: pulse(() => Haptics.selectionAsync()),
  impact: pulse(() => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Medium)),
};
