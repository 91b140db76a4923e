import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TrivonaView, Window } from '../../../ui';

/** For a banner that belongs over the questions which may still be open. */
export const BannerOverWindows = ({ children }: { children: ReactNode }) => {
  const { top } = useSafeAreaInsets();
  return (
    <Window isModal={false} motion="none">
      <TrivonaView style={{ marginTop: top }}>{children}</TrivonaView>
    </Window>
  );
};
