import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';
import type { ChallengeDetails, FeedPost } from '../../../api/records';
import { translate } from '../../../i18n';
import { sameId } from '../../../runtime/sameId';
import { services } from '../../../runtime/services';
import { deletePinPost, getChallengePosts, pinPost } from '../../../store/actions';
import { root } from '../../../store/root';
import { tellIfFailed } from '../../../store/tellFailure';
import type { ScreenNavigation } from '../../../widgets/screen';
import { isAdministrator, isOwn } from './administrator';
import { refresh } from './figures';
import type { PostInQuestion } from './PostSheet';
import { PAGE_LENGTH, usePages } from './usePages';

/**
 * All posts that the user may have seen, by id. If the answer to a new post was lost, `sharePost` looks for it among the
 * others.
 */
export const listedPosts = new Map<FeedPost['id'], FeedPost>();

/** The timeline's own object for a post that was loaded alone, so that likes and comments count in both places. */
export function asListed(post: FeedPost): FeedPost {
  const listed = listedPosts.get(post.id);
  return listed ? refresh(listed, post) : post;
}

const removers = new Set<(post: FeedPost) => void>();

/** Removes a deleted post from all open timelines. */
export function dropListed(post: FeedPost): void {
  listedPosts.delete(post.id);
  for (const remove of removers) remove(post);
}

export const loadPosts =
  (timeline?: string) =>
  async (cursor: string, done: (page: FeedPost[]) => void): Promise<boolean> => {
    const show = (page: FeedPost[]) => {
      for (const post of page) listedPosts.set(post.id, post);
      done(page);
    };
    return Boolean(timeline) && root.dispatch(getChallengePosts(String(timeline), PAGE_LENGTH, cursor, show));
  };

export const withFirst = (first: FeedPost) => (posts: FeedPost[]) => [
  first,
  ...posts.filter(({ id }) => !sameId(id, first.id)),
];

interface Banner {
  text: string;
  /** Makes a banner appear again when the next one has the same text. */
  key: string;
}

export interface TimelineProps {
  challengeDetails?: ChallengeDetails;
  /** A post that the user has just shared. */
  newFeed?: FeedPost;
  success?: boolean;
}

export function useTimeline({ challengeDetails, newFeed, success }: TimelineProps) {
  const navigation = useNavigation<ScreenNavigation>();
  const { id: challengeId, timeline_id } = challengeDetails ?? {};
  const { entries, setEntries, reload, ...pages } = usePages(loadPosts(timeline_id), () => timeline_id);
  const [asked, ask] = useState<PostInQuestion>();
  const [menu, setMenu] = useState<string>();
  const [banner, setBanner] = useState<Banner>();

  useEffect(() => {
    if (!success || !newFeed) return;
    setEntries(withFirst(newFeed));
    setBanner({ text: translate('feed.success'), key: `new ${newFeed.id}` });
  }, [success, newFeed, setEntries]);

  useEffect(() => {
    const remove = ({ id }: FeedPost) => setEntries((posts) => posts.filter((post) => !sameId(post.id, id)));
    removers.add(remove);
    return () => void removers.delete(remove);
  }, [setEntries]);

  const rowActions = useMemo(() => {
    const open = (post: FeedPost) => navigation.navigate('FeedDetails', { singleFeed: post });
    return {
      open,
      comment: (post: FeedPost) => {
        services.FacebookManager.event('challenge_react', { type: 'comment' });
        open(post);
      },
      showOptions: (post: FeedPost, key: string) => {
        if (isOwn(post.user) && isAdministrator(challengeId))
          setMenu((shown) => (shown === key ? undefined : key));
        else ask({ post, step: 'options' });
      },
      pin: ({ id, pin }: FeedPost) => {
        const change = pin ? deletePinPost : pinPost;
        const done = () => {
          setMenu(undefined);
          void reload();
        };
        void tellIfFailed(change(String(timeline_id), id, done));
      },
      remove: (post: FeedPost) => {
        setMenu(undefined);
        ask({ post, step: 'delete' });
      },
    };
  }, [navigation, challengeId, timeline_id, reload]);

  return {
    ...pages,
    posts: entries,
    menu,
    rowActions,
    sheet: {
      asked,
      ask,
      onReported: () => services.FacebookManager.event('report'),
      onDeleted: (post: FeedPost) => {
        dropListed(post);
        setBanner({ text: translate('delete.post.success.text'), key: `deleted ${post.id}` });
      },
    },
    banner,
    endBanner: useCallback(
      (ended: Banner) => setBanner((shown) => (shown === ended ? undefined : shown)),
      [],
    ),
    addPost: () => {
      services.FacebookManager.event('challenge_share');
      navigation.navigate('AddFeedScreen', { timeline_id });
    },
  };
}

export type RowActions = ReturnType<typeof useTimeline>['rowActions'];
