/*
 * Shows a photo in the page and opens the same photo over the whole screen when it is pressed. One
 * picture state feeds both views, so the full view needs no load of its own. If the photo has
 * failed, a press tries again instead of opening.
 */
import { useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { usePicture } from '@/app/files/usePicture';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';
import { AttachedPicture } from './AttachedPicture';
import { FullPicture } from './FullPicture';

type ImageViewerProps = {
  /** Of the server or of the device. */
  uri: string;
  /** With its name, ending included, the photo can be shared. */
  name?: string | null;
  /**
   * Used only together with a name; without a type the shared file is passed on as 'image/jpeg'.
   */
  type?: string | null;
  accessibilityLabelImage: string;
  accessibilityHintImage?: string;
  accessibilityLabelClose: string;
  /** The full view has been closed. */
  onClose?: () => void;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
};

/** A photo that opens over the whole screen, to be read from close by. */
export function ImageViewer({
  uri,
  name,
  type,
  accessibilityLabelImage,
  accessibilityHintImage,
  accessibilityLabelClose,
  onClose,
  label,
  labelStyle,
}: ImageViewerProps) {
  const { styles } = useThemedStyles(themedStyles);
  // A press during loading sets this already, though the full view is drawn only once there is a
  // source. It then opens as soon as the photo arrives.
  const [isOpen, setIsOpen] = useState(false);
  const picture = usePicture(uri);
  const close = () => {
    // The full view has several ways to close. A call that comes when it is already closed must
    // not report another closing to the caller.
    if (!isOpen) return;
    setIsOpen(false);
    onClose?.();
  };
  return (
    <>
      {label && <Text.Body style={[styles.label, labelStyle]}>{label}</Text.Body>}
      <Pressable
        accessibilityRole="imagebutton"
        accessibilityLabel={accessibilityLabelImage}
        accessibilityHint={accessibilityHintImage}
        onPress={picture.hasFailed ? picture.retry : () => setIsOpen(true)}
      >
        <AttachedPicture picture={picture} />
      </Pressable>
      {picture.source && (
        <FullPicture
          isOpen={isOpen}
          source={picture.source}
          file={name ? { uri, name, type: type ?? 'image/jpeg' } : undefined}
          title={accessibilityLabelImage}
          closeLabel={accessibilityLabelClose}
          onClose={close}
        />
      )}
    </>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  label: { marginBottom: spacing.s, color: colors.colorNeutral500 },
}));
