import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { fitList } from '../scrolling/fitList';

export type TrivonaFlatListProps<Item> = FlatListProps<Item> & { ref?: Ref<FlatList<Item>> };

export const TrivonaFlatList = <Item,>(props: TrivonaFlatListProps<Item>) => (
  <FlatList
    {...fitList(props)}
    showsHorizontalScrollIndicator={props.showsHorizontalScrollIndicator ?? false}
    showsVerticalScrollIndicator={props.showsVerticalScrollIndicator ?? false}
  />
);
