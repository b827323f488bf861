/*
 * Draws one card that can be pressed: a picture, a sign that overlaps its lower edge, a title and,
 * where asked for, a note that the shop is unavailable and a badge for something new. It keeps no
 * state and decides nothing about shops; whoever uses it supplies the texts, pictures and
 * handlers. That lets ShopsCards use it for the group's shops and for partners alike.
 */
import type { ReactNode } from 'react';
import { type ImageSourcePropType, View } from 'react-native';
import { isPhone } from '@/app/device/windowSize';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { Image } from '@/ui/media/Image';
import { Text } from '@/ui/text/Text';

type Props = {
  /**
   * Also the label for screen readers, which takes the place of the texts inside the card. Neither
   * the note nor the badge is part of it, so anything more that should be heard belongs in
   * accessibilityHint.
   */
  title: string;
  image: ImageSourcePropType;
  /** A shop of the group has a sign, a partner a picture of its own. */
  icon?: IconSource;
  /**
   * Drawn only when there is no icon; if both are given, the icon wins.
   */
  iconComp?: ReactNode;
  accessibilityHint?: string;
  /**
   * Stops the press, greys the title and adds the note. The picture stays as given, so another one
   * for a closed shop has to come from the caller.
   */
  disabled?: boolean;
  /**
   * Independent of disabled: a card can show both the note and the badge.
   */
  isNew?: boolean;
  testID?: string;
  /**
   * The card only reports that its picture didn't load. A replacement has to come in through
   * image.
   */
  onImageUriError?: () => void;
  onPress: () => void;
};

/** The door to a shop. */
export function ShopCard({
  title,
  image,
  icon,
  iconComp,
  accessibilityHint,
  disabled = false,
  isNew = false,
  testID,
  onImageUriError,
  onPress,
}: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  const unavailable = t('GlobalComponents.ShopCard.Label.Unavailable');
  // Holds a component, and needs its capital letter for JSX to treat it as one. A tablet gets the
  // larger heading only while the shop is available; a disabled card gets the small one on any
  // device.
  const Title = isPhone || disabled ? Text.Header5 : Text.Header3;
  return (
    <PressableArea
      accessibilityRole="button"
      accessibilityLabel={title}
      accessibilityHint={accessibilityHint}
      disabled={disabled}
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.frame}>
        <Image source={image} resizeMode="cover" onError={onImageUriError} style={styles.picture} />
      </View>
      <View style={styles.sign}>
        {icon ? (
          <Icon source={icon} size={theme.spacing.xxl} color={theme.colors.colorPrimary700} />
        ) : (
          iconComp
        )}
      </View>
      {/* Larger, the longest words wouldn't fit half a phone. */}
      <Title
        numberOfLines={accessibleNumberOfLines(3)}
        maxFontSizeMultiplier={1.5}
        style={[styles.title, disabled && styles.disabledTitle]}
      >
        {title}
      </Title>
      {disabled && (
        <Text.Subtext maxFontSizeMultiplier={1.3} style={styles.unavailable}>
          {unavailable}
        </Text.Subtext>
      )}
      {isNew && (
        <View style={styles.new}>
          <Text.Subtext style={styles.newText}>
            {t('GlobalComponents.ShopCard.Label.New')}
          </Text.Subtext>
        </View>
      )}
    </PressableArea>
  );
}

/**
 * The card fills its cell, so neighbours in a row come out equally high even if one title is
 * longer. The frame does the clipping and not the card, because clipping there would cut off the
 * shadow on iOS. The sign's negative margin pulls it up over the picture, where its own background
 * sets it apart. The badge is positioned absolutely and so doesn't push the rest down. A card 160
 * wide has a picture 90 high.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  card: {
    flex: 1,
    minHeight: 170,
    alignItems: 'center',
    paddingBottom: spacing.m,
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorNeutral000,
    ...Shadows.shadowCard,
  },
  pressed: { opacity: 0.7 },
  frame: {
    overflow: 'hidden',
    width: '100%',
    // Cut any flatter, nobody would recognise what is on it.
    aspectRatio: 16 / 9,
    borderTopLeftRadius: borderRadius.m,
    borderTopRightRadius: borderRadius.m,
    // Until the picture has come.
    backgroundColor: colors.colorNeutral200,
  },
  picture: { width: '100%', height: '100%' },
  sign: {
    marginTop: -spacing.l,
    padding: spacing.xs,
    borderRadius: 10,
    backgroundColor: colors.colorNeutral000,
  },
  title: { textAlign: 'center', paddingHorizontal: spacing.s },
  disabledTitle: { color: colors.colorNeutral500 },
  unavailable: { textAlign: 'center', color: colors.colorPromo500 },
  new: {
    position: 'absolute',
    top: spacing.s,
    right: spacing.s,
    paddingHorizontal: spacing.s,
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorError100,
  },
  newText: { color: colors.colorError600 },
}));
