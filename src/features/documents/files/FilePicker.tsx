/*
 * Shows a single file, as a picture if its type says so and otherwise as a name between two
 * dividers that can be pressed. Pictures are loaded as soon as they are drawn, whereas a document
 * waits for a press and is opened by the caller's function. While that function runs, a spinner
 * replaces the name and the delete button disappears. The delete button lies over the content, so
 * its place depends on whether there is a picture and a label.
 */
import { useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import type { RemoteFile } from '@/app/files/remoteFile';
import { usePicture } from '@/app/files/usePicture';
import { ellipsize } from '@/app/text/ellipsize';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Pressable } from '@/ui/buttons/Pressable';
import { Divider } from '@/ui/lists/Divider';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { AttachedPicture } from './AttachedPicture';
import { FileType, getFileType } from './fileType';

type FilePickerProps = {
  file: RemoteFile;
  /** For documents: without it the name can't be pressed. */
  onOpenFile?: (file: RemoteFile) => Promise<unknown>;
  /**
   * Without it there is no delete button. The component doesn't remove the file itself, it only
   * reports the press.
   */
  onDeleteFile?: () => void;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  fileNameStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  accessibilityLabelImage?: string;
  accessibilityHintImage?: string;
  accessibilityLabelDeleteIcon?: string;
  accessibilityHintDeleteIcon?: string;
  accessibilityHintFileName?: string;
};

/** The one file that comes with a receipt or a warranty: a photo, or a document by its name. */
export function FilePicker({
  file,
  onOpenFile,
  onDeleteFile,
  label,
  labelStyle,
  fileNameStyle,
  containerStyle,
  imageStyle,
  accessibilityLabelImage,
  accessibilityHintImage,
  accessibilityLabelDeleteIcon,
  accessibilityHintDeleteIcon,
  accessibilityHintFileName,
}: FilePickerProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  // True from the press until the caller's promise settles. It takes away the name and the delete
  // button together, so the file can't be opened twice or removed halfway.
  const [isOpening, setIsOpening] = useState(false);
  // Goes by the MIME type, not by the ending of the name: 'image/png' is a picture, while
  // 'application/pdf' or a missing type is a document.
  const isImage = getFileType(file.type) === FileType.ImageFile;

  const open = async () => {
    // The name is already disabled without this function; the check also lets the call below
    // compile.
    if (!onOpenFile) return;
    setIsOpening(true);
    try {
      // The spinner lasts as long as this promise, so the caller should return one that settles
      // when the opening is done.
      await onOpenFile(file);
    } finally {
      // Runs after a failure too. Without it a failed opening would leave the spinner in place and
      // the name could not be pressed again.
      setIsOpening(false);
    }
  };

  return (
    <View style={[styles.block, containerStyle]}>
      {label && <Text.Subtext style={[styles.label, labelStyle]}>{label}</Text.Subtext>}
      {isImage ? (
        <View
          {...accessibilityProps({
            accessible: true,
            accessibilityRole: 'image',
            accessibilityLabel: accessibilityLabelImage,
            accessibilityHint: accessibilityHintImage,
          })}
        >
          <Photo uri={file.uri} style={[styles.image, imageStyle]} />
        </View>
      ) : (
        <>
          <Divider />
          <View style={styles.document}>
            {isOpening ? (
              <ActivityIndicator
                size="small"
                color={theme.colors.colorNeutral800}
                style={styles.indicator}
              />
            ) : (
              <Pressable
                accessibilityRole="link"
                accessibilityLabel={file.name}
                accessibilityHint={accessibilityHintFileName}
                disabled={!onOpenFile}
                onPress={() => void open()}
                style={styles.nameControl}
              >
                <Text.Body medium style={[styles.name, fileNameStyle]}>
                  {ellipsize(file.name, 32)}
                </Text.Body>
              </Pressable>
            )}
          </View>
          <Divider />
        </>
      )}
      {onDeleteFile && !isOpening && (
        <Pressable
          accessibilityRole="imagebutton"
          accessibilityLabel={accessibilityLabelDeleteIcon}
          accessibilityHint={accessibilityHintDeleteIcon}
          onPress={onDeleteFile}
          style={[
            styles.remove,
            isImage && styles.removeOnImage,
            label !== undefined &&
              (isImage ? styles.removeOnLabelledImage : styles.removeBelowLabel),
          ]}
        >
          <Icon source="FunctionalTrash" color={theme.colors.colorPrimary500} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * A component of its own because hooks can't be called conditionally. This way usePicture runs for
 * pictures only, and a document isn't loaded just to show its name.
 */
function Photo({ uri, style }: { uri: string; style: StyleProp<ViewStyle> }) {
  return <AttachedPicture picture={usePicture(uri)} style={style} />;
}

/** How far the label pushes down what stands below it. */
const LABEL_HEIGHT = 28;

/**
 * The delete button takes its place from up to three styles, and the later ones win. Over a
 * labelled picture, removeOnImage sets top and right, then removeOnLabelledImage replaces only the
 * top. With a spacing.m of 16 that top would be 16 + 28 = 44.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  block: { backgroundColor: colors.colorNeutral000 },
  label: { marginBottom: spacing.s, color: colors.colorNeutral700 },
  image: { borderWidth: 1, borderColor: colors.colorNeutral300 },
  document: { minHeight: spacing.xxl + spacing.m, justifyContent: 'center' },
  indicator: { alignSelf: 'flex-start' },
  nameControl: { alignSelf: 'flex-start', paddingVertical: spacing.sm },
  name: { color: colors.colorPrimary500 },
  remove: {
    position: 'absolute',
    top: spacing.s,
    right: 0,
    padding: spacing.s,
    borderRadius: borderRadius.max,
    backgroundColor: colors.colorNeutral000,
  },
  removeOnImage: { top: spacing.m, right: spacing.m },
  removeBelowLabel: { top: spacing.s + LABEL_HEIGHT },
  removeOnLabelledImage: { top: spacing.m + LABEL_HEIGHT },
}));
