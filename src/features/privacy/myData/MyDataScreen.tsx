/*
 * Shows a menu with two entries, one for access to the customer's data and one for its deletion,
 * and navigates to the screen behind each. It loads nothing and sends no request.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { MenuPage } from '@/ui/lists/MenuPage';
import { MenuItem } from '@/ui/lists/MenuItem';

/** What customers can demand about their data: to see it, and to have it deleted. */
export function MyDataScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // The route for deletion says RIGHT_OF_DELETION while its text keys say RightToDeletion, so
  // neither name can be derived from the other.
  return (
    <MenuPage>
      <MenuItem
        title={t('Profile.Privacy.MyData.MenuCardTitle.RightOfAccess')}
        subtitle={t('Profile.Privacy.MyData.MenuCardSubtitle.RightOfAccess')}
        onPress={() => navigation.navigate('PROFILE_PRIVACY_MY_DATA_RIGHT_OF_ACCESS')}
      />
      <MenuItem
        title={t('Profile.Privacy.MyData.MenuCardTitle.RightToDeletion')}
        subtitle={t('Profile.Privacy.MyData.MenuCardSubtitle.RightToDeletion')}
        onPress={() => navigation.navigate('PROFILE_PRIVACY_MY_DATA_RIGHT_OF_DELETION')}
      />
    </MenuPage>
  );
}
