import { useNavigation } from '@react-navigation/native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { EmptyState } from '@/ui/states/EmptyState';

export function NothingToSwapFor() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <EmptyState
      icon="FunctionalSearchQuestion"
      title={t('dkm:Stores.Assortment.Search.EmptyState.HeroMessage')}
      body={t('dkm:Stores.Assortment.Search.EmptyState.BodyCopy')}
    >
      <Button.Tertiary
        title={t('dkm:Stores.Assortment.Search.EmptyState.SecondaryButton')}
        testID={makeTestID('searchAssortmentButton')}
        onPress={() => navigation.goBack()}
      />
    </EmptyState>
  );
}
