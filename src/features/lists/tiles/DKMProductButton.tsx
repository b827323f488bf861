import { ProductButton, type ProductButtonProps } from '@/features/products';

type DKMProductButtonProps = Omit<ProductButtonProps, 'isExistingListItem'> & {
  isExistingDkmListItem?: boolean;
};

/** The list button by itself, for rows that aren't tiles. */
export const DKMProductButton = ({ isExistingDkmListItem, ...props }: DKMProductButtonProps) => (
  <ProductButton {...props} isExistingListItem={isExistingDkmListItem} />
);
