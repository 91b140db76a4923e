/*
 * Stores the challenges' posts with their comments, fills a new world with sample ones, and turns
 * them into answers. Timelines changes a plain record that is kept per world; it has no other
 * state, so instances over the same record see the same posts. On the way out, a sorted timeline
 * or a list of comments goes through pageOf, and the reader then picks the language, looks up
 * authors and counts likes. Ids grow with time, and both the sorting and the paging rely on that.
 */
import type { FeedPost } from '../../src/api/records';
import { date } from '../../src/platform/dates';
import type { Account } from '../accounts/account';
import { MEMBER, ORGANIZER } from '../accounts/samples';
import { keeper } from '../app';
import { type Language, say, type Words } from '../words';
import { CHALLENGES, timelineOf } from './challenges';
import { MEMBERS, MODERATOR, memberById } from './members';

/**
 * A string is what a user wrote and is shown unchanged; Words are sample texts, put into the
 * reader's language only when read.
 */
type Text = string | Words;

export interface StoredComment {
  id: number;
  author: number;
  text: Text;
  createdAt: string;
}

export interface StoredPost extends Omit<StoredComment, 'text'> {
  timeline: string;
  text: Text;
  image: string;
  isPinned: boolean;
  likes: Set<number>;
  comments: StoredComment[];
}

const POSTS: readonly Words[] = [
  ['Day one done!', 'أول يوم خلص!'],
  ['Who trains tomorrow morning?', 'مين هيتمرن بكرة الصبح؟'],
  ['Half a kilo less this week', 'نص كيلو أقل الأسبوع ده'],
  ['My legs are burning after those squats', 'رجلي مولعة بعد السكوات'],
  ['Lentil soup tonight, it was great', 'شوربة عدس النهارده وكانت تحفة'],
  ['Eight cups of water, every single day', 'ثمانية أكواب مياه كل يوم'],
  ['First push-up on my toes', 'أول ضغط كامل في حياتي'],
];
const COMMENTS: readonly Words[] = [
  ['Go on!', 'كمل!'],
  ['Well done', 'برافو عليك'],
  ['Me too', 'وأنا كمان'],
];
const WELCOME: Words = ['Welcome! Be kind and train safely.', 'أهلًا بكم! كونوا لطفاء وتمرنوا بأمان.'];

const POSTS_A_TIMELINE = 24;
/** Comments on the welcome post: more than one page. */
const GREETINGS = 26;

/**
 * Posts and comments draw on one counter, so an id is never given out twice within a record.
 */
interface Written {
  nextId: number;
  /** Oldest first. */
  posts: StoredPost[];
}

export class Timelines {
  constructor(private readonly kept: Written) {}

  /**
   * Returns the stored object, not a copy, so a caller can still adjust it, as the sample posts do
   * with createdAt and isPinned.
   */
  add(timeline: string, author: number, text: Text, image = ''): StoredPost {
    const post: StoredPost = {
      id: this.kept.nextId++,
      timeline,
      author,
      text,
      image,
      createdAt: new Date().toISOString(),
      isPinned: false,
      likes: new Set(),
      comments: [],
    };
    this.kept.posts.push(post);
    return post;
  }

  comment(post: StoredPost, author: number, text: Text): StoredComment {
    const comment = { id: this.kept.nextId++, author, text, createdAt: new Date().toISOString() };
    post.comments.push(comment);
    return comment;
  }

  find = (id: string): StoredPost | undefined => this.kept.posts.find((post) => String(post.id) === id);

  /**
   * The post must be in this record, as one from find is. For any other, indexOf gives -1 and
   * splice would take out the last post instead.
   */
  remove(post: StoredPost): void {
    this.kept.posts.splice(this.kept.posts.indexOf(post), 1);
  }

  /** Pinned posts come first, then the newest. */
  timeline = (name: string): StoredPost[] =>
    this.kept.posts
      .filter(({ timeline }) => timeline === name)
      .sort((a, b) => Number(b.isPinned) - Number(a.isPinned) || b.id - a.id);
}

/** In the running challenge, some posts are by the sample member and the organizer. */
function authorOf(i: number, challenge: string): number {
  if (i === 0) return MODERATOR;
  // With 24 posts, MEMBER writes numbers 3, 11 and 19 here, and ORGANIZER 6, 14 and 22.
  if (challenge === 'c-1' && i % 8 === 3) return MEMBER;
  if (challenge === 'c-1' && i % 8 === 6) return ORGANIZER;
  // The modulus leaves out the last entry of MEMBERS.
  return MEMBERS[(i * 3) % (MEMBERS.length - 1)].id;
}

