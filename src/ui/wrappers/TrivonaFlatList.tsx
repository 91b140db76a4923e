/*
 * Wraps React Native's list with the props from `useFittedList`, and hides both scroll indicators
 * unless the caller sets them.
 */
import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { useFittedList } from '../scrolling/useFittedList';

export type TrivonaFlatListProps<Item> = FlatListProps<Item> & { ref?: Ref<FlatList<Item>> };

/**
 * The indicator props must follow the spread to win over it.
 */
export const TrivonaFlatList = <Item,>(props: TrivonaFlatListProps<Item>) => (
  <FlatList
    {...useFittedList(props)}
    showsHorizontalScrollIndicator={props.showsHorizontalScrollIndicator ?? false}
    showsVerticalScrollIndicator={props.showsVerticalScrollIndicator ?? false}
  />
);
