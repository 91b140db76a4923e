import type { Post } from '../../../api/records';
import { date } from '../../../platform/dates';

const changedAt = ({ updatedAt }: Post): number => (updatedAt ? date(updatedAt).valueOf() : 0);

/** The videos in the given order, then the articles: those with a star first, and the latest changes first. */
export const orderPosts = (videos: readonly Post[], articles: readonly Post[]): Post[] => [
  ...videos,
  ...[...articles].sort(
    (one, other) =>
      Number(other.starred === 1) - Number(one.starred === 1) || changedAt(other) - changedAt(one),
  ),
];

/** The others are articles. */
export const isVideo = ({ type }: Post): boolean => type === 'Video' || type === 'ActivationVideo';
