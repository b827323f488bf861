import { useRoute } from '@react-navigation/native';
import { DkmOnboardedGuard } from '@/features/shops';
import type { Frame } from '@/navigation/registry';
import { ThemeProvider } from '@/theme/ThemeProvider';
import type { ListForIngredients } from '../screens';

/** Around the way of ingredients to a list. That of the main brand is made when the customer chooses a store. */
export const IngredientsToShoppingListFrame: Frame = ({ Stack }) => {
  const first = useRoute().params as { params?: ListForIngredients } | undefined;
  if (first?.params?.shoppingListType !== 'dkm') return <Stack />;
  return (
    <ThemeProvider theme="dkm">
      <DkmOnboardedGuard>
        <Stack />
      </DkmOnboardedGuard>
    </ThemeProvider>
  );
};
