import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { FailureState } from '@/ui/states/FailureState';
import { Loader } from '@/ui/states/Loader';
import { usePektoBasket } from '../../data/usePektoBasket';
import { EnterPromotionCode } from './EnterPromotionCode';
import { ValidPromotionCode } from './ValidPromotionCode';

/** A basket has one code, or none. */
export const PektoBasketPromotionCodeScreen = () => (
  <ThemeProvider theme="pekto">
    <PromotionCode />
  </ThemeProvider>
);

function PromotionCode() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { pektoBasket, isLoading, isUnknown, refetch } = usePektoBasket();
  useNavTitle(t('pekto:Basket.PromotionCode.Title'));
  // It may have a code already.
  if (isLoading) return <Loader />;
  if (isUnknown) return <FailureState onRetry={refetch} />;
  const { code, isValid } = pektoBasket?.promotionCode ?? {};
  const orderId = pektoBasket?.orderId ?? '';
  return (
    <View style={styles.screen}>
      {code && isValid ? (
        <ValidPromotionCode code={code} orderId={orderId} />
      ) : (
        // Another phone can begin another basket.
        <EnterPromotionCode key={orderId} code={code ?? ''} orderId={orderId} />
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral100 },
}));