function createSamplePosts(): Written {
  const written: Written = { nextId: 10, posts: [] };
  const timelines = new Timelines(written);
  // Age is the outer loop, so ids rise from older to newer posts in every timeline, in step with
  // createdAt.
  for (let i = 0; i < POSTS_A_TIMELINE; i++)
    for (const { id } of CHALLENGES) {
      const isWelcome = i === 0;
      const post = timelines.add(
        timelineOf(id),
        authorOf(i, id),
        isWelcome ? WELCOME : POSTS[i % POSTS.length],
      );
      // Replaces the present time set by add: post 0 is 24 * 5 = 120 hours old, post 23 only 5
      // hours.
      post.createdAt = date()
        .subtract((POSTS_A_TIMELINE - i) * 5, 'hour')
        .toISOString();
      post.isPinned = isWelcome;
      if (i % 6 === 5) post.image = `e/${73 + i}.jpg`;
      for (const { id: member } of MEMBERS.slice(0, (i * 5) % MEMBERS.length)) post.likes.add(member);
      // Other posts get 0 to 3 comments: none at i = 4, three at i = 7.
      for (let n = 0; n < (isWelcome ? GREETINGS : i % 4); n++) {
        const isMine = id === 'c-1' && n === 1;
        const commenter = isMine ? MEMBER : MEMBERS[(i + n) % MEMBERS.length].id;
        timelines.comment(post, commenter, COMMENTS[n % COMMENTS.length]).createdAt = post.createdAt;
      }
    }
  return written;
}

const keptPosts = keeper('posts', createSamplePosts);
export const timelinesOf = (world: object) => new Timelines(keptPosts(world));

/**
 * One page of a list. `start_key` ("timeline,post" or "post,comment") ends with the id of the last entry that the app
 * already has.
 */
export function pageOf<T extends { id: number; isPinned?: boolean }>(
  list: readonly T[],
  { limit, start_key: key = '' }: Record<string, string>,
): T[] {
  // "c-1,42" gives 42. Without a key, Number('') is 0, which no entry has, so position is -1 and
  // slice(0) starts at the top.
  const last = Number(key.split(',').pop());
  const position = list.findIndex(({ id }) => id === last);
  // Tells a deleted entry from a missing key, as both give position -1. If 42 is gone from 50
  // (pinned), 45, 40, 38, the page goes on with 40 and 38; pinned entries are left out because
  // they stood at the top. This needs a list with the newest first.
  const isGone = key !== '' && position < 0;
  // When the last entry was deleted meanwhile, the page goes on with the older ones.
  const rest = isGone ? list.filter(({ id, isPinned }) => !isPinned && id < last) : list.slice(position + 1);
  // A limit that is missing, zero or not a number becomes 10.
  return rest.slice(0, Number(limit) || 10);
}

/** Turns stored posts and comments into the answers for one user. */
export function reader(account: Account, language: Language, byId: (id: number) => Account | undefined) {
  const read = (text: Text) => (typeof text === 'string' ? text : say(text, language));

  function authorOf(id: number) {
    // Sample members are looked up first; other ids are taken for accounts.
    const member = memberById(id);
    if (member)
      return {
        id,
        name: say(member.name, language),
        profile_pic: `profiles/${id}.jpg`,
        permission:
          id === MODERATOR ? { groups_ids: CHALLENGES.map((one) => one.id), permissions: [5] } : null,
      };
    // An id without an account still gets an answer, with an empty name and picture and no
    // permission.
    const { info, permission = null } = byId(id)?.user ?? { info: {} };
    return { id, name: info?.name ?? '', profile_pic: info?.profile_pic ?? '', permission };
  }

  return {
    post: (post: StoredPost): FeedPost => ({
      id: post.id,
      timeline_id: post.timeline,
      description: read(post.text),
      image: post.image,
      createdAt: post.createdAt,
      pin: post.isPinned,
      user: authorOf(post.author),
      stat: { interactions: { likes: post.likes.size }, comments: post.comments.length },
      user_ineraction: post.likes.has(account.user.id),
    }),
    comment: (post: StoredPost, comment: StoredComment) => ({
      id: comment.id,
      post_id: post.id,
      timeline_id: post.timeline,
      content: read(comment.text),
      createdAt: comment.createdAt,
      user: authorOf(comment.author),
    }),
  };
}
