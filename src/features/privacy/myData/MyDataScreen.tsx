import { useNavigation } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { MenuPage } from '../components/MenuPage';
import { PrivacyMenuItem } from '../components/PrivacyMenuItem';

/** What customers can demand about their data: to see it, and to have it deleted. */
export function MyDataScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <MenuPage>
      <PrivacyMenuItem
        title={t('Profile.Privacy.MyData.MenuCardTitle.RightOfAccess')}
        subtitle={t('Profile.Privacy.MyData.MenuCardSubtitle.RightOfAccess')}
        onPress={() => navigation.navigate('PROFILE_PRIVACY_MY_DATA_RIGHT_OF_ACCESS')}
      />
      <PrivacyMenuItem
        title={t('Profile.Privacy.MyData.MenuCardTitle.RightToDeletion')}
        subtitle={t('Profile.Privacy.MyData.MenuCardSubtitle.RightToDeletion')}
        onPress={() => navigation.navigate('PROFILE_PRIVACY_MY_DATA_RIGHT_OF_DELETION')}
      />
    </MenuPage>
  );
}
