import { ManualDocuments } from '../ManualDocuments';
import { ManualWarrantyItem } from './ManualWarrantyItem';
import { useManualWarranties } from './useManualWarranties';

/** The page of the warranties that the customer keeps by hand. */
export function ManualWarrantiesScreen() {
  const { warranties, ...pages } = useManualWarranties();
  return (
    <ManualDocuments
      kind="Warranties"
      pages={pages}
      sections={warranties}
      renderItem={(warranty) => <ManualWarrantyItem warranty={warranty} />}
    />
  );
}
