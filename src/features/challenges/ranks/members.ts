/*
 * Turns a leaderboard row into what its view needs: a press handler and a picture URL. Both give
 * undefined where the row has no user, so callers can pass the results on as optional props.
 */
import type { LeaderBoardRow } from '../../../api/records';
import { imageURL } from '../../../helpers/challenges';
import { State } from '../../../store/state';
import type { ScreenNavigation } from '../../../widgets/screen';

/** Opens the member's public profile; undefined for the user's own row. */
export const openMember = (navigation: Pick<ScreenNavigation, 'navigate'>, { u_id, user }: LeaderBoardRow) =>
  user && u_id !== State.getUser().id
    ? () => navigation.navigate('AnotherProfileScreen', { userId: user.id })
    : undefined;

export const pictureOf = ({ user }: LeaderBoardRow) =>
  user?.profile_pic ? imageURL(user.profile_pic) : undefined;
