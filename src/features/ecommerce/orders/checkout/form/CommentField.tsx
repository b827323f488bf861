import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { TextFormField } from '@/ui/forms/TextFormField';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { CommentListItem } from './CommentListItem';
import { COMMENT_MAX_LENGTH, type CommentForm } from './useCommentForm';

type CommentFieldProps = {
  form: CommentForm;
  /** Words that were sent before show as such, until the customer wants to change them. */
  isAmend?: boolean;
};

export function CommentField({ form, isAmend = false }: CommentFieldProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const comment = useWatch({ control: form.control, name: 'comment' });
  const [isEditing, setIsEditing] = useState(!isAmend || !comment);
  return (
    <View>
      <SectionHeader title={t('pekto:Checkout.Summary.HomeDelivery.Comment.Title')} />
      {isEditing ? (
        <View style={styles.field}>
          <TextFormField
            form={form}
            name="comment"
            multiline
            maxLength={COMMENT_MAX_LENGTH}
            placeholder={t('pekto:Checkout.Summary.HomeDelivery.Comment.Placeholder')}
            accessibilityLabel={t(
              'accessibility:Shops.Pekto.Checkout.Summary.HomeDelivery.Comment.TextArea.AccessibilityLabel.AccessibilityLabel',
            )}
            accessibilityHint={t(
              'accessibility:Shops.Pekto.Checkout.Summary.HomeDelivery.Comment.TextArea.AccessibilityLabel.AccessibilityHint',
            )}
            subLabel={`${comment.length}/${COMMENT_MAX_LENGTH} ${t('pekto:Checkout.Summary.HomeDelivery.Comment.Subtitle')}`}
            inputContainerStyle={styles.input}
            style={styles.inner}
          />
        </View>
      ) : (
        <CommentListItem comment={comment} onPressEditComment={() => setIsEditing(true)} />
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  field: { padding: spacing.m, backgroundColor: colors.colorNeutral000 },
  input: { height: 188, alignItems: 'stretch' },
  inner: { marginTop: 0, marginHorizontal: 0 },
}));
