/*
 * Serves the social calls for posts, pins, likes and comments to signed-in users. A handler that
 * works on one post finds it by id, refuses if it is gone, then reads or changes the stored object
 * itself. Posts and comments go out through a reader bound to the caller's account and language.
 * The handlers share the record that belongs to the current world, so what one call changes shows
 * in the next.
 */
import { bodyOf, type Call, languageOf, type Routes } from '../app';
import { storePicture } from '../content/uploads';
import { refuseSocial } from './challengeRoutes';
import { CHALLENGES, isIn, timelineOf } from './challenges';
import { pageOf, reader, timelinesOf } from './timelines';

const SOCIAL = '/social/api/v1/social';

/** Posts, comments and reactions of the challenges' communities. */
export const timelineRoutes: Routes = (app, context) => {
  const { accounts, signedIn } = context;
  // Asked for again at each use, because a reset puts another object into context.world; a value
  // taken once at registration would go on serving the old posts.
  const timelines = () => timelinesOf(context.world);
  const readerOf = (c: Call) => reader(c.var.account, languageOf(c), accounts.byId);
  // The id alone finds the post, as the paths for likes and comments carry no timeline. If the
  // parameter is missing, '' matches no id.
  const postOf = (c: Call) => timelines().find(c.req.param('post') ?? '');
  const gone = (c: Call) => refuseSocial(c, 'This post does not exist any more');
  const notYours = (c: Call) => refuseSocial(c, 'Only its author can delete this');

  // Must be registered before the handlers below: it sets c.var.account, which they read without
  // checking.
  app.use(`${SOCIAL}/*`, signedIn);

  app.get(`${SOCIAL}/post/:timeline/index`, (c) => {
    const page = pageOf(timelines().timeline(c.req.param('timeline')), c.req.query());
    return c.json({ status: true, data: page.map(readerOf(c).post) });
  });

  app.get(`${SOCIAL}/post/:timeline/:post/get`, (c) => {
    const post = postOf(c);
    return post ? c.json({ status: true, item: readerOf(c).post(post) }) : gone(c);
  });

  app.post(`${SOCIAL}/post/:timeline/store`, (c) => {
    const { description = '', image } = bodyOf<{ description: string; image: string }>(c);
    const path = storePicture(context.world, 'posts/picture', image);
    // A post without an image is accepted; only an image that was sent but gave no path is
    // refused.
    if (image && !path) return refuseSocial(c, 'This is not a picture');
    const post = timelines().add(c.req.param('timeline'), c.var.account.user.id, description, path);
    return c.json({ status: true, item: readerOf(c).post(post) });
  });

  /** A workout photo for the timelines of all challenges that the user takes part in. */
  app.post(`${SOCIAL}/post/addToActiveChallenges`, (c) => {
    const { account } = c.var;
    const path = storePicture(context.world, 'posts/picture', bodyOf<{ image: string }>(c).image);
    if (!path) return refuseSocial(c, 'This is not a picture');
    // The picture is stored once and its path shared, while each timeline gets a separate post
    // with its own id, likes and comments.
    for (const { id } of CHALLENGES)
      if (isIn(account, id)) timelines().add(timelineOf(id), account.user.id, '', path);
    return c.json({ status: true, item: {} });
  });

  app.post(`${SOCIAL}/post/:timeline/:post/delete`, (c) => {
    const post = postOf(c);
    if (!post) return gone(c);
    if (post.author !== c.var.account.user.id) return notYours(c);
    timelines().remove(post);
    return c.json({ status: true, item: {} });
  });

  const pin = (isPinned: boolean) => (c: Call) => {
    const post = postOf(c);
    if (!post) return gone(c);
    post.isPinned = isPinned;
    return c.json({ status: true, item: readerOf(c).post(post) });
  };
  app.get(`${SOCIAL}/post/pin/:timeline/:post`, pin(true));
  app.post(`${SOCIAL}/post/pin/:timeline/:post/delete`, pin(false));

  const react = (isLiked: boolean) => (c: Call) => {
    const post = postOf(c);
    if (!post) return gone(c);
    // Since likes is a Set, liking twice counts once, and taking back a like that isn't there
    // changes nothing.
    post.likes[isLiked ? 'add' : 'delete'](c.var.account.user.id);
    return c.json({ status: true, item: {} });
  };
  app.post(`${SOCIAL}/interactions/:post/store`, react(true));
  app.post(`${SOCIAL}/interactions/:post/delete`, react(false));

  app.post(`${SOCIAL}/reports/store`, (c) => c.json({ status: true, item: {} }));

  app.get(`${SOCIAL}/comments/:post/index`, (c) => {
    const post = postOf(c);
    if (!post) return gone(c);
    // Comments are stored oldest first but paged newest first. The copy matters: reverse works in
    // place and would turn the stored list round at every read.
    const page = pageOf([...post.comments].reverse(), c.req.query());
    return c.json({ status: true, data: page.map((comment) => readerOf(c).comment(post, comment)) });
  });
  app.post(`${SOCIAL}/comments/:post/store`, (c) => {
    const post = postOf(c);
    const { content = '' } = bodyOf<{ content: string }>(c);
    if (!post) return gone(c);
    if (!content.trim()) return refuseSocial(c, 'The comment is empty');
    const comment = timelines().comment(post, c.var.account.user.id, content);
    return c.json({ status: true, item: readerOf(c).comment(post, comment) });
  });
  app.post(`${SOCIAL}/comments/:post/:comment/delete`, (c) => {
    const post = postOf(c);
    if (!post) return gone(c);
    const comment = post.comments.find(({ id }) => String(id) === c.req.param('comment'));
    if (!comment) return refuseSocial(c, 'This comment does not exist any more');
    if (comment.author !== c.var.account.user.id) return notYours(c);
    post.comments.splice(post.comments.indexOf(comment), 1);
    return c.json({ status: true });
  });
};
