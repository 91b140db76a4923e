import { useSyncExternalStore } from 'react';
import type { FeedPost } from '../../../api/records';

/**
 * All views of a post share one object, whose numbers are changed in place. Components that show the numbers listen
 * here, so that all of them update and nothing else is redrawn.
 */
const watchers = new Set<() => void>();

function watch(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

const tell = () => {
  for (const watcher of watchers) watcher();
};

const likesOf = ({ stat }: FeedPost): number => stat?.interactions?.likes ?? 0;
const commentsOf = ({ stat }: FeedPost): number => stat?.comments ?? 0;

export function usePostFigures(post: FeedPost) {
  return {
    likes: useSyncExternalStore(watch, () => likesOf(post)),
    comments: useSyncExternalStore(watch, () => commentsOf(post)),
    isLiked: useSyncExternalStore(watch, () => Boolean(post.user_ineraction)),
  };
}

/** Brings a post up to date, in all of its views. */
export function refresh(post: FeedPost, newer: FeedPost): FeedPost {
  // The service may leave the field out, and another user may have liked the post on this phone.
  Object.assign(post, { user_ineraction: false }, newer);
  tell();
  return post;
}

export function setLiked(post: FeedPost, isLiked: boolean): void {
  const likes = Math.max(likesOf(post) + (isLiked ? 1 : -1), 0);
  post.user_ineraction = isLiked;
  post.stat = { ...post.stat, interactions: { ...post.stat?.interactions, likes } };
  tell();
}

export function countComments(post: FeedPost, more: number): void {
  post.stat = { ...post.stat, comments: Math.max(commentsOf(post) + more, 0) };
  tell();
}
