import { useState } from 'react';
import { judge } from '@/app/cache/changes/judge';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { useSetUserError } from '@/app/store/useUserError';
import { makeTestID } from '@/app/testing/testId';
import { getAlphaNumericString } from '@/app/text/characters';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { FormInput } from '@/ui/forms/FormInput';
import { KeyboardAwareScrollView } from '@/ui/keyboard/KeyboardAwareScrollView';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Text } from '@/ui/text/Text';
import { StatusBannerListItem } from './StatusBannerListItem';
import { useMobilityPromoCode } from './useMobilityPromoCode';
import { useRequestPromoCode } from './useRequestPromoCode';

/** The code with which each fuelling is cheaper. */
export function MobilityPromoCodeScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { isLoading, isError, refetch, ...codes } = useMobilityPromoCode();
  const { activePromoCode, pendingPromoCode } = codes;
  const { code, isCodeWrong, isSending, changeCode, sendCode } = useCodeForm(activePromoCode);
  if (isLoading) return <ActivityIndicator />;
  if (isError) return <FailureState onRetry={refetch} />;

  const activeLabel = t('Profile.Mobility.AddPromoCode.ActiveCode.Label');
  const newLabel = activePromoCode
    ? t('Profile.Mobility.AddPromoCode.PendingCode.Label')
    : activeLabel;
  return (
    <KeyboardAwareScrollView
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <Text.Body>{t('Profile.Mobility.AddPromoCode.HeroMessage')}</Text.Body>
      {activePromoCode && (
        <StatusBannerListItem label={activeLabel} status="active" title={activePromoCode} />
      )}
      {pendingPromoCode ? (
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
      ) : (
        <FormInput
          label={newLabel}
          value={code}
          onChangeText={changeCode}
          onSubmitEditing={() => void sendCode()}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
          isError={isCodeWrong}
          subLabel={
            isCodeWrong ? t('errors:Profile.Mobility.AddPromoCode.Form.ErrorMessage') : undefined
          }
          style={styles.field}
        />
      )}
      <Button.Primary
        title={t(
          activePromoCode || pendingPromoCode
            ? 'Profile.Mobility.AddPromoCode.PrimaryButton.UpdateTitle'
            : 'Profile.Mobility.AddPromoCode.PrimaryButton.AddTitle',
        )}
        loading={isSending}
        disabled={Boolean(pendingPromoCode) || code === ''}
        onPress={() => void sendCode()}
        testID={makeTestID('addPromoCodeButton')}
      />
    </KeyboardAwareScrollView>
  );
}

function useCodeForm(activePromoCode?: string) {
  const setUserError = useSetUserError();
  const [code, setCode] = useState('');
  const [isCodeWrong, setIsCodeWrong] = useState(false);
  const { mutateAsync, isPending: isSending } = useRequestPromoCode();

  const changeCode = (text: string) => {
    setIsCodeWrong(false);
    setCode(getAlphaNumericString(text));
  };
  const sendCode = useOneAtATime(async () => {
    if (code === '') return;
    try {
      await mutateAsync(code);
    } catch (error) {
      // Only the server knows which codes there are: without its answer nothing is wrong with this one.
      if (judge(error) === 'refused') setIsCodeWrong(true);
      else setUserError({ error, retryAction: () => void sendCode() });
      return;
    }
    setCode('');
    Analytics.trackEvent({
      event_name: 'interaction',
      interaction_name: activePromoCode
        ? 'click: update discount code'
        : 'click: add discount code',
      interaction_details1: code,
    });
  });
  return { code, isCodeWrong, isSending, changeCode, sendCode };
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { gap: spacing.l, padding: spacing.m },
  field: { marginTop: 0, marginHorizontal: 0 },
}));
