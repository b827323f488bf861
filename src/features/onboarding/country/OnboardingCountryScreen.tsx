import { useState } from 'react';
import { Image, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CountryCode } from '@/api/schema/enums';
import { ENGLISH_COUNTRY_NAMES } from '@/app/addresses/countryNames';
import {
  SUPPORTED_APP_COUNTRIES,
  useAppCountry,
  useSetPreferredAppCountry,
} from '@/app/country/appCountry';
import { getCountryFlagImage, getCountryNameTranslationKey } from '@/app/country/countryNames';
import { useChangeAppCountry } from '@/app/country/useChangeAppCountry';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { PICTURE_WIDTH } from '@/theme/column';
import { Icon } from '@/theme/icons/Icon';
import { imageOnboardingCountryTopBackground } from '@/theme/illustrations/pictures';
import { useDarkStatusBar } from '@/theme/statusBar';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { HIDDEN_FROM_SCREEN_READERS } from '@/ui/accessibility/hiddenFromScreenReaders';
import { leadFocusTo } from '@/ui/accessibility/leadFocusTo';
import { Button } from '@/ui/buttons/Button';
import { RadioButton } from '@/ui/choices/RadioButton';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import { useCountrySelection } from './useCountrySelection';

type AppCountry = (typeof SUPPORTED_APP_COUNTRIES)[number];

const getValidDefaultCountry = (suggested: string | null | undefined): AppCountry =>
  SUPPORTED_APP_COUNTRIES.find((country) => country === suggested) ?? CountryCode.Be;

/** Asks customers with a foreign phone number where they shop. */
export function OnboardingCountryScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const { phoneCountry } = useCountrySelection();
  const [selected, setSelected] = useState(() => getValidDefaultCountry(phoneCountry));
  const confirm = useConfirmCountry();
  useDarkStatusBar({ isTranslucent: true });
  return (
    <ScrollView
      {...accessibilityProps({ role: 'main' })}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <Image
        {...HIDDEN_FROM_SCREEN_READERS}
        source={imageOnboardingCountryTopBackground}
        resizeMode="cover"
        testID={makeTestID('onboardingCountryImage')}
        style={styles.picture}
      />
      <View style={[styles.question, { paddingBottom: bottom }]}>
        <Text.Header3 aria-level={1} style={styles.title}>
          {t('Onboarding.Country.Title')}
        </Text.Header3>
        <RadioGroup label={t('Onboarding.Country.Title')}>
          {SUPPORTED_APP_COUNTRIES.map((country, position) => (
            <CountryRow
              key={country}
              country={country}
              isSelected={country === selected}
              isLast={position === SUPPORTED_APP_COUNTRIES.length - 1}
              onSelect={() => setSelected(country)}
            />
          ))}
        </RadioGroup>
        <Button.Primary
          title={t('Onboarding.Country.Button')}
          testID={makeTestID('onboardingCountryButton')}
          containerStyle={styles.button}
          onPress={() => {
            confirm(selected);
            // It goes together with all that stands around it.
            leadFocusTo(null);
          }}
        />
      </View>
    </ScrollView>
  );
}

type CountryRowProps = {
  country: AppCountry;
  isSelected: boolean;
  isLast: boolean;
  onSelect: () => void;
};

function CountryRow({ country, isSelected, isLast, onSelect }: CountryRowProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const name = t(getCountryNameTranslationKey(country));
  return (
    <ListItem
      accessibilityRole="radio"
      accessibilityLabel={name}
      accessibilityState={{ selected: isSelected, checked: isSelected }}
      testID={makeTestID(`countryChoiceListItem_${name}`)}
      bottomDivider={!isLast}
      containerStyle={styles.row}
      onPress={onSelect}
    >
      <RadioButton checked={isSelected} testID={makeTestID('countrySelectionRadioButton')} />
      <Text.Body medium style={styles.name}>
        {name}
      </Text.Body>
      <Icon source={getCountryFlagImage(country)} />
    </ListItem>
  );
}

function useConfirmCountry() {
  const appCountry = useAppCountry();
  const setPreferredAppCountry = useSetPreferredAppCountry();
  const changeAppCountry = useChangeAppCountry();
  return (country: CountryCode) => {
    const name = ENGLISH_COUNTRY_NAMES.find(({ value }) => value === country)?.label;
    Analytics.trackEvent({
      event_name: 'interaction',
      interaction_name: 'click: shopping country selection',
      interaction_details1: name ?? '',
    });
    if (country === appCountry) setPreferredAppCountry(country);
    else changeAppCountry(country);
  };
}

const themedStyles = ThemedStyleSheet.create(
  ({ colors, metrics: { gridSize, height }, spacing }) => ({
    page: { flex: 1, backgroundColor: colors.colorNeutral000 },
    content: { flexGrow: 1 },
    // Its own proportions, as far as the question leaves it room.
    picture: {
      alignSelf: 'center',
      width: '100%',
      // On a window that lies on its side the people in it would lose their heads.
      maxWidth: Math.min(PICTURE_WIDTH, height * 0.6),
      height: 'auto',
      aspectRatio: 1125 / 945,
      maxHeight: height * 0.4,
    },
    question: { alignSelf: 'center', width: '100%', maxWidth: gridSize * 60 },
    title: { margin: spacing.m, marginTop: spacing.l, textAlign: 'center' },
    row: { alignItems: 'center' },
    name: { flex: 1 },
    button: { margin: spacing.m, marginTop: spacing.l },
  }),
);
