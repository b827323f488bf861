/*
 * Shows the attachment of a receipt or warranty in its edit form, or a button to add one. Which of
 * the two appears depends on `attachment.file` alone. The pick menu hands its choice to
 * `attachment.pick` and the file view calls `attachment.remove`, so the state lives with the
 * caller and comes back through the props.
 */
import { View } from 'react-native';
import type { RemoteFile } from '@/app/files/remoteFile';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useKeptFocus } from '@/ui/accessibility/useKeptFocus';
import { Button } from '@/ui/buttons/Button';
import { Divider } from '@/ui/lists/Divider';
import { FilePicker } from '../../files/FilePicker';
import type { Attachment } from './useAttachment';
import { useFilePickMenu } from './useFilePickMenu';

type AttachmentFieldProps = {
  /**
   * Becomes part of the translation keys, so "Receipts" looks up
   * `Profile.Receipts.DetailEdit.TertiaryButton`.
   */
  kind: 'Receipts' | 'Warranties';
  attachment: Attachment;
  allowsPdf?: boolean;
  onOpenFile?: (file: RemoteFile) => Promise<unknown>;
};

/** The photo or document that comes with it, or the way to add one. */
export function AttachmentField({ kind, attachment, allowsPdf, onOpenFile }: AttachmentFieldProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const showFilePickMenu = useFilePickMenu({ allowsPdf, onPick: attachment.pick });
  // The ref belongs on the outer view, which stays mounted while the file and the button take each
  // other's place. On one of the inner views it would be lost with each switch.
  const block = useKeptFocus();
  return (
    <View ref={block}>
      {attachment.file ? (
        <View style={styles.file}>
          <FilePicker
            file={attachment.file}
            onOpenFile={onOpenFile}
            onDeleteFile={attachment.remove}
            accessibilityLabelImage={t(
              `accessibility:Profile.${kind}.Detail.AccessibilityLabel.Image`,
            )}
            accessibilityLabelDeleteIcon={t(
              `accessibility:Profile.${kind}.DetailEdit.AccessibilityLabel.DeleteFile`,
            )}
          />
        </View>
      ) : (
        <View style={styles.button}>
          <Divider />
          <Button.Tertiary
            title={t(`Profile.${kind}.DetailEdit.TertiaryButton`)}
            onPress={showFilePickMenu}
            testID={makeTestID('addAttachmentButton')}
          />
          <Divider />
        </View>
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  file: { margin: spacing.m },
  button: { marginTop: spacing.m },
}));
