import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { ContactShopListItem } from '@/features/home';
import { useTranslation } from '@/i18n/useTranslation';

export const PektoHomeContactShop = memo(function PektoHomeContactShop() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <ContactShopListItem
      title={t('pekto:ContactUs.FeatureTitle')}
      subtitle={t('pekto:ContactUs.SubTitle')}
      onPress={() => navigation.navigate('CUSTOMER_SERVICES_CONTACTUS', { storeType: 'pekto' })}
    />
  );
});
