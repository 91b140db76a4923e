import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../runtime/routes';
import { inviteMylist } from '../../store/actions';
import { root } from '../../store/root';
import { State } from '../../store/state';
import type { RootState } from '../../store/types';
import { Ladder } from './Ladder';
import { MemberInvitation } from './MemberInvitation';

/** Users with a gift membership see the ladder too, like users without a membership. */
const isPayingMember = (): boolean => State.isUserHasValidActiveSub() && !State.isUserHasActiveGiftSub();

export function Invitation({ navigation }: ScreenProps<'Invitation'>) {
  const friends = useSelector(({ appState }: RootState) => appState.inviteMylist) ?? [];
  const View = useSelector(isPayingMember) ? MemberInvitation : Ladder;
  useEffect(() => void root.dispatch(inviteMylist()), []);
  return <View navigation={navigation} friends={friends} />;
}
