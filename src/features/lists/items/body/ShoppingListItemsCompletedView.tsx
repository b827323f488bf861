import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import {
  imageEmptyStatesDkmShoppingListChecked,
  imageEmptyStatesShoppingListChecked,
} from '@/theme/illustrations/pictures';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { HIDDEN_FROM_SCREEN_READERS } from '@/ui/accessibility/hiddenFromScreenReaders';
import { Button } from '@/ui/buttons/Button';
import { Image } from '@/ui/media/Image';
import { Text } from '@/ui/text/Text';
import { useClearListBottomSheet } from '../../sheets/useShoppingListBottomSheets';

/** All is in the trolley: on to the till, or to a fresh list. */
export function ShoppingListItemsCompletedView({ listId }: { listId: string }) {
  const { t } = useTranslation();
  const { styles, theme, themeName } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const clearList = useClearListBottomSheet({ listId });
  return (
    <View {...accessibilityProps({ accessibilityLiveRegion: 'polite' })} style={styles.page}>
      <View {...HIDDEN_FROM_SCREEN_READERS}>
        <Image
          source={
            themeName === 'dkm'
              ? imageEmptyStatesDkmShoppingListChecked
              : imageEmptyStatesShoppingListChecked
          }
        />
      </View>
      <Text.Body medium testID={makeTestID('allListItemsCheckedOfHeader')} style={styles.text}>
        {t('ShoppingLists.AddList.HeroMessage')}
      </Text.Body>
      <View style={styles.buttons}>
        <ThemeProvider theme="yelto">
          <Button.Primary
            title={t('Home.NavButton.YeltoCode')}
            iconSource="ToolsYeltoQrCode"
            testID={makeTestID('YeltoQRCodeButton')}
            onPress={() => navigation.navigate('HOME_YELTO_CODE_SCREEN')}
          />
        </ThemeProvider>
        <Button.Tertiary
          title={t('ShoppingLists.AddList.BottomsheetTitle.Clear')}
          titleStyle={styles.clear}
          iconSource="FunctionalTrash"
          iconColor={theme.colors.colorNeutral800}
          testID={makeTestID('shoppingListClearButton')}
          onPress={clearList}
        />
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: {
    alignItems: 'center',
    gap: spacing.m,
    padding: spacing.m,
    backgroundColor: colors.colorNeutral000,
  },
  text: { textAlign: 'center' },
  buttons: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    gap: spacing.s,
  },
  clear: { color: colors.colorNeutral600 },
}));
