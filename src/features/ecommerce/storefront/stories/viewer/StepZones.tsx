import { StyleSheet, View } from 'react-native';
import { useA11yStore } from '@/app/device/useA11yStore';
import { useTranslation } from '@/i18n/useTranslation';
import { AccessibilityButton } from '@/ui/accessibility/AccessibilityButton';
import { PressableArea } from '@/ui/buttons/PressableArea';

type StepZonesProps = {
  onNext: () => void;
  onPrevious: () => void;
  /** Hears true as soon as a half is held, and false at its release. */
  onHold: (isHeld: boolean) => void;
};

const HOLD_AFTER = 200;

/** A tap on the right half goes on, on the left half back. Screen readers get two buttons instead. */
export function StepZones({ onNext, onPrevious, onHold }: StepZonesProps) {
  const { t } = useTranslation();
  const isScreenReaderOn = useA11yStore((device) => device.screenReaderEnabled);
  const Step = isScreenReaderOn ? AccessibilityButton : PressableArea;
  const zone = isScreenReaderOn
    ? {}
    : {
        accessibilityRole: 'button' as const,
        delayLongPress: HOLD_AFTER,
        onLongPress: () => onHold(true),
        onPressOut: () => onHold(false),
        style: styles.half,
      };
  return (
    <View style={[StyleSheet.absoluteFill, styles.halves]}>
      <Step
        {...zone}
        accessibilityLabel={t('accessibility:Shops.Pekto.Stories.PreviousStory.AccessibilityLabel')}
        onPress={onPrevious}
      />
      <Step
        {...zone}
        accessibilityLabel={t('accessibility:Shops.Pekto.Stories.NextStory.AccessibilityLabel')}
        onPress={onNext}
      />
    </View>
  );
}

const styles = StyleSheet.create({ halves: { flexDirection: 'row' }, half: { flex: 1 } });
