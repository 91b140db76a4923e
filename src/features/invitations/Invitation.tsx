import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../runtime/routes';
import { inviteMylist } from '../../store/actions';
import { root } from '../../store/root';
import { State } from '../../store/state';
import type { RootState } from '../../store/types';
import { Ladder } from './Ladder';
import { MemberInvitation } from './MemberInvitation';

/** Whoever was given the membership sees the ladder, as those without one. */
const isPayingMember = (): boolean => State.isUserHasValidActiveSub() && !State.isUserHasActiveGiftSub();

/** Where users invite their friends, and see who has come. */
export function Invitation({ navigation }: ScreenProps<'Invitation'>) {
  const friends = useSelector(({ appState }: RootState) => appState.inviteMylist) ?? [];
  const View = useSelector(isPayingMember) ? MemberInvitation : Ladder;
  useEffect(() => void root.dispatch(inviteMylist()), []);
  return <View navigation={navigation} friends={friends} />;
}
