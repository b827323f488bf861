import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { object, string } from 'yup';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Pressable } from '@/ui/buttons/Pressable';
import { FormField } from '@/ui/forms/FormField';
import { FormInput } from '@/ui/forms/FormInput';
import { useValidatedForm } from '@/ui/forms/useValidatedForm';
import { KeyboardAwareScrollView } from '@/ui/keyboard/KeyboardAwareScrollView';
import { Text } from '@/ui/text/Text';
import { useToast } from '@/ui/toasts/useToast';
import { usePektoApplyPromotionCode } from './usePromotionCode';

type EnterPromotionCodeProps = {
  orderId: string;
  /** One that was refused before. */
  code: string;
};

export function EnterPromotionCode({ orderId, code }: EnterPromotionCodeProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const leaveScreen = useLeaveScreen();
  const { showToast } = useToast();
  const { applyPromotionCode } = usePektoApplyPromotionCode();
  const refusal = t('pekto:Basket.PromotionCode.Enter.Input.Error');
  const form = useValidatedForm({
    defaultValues: { code },
    validationSchema: object({
      code: string().trim().required(t('pekto:Basket.PromotionCode.Enter.Input.Required')),
    }),
    async onSubmit({ code: promotionCode }, { setError }) {
      // A failure has been told.
      const answer = await applyPromotionCode({ orderId, promotionCode }).catch(() => undefined);
      if (!answer) return;
      if (!answer.promotionCode?.isValid) {
        setError('code', { message: refusal });
        return;
      }
      Keyboard.dismiss();
      showToast({
        text: t('pekto:Basket.PromotionCode.Toast.Applied'),
        tracking: { topic: 'pekto promotion code applied' },
      });
      leaveScreen();
    },
  });
  const { isSubmitting } = form.formState;
  const { setError } = form;
  useEffect(() => {
    if (code) setError('code', { message: refusal });
  }, [code, refusal, setError]);

  return (
    <KeyboardAwareScrollView contentContainerStyle={styles.content}>
      <Text.Body>{t('pekto:Basket.PromotionCode.Enter.Title')}</Text.Body>
      <FormField form={form} name="code">
        {({ value, error, onChange, ...field }) => {
          // One that was refused before says so at once.
          const shownError =
            error ?? (value === code ? form.formState.errors.code?.message : undefined);
          return (
            <FormInput
              {...field}
              value={value}
              isError={Boolean(shownError)}
              style={styles.field}
              subLabel={shownError}
              onChangeText={onChange}
              label={t('pekto:Basket.PromotionCode.Enter.Input.Label')}
              // oxlint-disable-next-line jsx-a11y/no-autofocus -- the screen asks for nothing else
              autoFocus
              autoCorrect={false}
              autoCapitalize="none"
              returnKeyType="done"
              disabled={isSubmitting}
              onSubmitEditing={form.submit}
              testID={makeTestID('promotionCodeInput')}
              rightIcon={
                value ? (
                  <Pressable
                    accessibilityRole="button"
                    accessibilityLabel={t('pekto:Basket.PromotionCode.Enter.Input.ClearLabel')}
                    disabled={isSubmitting}
                    hitSlop={12}
                    onPress={() => onChange('')}
                  >
                    <Icon source="FunctionalClose" color={theme.colors.colorNeutral600} />
                  </Pressable>
                ) : undefined
              }
            />
          );
        }}
      </FormField>
      <Button.Primary
        title={t('pekto:Basket.PromotionCode.Enter.PrimaryButton')}
        loading={isSubmitting}
        disabled={Boolean(form.formState.errors.code)}
        testID={makeTestID('confirmPromotionCode')}
        onPress={form.submit}
      />
    </KeyboardAwareScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  content: { gap: spacing.m, padding: spacing.m },
  field: { marginTop: 0, marginHorizontal: 0 },
}));
