import type { AccessibilityActionEvent, ViewProps } from 'react-native';
import type { Translate } from '@/i18n/engine';

/** Lets a row of dots be changed like a slider: by a screen reader's gestures and, in the browser, by arrow keys. */
export function getStepControls(
  current: number,
  count: number,
  moveBy: (steps: number) => void,
  t: Translate,
): ViewProps {
  const text = t('accessibility:Global.Carousel.Position', { slide: current + 1, total: count });
  return {
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityLabel: text,
    accessibilityValue: { min: 1, max: count, now: current + 1 },
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      moveBy(nativeEvent.actionName === 'increment' ? 1 : -1),
    tabIndex: 0,
    onKeyDown: (event) => {
      const steps = STEPS[event.nativeEvent.key];
      if (!steps) return;
      event.preventDefault();
      moveBy(steps);
    },
  };
}

const STEPS: Record<string, number> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
};
