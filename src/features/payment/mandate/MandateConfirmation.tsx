import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { illustrationsSuccessMailSent } from '@/theme/illustrations/pictures';
import { useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { CTAModal } from '@/ui/modals/CTAModal';
import { Text } from '@/ui/text/Text';
import type { AccountOperation } from './accountOperation';

type Props = {
  operation: AccountOperation;
  /** Yelto has collected from this account before. */
  isIbanKnown: boolean;
  /** To whom the letter goes. */
  username: string;
  onClose: () => void;
};

/** The customer has signed at the bank: what happens next. */
export function MandateConfirmation({ operation, isIbanKnown, username, onClose }: Props) {
  const { t } = useTranslation();
  const { spacing } = useThemedStyles().theme;
  const base =
    `Profile.Payments.${operation}Owner.CardInfo.${isIbanKnown ? 'IbanKnown' : 'IbanNotKnown'}` as const;
  const [before, after] = t(`${base}.Description`, { username: NAME }).split(NAME);
  return (
    <CTAModal
      visible
      mode="secondary"
      image={illustrationsSuccessMailSent}
      title={t(`${base}.Title`)}
      description={
        <>
          {before}
          {after !== undefined && <Text.Body bold>{username}</Text.Body>}
          {after}
        </>
      }
      onClose={onClose}
      onBackButtonPress={onClose}
      buttons={
        <Button.Primary
          title={t(`${base}.PrimaryButton`)}
          onPress={onClose}
          containerStyle={{ marginHorizontal: spacing.m }}
          testID={makeTestID('doneButton')}
        />
      }
    />
  );
}

/** Marks where the name goes, which is set in bold. */
const NAME = '\u0000';
