import type { FlatListProps } from 'react-native';

/** Phones report all that a list needs. */
export const fitList = <Item,>(props: FlatListProps<Item>): FlatListProps<Item> => props;
