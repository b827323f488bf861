/*
 * Shows the code that counts and the one that is waiting, and lets the customer ask for a code
 * while none is waiting. useMobilityPromoCode supplies both codes, and the form passes the typed
 * code to savePromoCode. That save shows the new code as pending under the same cache key, so the
 * hook returns it and the screen swaps the field for a banner.
 */
import { useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { getAlphaNumericString } from '@/app/text/characters';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { leadFocusTo } from '@/ui/accessibility/leadFocusTo';
import { FormField } from '@/ui/forms/FormField';
import { FormInput } from '@/ui/forms/FormInput';
import { FormPage } from '@/ui/forms/FormPage';
import { SaveButton } from '@/ui/forms/SaveButton';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Text } from '@/ui/text/Text';
import { savePromoCode } from './savePromoCode';
import { StatusBannerListItem } from './StatusBannerListItem';
import { useDiscountCodeForm } from './useDiscountCodeForm';
import { useMobilityPromoCode } from './useMobilityPromoCode';

/** The code with which each fuelling is cheaper. */
export function MobilityPromoCodeScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { isLoading, isError, refetch, ...codes } = useMobilityPromoCode();
  const { activePromoCode, pendingPromoCode } = codes;
  // Stands above the early returns because hooks have to run on each render. `onRequested` can
  // refer to `form` before this statement is done, since it doesn't run until a submit has
  // succeeded.
  const form = useDiscountCodeForm({
    hasCode: Boolean(activePromoCode),
    refusal: t('errors:Profile.Mobility.AddPromoCode.Form.ErrorMessage'),
    // The date isn't sent. It goes into the pending entry in the cache, so the banner can show one
    // before the server has answered.
    request: (promoCode) => savePromoCode({ promoCode, requestedDate: new Date().toISOString() }),
    // A refusal or a failure doesn't get here, so the typed code stays in the field to be
    // corrected or sent again.
    onRequested() {
      form.reset();
      // The code takes the place of its field.
      leadFocusTo(null);
    },
  });
  // Watches the one field, so that the button and the keyboard's submit key follow each change of
  // the text.
  const isEmpty = useWatch({ control: form.control, name: 'code' }) === '';
  if (isLoading) return <ActivityIndicator />;
  if (isError) return <FailureState onRetry={refetch} />;

  const activeLabel = t('Profile.Mobility.AddPromoCode.ActiveCode.Label');
  // A requested code is called pending just when it stands beside an active one. With A1 active
  // and B2 pending, two banners appear with different labels; with B2 alone, its banner bears the
  // active label, though its status is still pending. The input field uses this label too.
  const newLabel = activePromoCode
    ? t('Profile.Mobility.AddPromoCode.PendingCode.Label')
    : activeLabel;
  // A pending code both removes the field and disables the button, which keeps a second request
  // from being made. The button stays in view and says update as soon as either code exists.
  // Without a pending date the banner goes without its description.
  return (
    <FormPage testID="mobilityPromoCodeScrollView">
      <View style={styles.codes}>
        <Text.Body>{t('Profile.Mobility.AddPromoCode.HeroMessage')}</Text.Body>
        {activePromoCode && (
          <StatusBannerListItem label={activeLabel} status="active" title={activePromoCode} />
        )}
        {pendingPromoCode && (
          <StatusBannerListItem
            label={newLabel}
            status="pending"
            title={pendingPromoCode}
            description={
              codes.pendingPromoCodeDate &&
              t(
                activePromoCode
                  ? 'Profile.Mobility.AddPromoCode.PendingCode.MessageWithActiveCode'
                  : 'Profile.Mobility.AddPromoCode.PendingCode.MessageWithOutActiveCode',
                { date: codes.pendingPromoCodeDate },
              )
            }
          />
        )}
      </View>
      {!pendingPromoCode && (
        <FormField form={form} name="code">
          {({ error, onChange, ...field }) => (
            <FormInput
              {...field}
              label={newLabel}
              subLabel={error}
              onChangeText={(text) => onChange(getAlphaNumericString(text))}
              onSubmitEditing={isEmpty ? undefined : form.submit}
              autoCapitalize="none"
              autoCorrect={false}
              returnKeyType="done"
            />
          )}
        </FormField>
      )}
      <SaveButton
        form={form}
        title={t(
          activePromoCode || pendingPromoCode
            ? 'Profile.Mobility.AddPromoCode.PrimaryButton.UpdateTitle'
            : 'Profile.Mobility.AddPromoCode.PrimaryButton.AddTitle',
        )}
        disabled={Boolean(pendingPromoCode) || isEmpty}
        testID="addPromoCodeButton"
      />
    </FormPage>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  codes: { gap: spacing.l, marginTop: spacing.m, marginHorizontal: spacing.m },
}));
