/*
 * Draws list rows with a small square and a line beside it, either a single row or a whole busy
 * list through LoaderList.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { ListItem } from '../lists/ListItem';
import { LoaderList, type LoaderListProps } from './LoaderList';
import { Skeleton } from './Skeleton';

type ListItemContentLoaderProps = {
  bottomDivider?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A row that will hold a check box or an icon, and a line of text. */
export function ListItemContentLoader({
  bottomDivider = true,
  containerStyle,
}: ListItemContentLoaderProps) {
  return (
    <ListItem bottomDivider={bottomDivider} containerStyle={containerStyle}>
      <ListItem.Content>
        <Skeleton width={376} height={36} shapes={BOX_AND_LINE} />
      </ListItem.Content>
    </ListItem>
  );
}

export function ListItemContentLoaders(props: LoaderListProps) {
  return <LoaderList {...props} renderItem={renderRow} />;
}

/**
 * Hands over no properties, so rows in the list have the default divider and no style of their
 * own.
 */
const renderRow = () => <ListItemContentLoader />;

/**
 * Both shapes have their middle at 22: 10 + 24 / 2 and 14 + 16 / 2. The line starts 16 after the
 * square ends.
 */
const BOX_AND_LINE = [
  { x: 0, y: 10, width: 24, height: 24, radius: 6 },
  { x: 40, y: 14, width: 176, height: 16, radius: 4 },
];
