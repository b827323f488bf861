import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { BottomBar, type BottomBarProps } from '@/ui/bars/BottomBar';
import { ToastDefaults } from '@/ui/toasts/ToastDefaults';
import { useToastOffset } from '@/ui/toasts/useToastOffset';

type Props = BottomBarProps & { onPressAddProduct: () => void };

/** The way to put more on a list. What toasts offer, such as to undo, stands above it. */
export function ListBottomBar({ onPressAddProduct, ...props }: Props) {
  const { t } = useTranslation();
  const [height, setHeight] = useState(0);
  const belowTheBar = useToastOffset();
  const isFocused = useIsFocused();
  return (
    <>
      <BottomBar
        {...props}
        buttonTitle={t('ShoppingLists.AddList.FloatingButton')}
        buttonIcon="FunctionalPlus"
        testID={makeTestID('addProductButton')}
        onButtonPress={onPressAddProduct}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      />
      {isFocused && <ToastDefaults offset={belowTheBar + height} />}
    </>
  );
}
