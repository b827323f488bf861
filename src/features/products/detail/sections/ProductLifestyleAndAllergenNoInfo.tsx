import { ListItem } from '@/ui/lists/ListItem';

type ProductLifestyleAndAllergenNoInfoProps = { title: string; subtitle: string };

export const ProductLifestyleAndAllergenNoInfo = ({
  title,
  subtitle,
}: ProductLifestyleAndAllergenNoInfoProps) => (
  <ListItem bottomDivider>
    <ListItem.Content>
      <ListItem.Title>{title}</ListItem.Title>
      <ListItem.Subtitle>{subtitle.trim()}</ListItem.Subtitle>
    </ListItem.Content>
  </ListItem>
);
