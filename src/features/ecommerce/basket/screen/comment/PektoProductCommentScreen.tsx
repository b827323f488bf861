/*
 * Lets the customer write, change or delete the comment on one product, or only read it. The route
 * parameters go to useProductCommentForm, which returns the form and a separate action for
 * removal. The text field and the checkbox are bound to that form by name, and both the keyboard's
 * submit and the save button go through form.submit, so both are validated. Once a save or a
 * removal has been started, the hook calls navigation.goBack.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { RoundedCheckbox } from '@/ui/choices/RoundedCheckbox';
import { FormAccessibleErrorSummary } from '@/ui/forms/FormAccessibleErrorSummary';
import { FormField } from '@/ui/forms/FormField';
import { TextFormField } from '@/ui/forms/TextFormField';
import { KeyboardAwareScrollView } from '@/ui/keyboard/KeyboardAwareScrollView';
import { ListItem } from '@/ui/lists/ListItem';
import { COMMENT_MAX_LENGTH, useProductCommentForm } from './useProductCommentForm';

/**
 * The theme is set around ProductComment and not inside it, because useThemedStyles there has to
 * run below the provider to get the pekto colours and spacing.
 */
export const PektoProductCommentScreen = () => (
  <ThemeProvider theme="pekto">
    <ProductComment />
  </ThemeProvider>
);

/** What the customer asks of the person who picks a product: "green bananas". */
function ProductComment() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParameters, 'MODAL_PEKTO_PRODUCT_COMMENT_SCREEN'>>();
  // Without the parameter the comment can be edited. When it is true, the field is locked and the
  // checkbox and both buttons are left out, which leaves no control that saves.
  const { readOnly = false, productInBasket } = params;
  // removeComment is kept apart from form.submit because the form refuses an empty comment, and an
  // empty comment is exactly what a removal saves. Its button depends on the comment of the basket
  // line, not on what is in the field: text just typed, or remembered on the device, doesn't bring
  // it up.
  const { form, removeComment } = useProductCommentForm(params, navigation.goBack);
  // The bottom padding is the safe area or, where that is 0, the theme's medium spacing: an inset
  // of 34 gives 34, not 34 plus the spacing. It takes precedence over the general padding in
  // styles.content.
  return (
    <KeyboardAwareScrollView
      style={styles.screen}
      contentContainerStyle={[styles.content, { paddingBottom: bottom || theme.spacing.m }]}
    >
      <FormAccessibleErrorSummary
        {...form.summary}
        errorLabel={t('GlobalComponents.FormAccessibleErrorSummary.BodyCopy')}
      />
      <TextFormField
        form={form}
        name="comment"
        multiline
        maxLength={COMMENT_MAX_LENGTH}
        disabled={readOnly}
        editable={!readOnly}
        returnKeyType="done"
        onSubmitEditing={form.submit}
        placeholder={t('pekto:ProductDetail.Comment.TextArea.Placeholder')}
        accessibilityLabel={t(
          'accessibility:Shops.Pekto.ProductDetail.Comment.TextArea.AccessibilityLabel',
        )}
        accessibilityHint={t(
          'accessibility:Shops.Pekto.ProductDetail.Comment.TextArea.AccessibilityHint',
        )}
        testID={makeTestID('commentInput')}
        inputContainerStyle={styles.area}
        style={styles.field}
      />
      {!readOnly && (
        <>
          <FormField form={form} name="remember">
            {({ value, onChange }) => (
              <ListItem
                accessibilityRole="checkbox"
                accessibilityState={{ checked: value }}
                testID={makeTestID('rememberCheckbox')}
                onPress={() => onChange(!value)}
                containerStyle={styles.remember}
              >
                <RoundedCheckbox checked={value} />
                <ListItem.Content>
                  <ListItem.Title>
                    {t('pekto:ProductDetail.Comment.RememberCheckbox')}
                  </ListItem.Title>
                </ListItem.Content>
              </ListItem>
            )}
          </FormField>
          <View style={styles.buttons}>
            <Button.Primary
              title={t('pekto:ProductDetail.Comment.SaveButton')}
              testID={makeTestID('saveButton')}
              onPress={form.submit}
            />
            {Boolean(productInBasket?.comment) && (
              <Button.Tertiary
                title={t('pekto:ProductDetail.Comment.DeleteButton')}
                titleStyle={styles.delete}
                testID={makeTestID('deleteButton')}
                onPress={removeComment}
              />
            )}
          </View>
        </>
      )}
    </KeyboardAwareScrollView>
  );
}

/**
 * content already keeps the sides free, so the checkbox row sets its own horizontal padding to 0
 * and lines up with the field.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { gap: spacing.m, padding: spacing.m },
  area: { height: 188, alignItems: 'stretch' },
  field: { marginTop: 0, marginHorizontal: 0 },
  remember: { alignItems: 'center', paddingHorizontal: 0 },
  buttons: { flex: 1, justifyContent: 'flex-end', gap: spacing.s },
  delete: { color: colors.colorNeutral600 },
}));
