/*
 * Shows two screen headers, put together from the parts that hang on Header, on a tinted
 * background that makes their edges visible. The first has icon buttons, a badge and a subtitle;
 * the second has a banner, a logo and buttons with words. Between them they also show a disabled
 * button on either side of the title.
 */
import { View } from 'react-native';
import { noop } from '@/app/helpers/functions';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Header } from '@/ui/headers/Header';

export function Headers() {
  const { styles } = useThemedStyles(themedStyles);
  // Buttons with only an icon are given an accessibilityLabel, as they have no words for a screen
  // reader to speak. The subtitle stands outside Header.Row, next to it and not in it, because it
  // belongs below the title and its buttons.
  return (
    <View style={styles.list}>
      <Header divider>
        <Header.Row>
          <Header.BackButton
            backButtonIcon="FunctionalBack"
            accessibilityLabel="Back"
            onPress={noop}
          />
          <Header.Title>Mijn boodschappenlijstjes</Header.Title>
          <Header.NavButtons
            items={[
              { icon: 'FunctionalFilter', accessibilityLabel: 'Filter', badgeValue: 3 },
              { icon: 'FunctionalPlus', accessibilityLabel: 'New list', disabled: true },
            ]}
          />
        </Header.Row>
        <Header.Subtitle>A line below the title</Header.Subtitle>
      </Header>
      <Header
        banner={{
          text: 'Free delivery this week, from € 50 on',
          iconLeft: 'FunctionalMoreInfo',
          link: true,
          linkText: 'Read more',
          onPress: noop,
        }}
      >
        <Header.Row>
          <Header.BackButton backButtonIcon="FunctionalClose" accessibilityLabel="Close" disabled />
          <Header.Icon source="LogoBadgedHarvel" size={32} />
          <Header.Title>Harvel</Header.Title>
          <Header.NavButtons
            items={[
              { label: 'Reset', action: noop },
              { label: 'Save', disabled: true },
            ]}
          />
        </Header.Row>
      </Header>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  list: { gap: spacing.l, paddingVertical: spacing.m, backgroundColor: colors.colorNeutral100 },
}));
