/*
 * Draws list rows with one grey line each, either a single row or a whole busy list through
 * LoaderList.
 */
import { ListItem } from '../lists/ListItem';
import { LoaderList, type LoaderListProps } from './LoaderList';
import { Skeleton } from './Skeleton';

/** A row that will hold a line of text. */
export function ListContentLoader() {
  return (
    <ListItem bottomDivider>
      <ListItem.Content>
        <Skeleton width={376} height={36} shapes={LINE} />
      </ListItem.Content>
    </ListItem>
  );
}

export function ListContentLoaders(props: LoaderListProps) {
  return <LoaderList {...props} renderItem={renderRow} />;
}

/**
 * Stands outside the component, so the list gets the same function at each render.
 */
const renderRow = () => <ListContentLoader />;

const LINE = [{ x: 0, y: 10, width: 176, height: 16, radius: 4 }];
