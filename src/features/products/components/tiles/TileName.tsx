import { Platform, type StyleProp, type TextStyle } from 'react-native';
import { useA11yStore } from '@/app/device/useA11yStore';
import { HIDDEN_FROM_SCREEN_READERS } from '@/ui/accessibility/hiddenFromScreenReaders';
import { Text } from '@/ui/text/Text';

type TileNameProps = {
  name?: string | null;
  onPress?: () => void;
  isHidden?: boolean;
  style?: StyleProp<TextStyle>;
};

/**
 * A finger may press a tile anywhere. Keyboards and screen readers, which go from control to control, press its name:
 * a tile that were one control would swallow the heart and the buttons in it.
 */
export function TileName({ name, onPress, isHidden = false, style }: TileNameProps) {
  const needsControl = useA11yStore((device) => IS_BROWSER || device.screenReaderEnabled);
  return (
    <Text.Subtext
      {...(isHidden && HIDDEN_FROM_SCREEN_READERS)}
      onPress={needsControl && !isHidden ? onPress : undefined}
      style={style}
    >
      {name}
    </Text.Subtext>
  );
}

const IS_BROWSER = Platform.OS === 'web';
