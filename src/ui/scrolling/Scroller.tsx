import { type Ref, use } from 'react';
import { Platform, ScrollView, type ScrollViewProps } from 'react-native';
import { direction } from '../../platform/direction';
import { MirroredRowContext } from './sideways';
import { useTouchHold } from './useTouchHold';

export function Scroller(props: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const isMirrored = Boolean(props.horizontal) && Platform.OS === 'ios' && direction.isRightToLeft();
  const isInMirrored = use(MirroredRowContext);
  return (
    <MirroredRowContext value={isMirrored || isInMirrored}>
      <ScrollView {...props} {...useTouchHold(props)} />
    </MirroredRowContext>
  );
}
