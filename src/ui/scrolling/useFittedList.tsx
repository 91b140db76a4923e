import type { FlatListProps } from 'react-native';
import { useTouchHold } from './useTouchHold';

/** Phones report all that a list needs. */
export const useFittedList = <Item,>(props: FlatListProps<Item>): FlatListProps<Item> => ({
  ...props,
  ...useTouchHold(props),
});
