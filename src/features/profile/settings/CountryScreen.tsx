/*
 * Lets the customer pick a country and applies the choice only after confirmation. Picking the
 * other one changes just the local selection, which makes the confirmation visible. Cancelling
 * puts the selection back, and confirming changes the app country and resets the navigation.
 */
import { useState } from 'react';
import { CountryCode } from '@/api/schema/enums';
import { SUPPORTED_APP_COUNTRIES, useAppCountry } from '@/app/country/appCountry';
import { getCountryFlagImage, getCountryNameTranslationKey } from '@/app/country/countryNames';
import { useChangeAppCountry } from '@/app/country/useChangeAppCountry';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavigateToInApp } from '@/navigation/useNavigateToInApp';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { MenuPage } from '@/ui/lists/MenuPage';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ChoiceItem } from './ChoiceItem';
import { CountryChangeConfirmation } from './CountryChangeConfirmation';

/** Where the customer shops. Another country is another app, so it has to be confirmed. */
export function CountryScreen() {
  const { t } = useTranslation();
  // Any country but France is treated as Belgium here.
  const isFrance = useAppCountry() === CountryCode.Fr;
  const current = isFrance ? CountryCode.Fr : CountryCode.Be;
  // The screen counts on exactly two countries: the modal and confirm use this value and not the
  // selected one, so a third choice would need selected in its place.
  const other = isFrance ? CountryCode.Be : CountryCode.Fr;
  // Differs from current only while the question is open. Once useAppCountry returns the confirmed
  // country, the two are equal again and the modal closes without another call.
  const [selected, setSelected] = useState<CountryCode>(current);
  const changeAppCountry = useChangeAppCountry();
  const { handleResetNavigationToInApp } = useNavigateToInApp();
  const confirm = () => {
    changeAppCountry(other);
    handleResetNavigationToInApp();
  };
  return (
    <MenuPage>
      <RadioGroup
        actsAtOnce
        label={t('Profile.Settings.Country.SectionBreak')}
        testID={makeTestID('countryView')}
      >
        <SectionHeader title={t('Profile.Settings.Country.SectionBreak')} />
        {SUPPORTED_APP_COUNTRIES.map((country) => {
          // The translated name is also part of the test ID, which therefore changes with the
          // language of the app.
          const name = t(getCountryNameTranslationKey(country));
          return (
            <ChoiceItem
              key={country}
              title={name}
              icon={getCountryFlagImage(country)}
              isSelected={country === selected}
              testID={`countryChoiceListItem_${name}`}
              buttonTestID="countrySelectionRadioButton"
              onSelect={() => setSelected(country)}
            />
          );
        })}
      </RadioGroup>
      <CountryChangeConfirmation
        visible={selected !== current}
        fromCountry={current}
        toCountry={other}
        onConfirm={confirm}
        onCancel={() => setSelected(current)}
      />
    </MenuPage>
  );
}
