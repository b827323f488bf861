import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { PhoneType } from '@/api/schema/enums';
import { isNotNullish } from '@/app/helpers/values';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import type { Phone } from '@/app/phones/phoneNumber';
import { useSignOut } from '@/app/store/reset/useSignOut';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityFocus } from '@/ui/accessibility/useAccessibilityFocus';
import { Button } from '@/ui/buttons/Button';
import { LoadedProfile } from '../components/LoadedProfile';
import { MandatoryDataPage } from './MandatoryDataPage';
import { PreferredPhoneRadioButtonSection } from './PreferredPhoneRadioButtonSection';
import { useUpdatePreferredPhoneNumber } from './useUpdatePreferredPhoneNumber';

const KINDS = [
  { type: PhoneType.Mobile, label: 'Mobile' },
  { type: PhoneType.Fixed, label: 'Landline' },
] as const;

/** Of several numbers of one kind, the customer keeps one. */
export function PreferredPhoneNumberChoiceScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const exit = useSignOut();
  const navigation = useNavigation();
  const [chosen, setChosen] = useState<Partial<Record<PhoneType, Phone>>>({});
  const [isOverlooked, setIsOverlooked] = useState(false);
  const [isSaving, setIsSaving] = useState(false);
  const [explanation, focusExplanation] = useAccessibilityFocus();
  const { performOnline } = useOfflineToast();
  const updatePhoneNumbers = useUpdatePreferredPhoneNumber('Choice');

  const toggle = (type: PhoneType, phone: Phone) => {
    setIsOverlooked(false);
    const isChosen = chosen[type]?.number === phone.number;
    setChosen({ ...chosen, [type]: isChosen ? undefined : phone });
  };
  const save = async () => {
    const kept = KINDS.map(({ type }) => chosen[type]).filter(isNotNullish);
    if (kept.length === 0) {
      setIsOverlooked(true);
      return focusExplanation();
    }
    setIsSaving(true);
    // Once it is saved, the customer is led on from here.
    if (!(await updatePhoneNumbers(kept))) setIsSaving(false);
  };
  return (
    <MandatoryDataPage
      testID="preferredPhoneNumberChoiceScrollView"
      title={t('Onboarding.PreferredPhoneNumber.Choice.Header.FeatureTitle')}
      subtitle={t('Onboarding.PreferredPhoneNumber.Choice.Header.BodyCopy')}
      subtitleRef={explanation}
      isOverlooked={isOverlooked}
      signOutLabel={t('Onboarding.PreferredPhoneNumber.Choice.Header.TertiaryButton')}
      exit={exit}
    >
      <LoadedProfile>
        {({ phone: phones }) =>
          KINDS.map(({ type, label }) => (
            <PreferredPhoneRadioButtonSection
              key={type}
              title={t(`Onboarding.PreferredPhoneNumber.Choice.FieldLabel.${label}`)}
              phones={phones?.filter((phone) => phone.type === type)}
              checkedItem={chosen[type]}
              onPress={(phone) => toggle(type, phone)}
            />
          ))
        }
      </LoadedProfile>
      <View style={styles.buttons}>
        <Button.Primary
          title={t('Onboarding.PreferredPhoneNumber.Choice.PrimaryButton')}
          loading={isSaving}
          onPress={() => performOnline({ onSuccess: () => void save() })}
          testID={makeTestID('saveProfileButton')}
        />
        <Button.Secondary
          title={t('Onboarding.PreferredPhoneNumber.Choice.SecondaryButton')}
          onPress={() => navigation.navigate('PREFERRED_PHONE_NUMBER_ADD_NEW_SCREEN')}
          testID={makeTestID('secondaryButton')}
        />
      </View>
    </MandatoryDataPage>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  buttons: { gap: spacing.m, margin: spacing.m },
}));
