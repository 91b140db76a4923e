import type { FlatListProps } from 'react-native';
import { useTouchHold } from './useTouchHold';

/** On phones a list only needs `useTouchHold`. */
export const useFittedList = <Item,>(props: FlatListProps<Item>): FlatListProps<Item> => ({
  ...props,
  ...useTouchHold(props),
});
