import { makeTestID } from '@/app/testing/testId';
import { Foot } from '@/ui/bars/Foot';
import { Button } from '@/ui/buttons/Button';

type AddProductsFooterProps = {
  /** Says how many. */
  title: string;
  /** Some titles begin with a plus of their own. */
  hasIcon?: boolean;
  isDisabled: boolean;
  isLoading: boolean;
  onPress: () => void;
};

/** Below a list of products that are about to be added. */
export function AddProductsFooter({
  title,
  hasIcon = true,
  isDisabled,
  isLoading,
  onPress,
}: AddProductsFooterProps) {
  return (
    <Foot>
      <Button.Primary
        title={title}
        iconSource={hasIcon ? 'FunctionalPlus' : undefined}
        testID={makeTestID('confirmButton')}
        disabled={isDisabled}
        loading={isLoading}
        onPress={onPress}
      />
    </Foot>
  );
}
