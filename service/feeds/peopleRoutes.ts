/*
 * Serves public profiles, invitations and the pictures that users upload. A profile is looked up
 * among the fixed members first and then among the accounts, and both give an answer of the same
 * shape. Progress photos stay with the account as the text that was sent, under a key of their
 * own. A profile picture is stored elsewhere, and the account's info keeps just its path.
 */
import type { Account } from '../accounts/account';
import { updateInfo } from '../accounts/account';
import { bodyOf, keeper, languageOf, type Routes, refuse } from '../app';
import { storePicture } from '../content/uploads';
import { say } from '../words';
import { MEMBERS, memberById } from './members';

/**
 * `nextKey` only grows, so a deleted photo's key isn't given out again: after "k1" and "k2", the
 * next is "k3" even if "k2" was deleted.
 */
const photosOf = keeper('photos', (_: Account) => ({ nextKey: 1, data: new Map<string, string>() }));

/** Other people's profiles, invitations, and the user's own photos. */
export const peopleRoutes: Routes = (app, context) => {
  const { accounts, signedIn } = context;

  app.get('/api/userPublicInfo', signedIn, (c) => {
    const id = Number(c.req.query('id'));
    const member = memberById(id);
    // The level also decides how many badges a member shows: level 2 gives badges 1 and 11, and
    // from level 4 on it is all four, so level 6 shows no more.
    if (member)
      return c.json({
        name: say(member.name, languageOf(c)),
        profile_pic: `profiles/${id}.jpg`,
        createdAt: '2025-01-01T00:00:00.000Z',
        description: say(member.about, languageOf(c)),
        extra: {
          level_id: member.levelId,
          badges: [1, 11, 21, 22].slice(0, member.levelId),
          actions: { 5: member.levelId },
        },
      });
    const account = accounts.byId(id);
    if (!account) return refuse(c, 404, 'not_found');
    const { user, game } = account;
    return c.json({
      name: user.info.name ?? '',
      profile_pic: user.info.profile_pic ?? '',
      createdAt: user.createdAt,
      description: user.info.description ?? '',
      extra: { level_id: game.level_id, badges: game.badges, actions: game.actions },
    });
  });

  app.get('/api/invite/my_list', signedIn, (c) => {
    // Compares the account object itself, so just the sample member has friends: the second and
    // third of `MEMBERS`, 202 and 203. Everybody else gets an empty list.
    const friends = c.var.account === accounts.sample('member') ? MEMBERS.slice(1, 3) : [];
    return c.json({
      data: {
        InviteMylist: friends.map(({ id, name }) => ({
          name: say(name, languageOf(c)),
          profile_pic: `profiles/${id}.jpg`,
        })),
      },
    });
  });

  /**
   * An invitation's token is the id of the member who invites. The answer is that member's name, or "1" if it isn't
   * known.
   */
  app.post('/api/invite/activate', signedIn, (c) => {
    const { token, promo } = bodyOf<{ token: string; promo: string }>(c);
    // `promo` has to be there, but its content plays no part in the answer.
    if (!token || !promo) return refuse(c, 400, 'invalid_invitation');
    const friend = memberById(Number(token));
    return c.json(friend ? say(friend.name, languageOf(c)) : '1');
  });

  app.post('/api/user_progress', signedIn, (c) => {
    const { data } = bodyOf<{ data: string }>(c);
    if (!data) return refuse(c, 400, 'data_missing');
    const photos = photosOf(c.var.account);
    const key = `k${photos.nextKey++}`;
    photos.data.set(key, data);
    return c.json({ key });
  });
  app.get('/api/user_progress/:key', signedIn, (c) => {
    const data = photosOf(c.var.account).data.get(c.req.param('key'));
    return data === undefined ? refuse(c, 404, 'not_found') : c.json({ data });
  });
  // `Map.delete` tells whether the key existed, so deleting the same photo a second time gives the
  // 404.
  app.delete('/api/user_progress/:key', signedIn, (c) =>
    photosOf(c.var.account).data.delete(c.req.param('key'))
      ? c.json({ data: true })
      : refuse(c, 404, 'not_found'),
  );

  app.post('/api/update_user_photo', signedIn, (c) => {
    const { account } = c.var;
    const path = storePicture(context.world, `profiles/${account.user.id}`, bodyOf<{ data: string }>(c).data);
    // Has to come before `updateInfo`, so that a refused upload leaves the present profile picture
    // in place.
    if (!path) return refuse(c, 400, 'not_a_picture');
    updateInfo(account, { profile_pic: path });
    return c.json({ image: path });
  });
};
