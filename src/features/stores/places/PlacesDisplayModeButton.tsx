/*
 * Draws the floating button that switches between list and map. The caller owns the mode: the
 * button reads its icon and texts from the current one and reports the other one when pressed. It
 * sits at the bottom of the area it shares with list and map, and moves up when a sheet covers
 * that place.
 */
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { Text } from '@/ui/text/Text';
import { DISPLAY_MODE, DISPLAY_MODE_INFO, type DisplayMode } from '../domain/displayMode';

type Props = {
  displayMode: DisplayMode;
  onChangeDisplayMode?: (mode: DisplayMode) => void;
  /** Of the selected place, which lies over the map. */
  sheetHeight?: number;
};

/** Floats over list and map, and leads to the other one. */
export function PlacesDisplayModeButton({ displayMode, onChangeDisplayMode, sheetHeight }: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // Looked up by the mode that is showing, not by the one the press leads to.
  const info = DISPLAY_MODE_INFO[displayMode];
  // Without a handler there is nothing to switch to, so no button. The hooks above must stay
  // before this return.
  if (!onChangeDisplayMode || !info) return null;
  const { LIST, MAP } = DISPLAY_MODE;
  // Letters can be large and names long.
  const aboveSheet = sheetHeight !== undefined && {
    bottom: Math.max(200, sheetHeight + theme.spacing.m),
  };
  // Without a sheet height aboveSheet is false and the bottom of the style holds. If spacing.m is
  // 16, a sheet of 150 gives 166, raised to 200, and one of 300 gives 316.
  return (
    <View style={[styles.place, aboveSheet]}>
      <PressableArea
        accessibilityRole="button"
        accessibilityLabel={t(info.accessibilityLabel)}
        accessibilityHint={t(info.accessibilityHint)}
        testID={makeTestID('placesDisplayModeButton')}
        onPress={() => onChangeDisplayMode(displayMode === LIST ? MAP : LIST)}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Icon source={info.icon} />
        <Text.Body medium style={styles.title}>
          {t(info.title)}
        </Text.Body>
      </PressableArea>
    </View>
  );
}

/**
 * With box-none the wrapper lets touches beside the button through to the list or map behind it.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  place: {
    position: 'absolute',
    zIndex: 1,
    bottom: spacing.m,
    alignSelf: 'center',
    pointerEvents: 'box-none',
  },
  button: {
    ...Shadows.shadowButton,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.m,
    borderRadius: borderRadius.max,
    backgroundColor: colors.colorPrimary500,
  },
  pressed: { backgroundColor: colors.colorPrimary400 },
  title: { color: colors.colorNeutral000 },
}));
