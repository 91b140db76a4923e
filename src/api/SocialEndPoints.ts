/*
 * Holds the calls for posts, comments, interactions, reports, body-composition photos and answers,
 * grouped into small catalogues under `SocialEndPoints`. Each call builds its address, then uses
 * the inherited `part` with the name of the answer's field it wants: `data` for lists, `item` for
 * a single record, `status` for a yes or no, `user_info` for the user's values. The catalogues
 * share the base address and the client they are given, and keep no state of their own between
 * calls.
 */
import { type HttpClient, UPLOAD_TIMEOUT } from '../platform/http';
import { listOf } from './endPoints/answers';
import { type Id, jsonUtf8, StatusCatalogue } from './endPoints/StatusCatalogue';
import { path } from './paths';
import type {
  ChallengeAnswers,
  FeedComment,
  FeedInteraction,
  FeedPost,
  FeedReport,
  PostKey,
  UserInfo,
} from './records';

/**
 * `timeline_id` is required because it is part of the address; the other fields may be left out.
 */
type NewPost = Partial<FeedPost> & { timeline_id: string };
type NewComment = Partial<FeedComment> & { post_id: Id };

/**
 * The same JSON options as for other calls, but with the longer time limit, since a picture
 * travels as text inside the body.
 */
const upload = (json: unknown) => ({ ...jsonUtf8(json), timeout: UPLOAD_TIMEOUT });

/** `startKey` is the key of the last record of the page before; "" gives the first page. */
class PostCalls extends StatusCatalogue {
  /**
   * Loads one page. For the next one, call it again with the same timeline and limit and the key
   * of the last record received.
   */
  async index(timelineId: Id, limit = 200, startKey = '') {
    const query = { limit, start_key: startKey };
    const address = path`/social/post/${timelineId}/index`;
    return listOf(await this.part<FeedPost[]>('data', 'GET', address, { query }));
  }

  /**
   * Being async, the method turns anything thrown while the address is built into a rejected
   * promise, so callers handle one kind of failure.
   */
  async get(post: PostKey) {
    return this.part<FeedPost>('item', 'GET', path`/social/post/${post.timeline_id}/${post.id}/get`);
  }

  async store(post: NewPost) {
    const address = path`/social/post/${post.timeline_id}/store`;
    // Without a picture the request doesn't need the long timeout of an upload.
    return this.part<FeedPost>('item', 'POST', address, post.image ? upload(post) : jsonUtf8(post));
  }

  async del(post: PostKey) {
    return this.part<boolean>('status', 'POST', path`/social/post/${post.timeline_id}/${post.id}/delete`);
  }

  /**
   * Pinning is a GET although it changes the post. Unpinning is a POST to the same path with
   * "/delete" at its end.
   */
  async pinPost(timelineId: Id, postId: Id) {
    return this.part<FeedPost>('item', 'GET', path`/social/post/pin/${timelineId}/${postId}`);
  }

  async delPinPost(timelineId: Id, postId: Id) {
    return this.part<FeedPost>('item', 'POST', path`/social/post/pin/${timelineId}/${postId}/delete`);
  }

  /** Posts a picture in every challenge that the user takes part in. */
  addToActiveChallenges(post: Partial<FeedPost>) {
    return this.part<boolean>('status', 'POST', '/social/post/addToActiveChallenges', upload(post));
  }
}

class CommentCalls extends StatusCatalogue {
  async index(postId: Id, limit = 200, startKey = '') {
    const query = { limit, start_key: startKey };
    const address = path`/social/comments/${postId}/index`;
    return listOf(await this.part<FeedComment[]>('data', 'GET', address, { query }));
  }

  async store(comment: NewComment) {
    const address = path`/social/comments/${comment.post_id}/store`;
    return this.part<FeedComment>('item', 'POST', address, jsonUtf8(comment));
  }

  /**
   * Needs `id` as well as `post_id`, since both are in the address. The type only insists on
   * `post_id`, because `store` shares it for comments that have no id yet.
   */
  async del(comment: NewComment) {
    const address = path`/social/comments/${comment.post_id}/${comment.id}/delete`;
    return this.part<boolean>('status', 'POST', address, jsonUtf8(comment));
  }
}

class InterActionCalls extends StatusCatalogue {
  async store(interaction: FeedInteraction) {
    const address = path`/social/interactions/${interaction.post_id}/store`;
    return this.part<unknown>('item', 'POST', address, jsonUtf8(interaction));
  }

  /**
   * The address names only the post, so the body has to tell which interaction is meant. Pass the
   * same kind of record as to `store`.
   */
  async del(interaction: FeedInteraction) {
    const address = path`/social/interactions/${interaction.post_id}/delete`;
    return this.part<boolean>('status', 'POST', address, jsonUtf8(interaction));
  }
}

class ReportCalls extends StatusCatalogue {
  store(report: FeedReport) {
    return this.part<unknown>('item', 'POST', '/social/reports/store', jsonUtf8(report));
  }
}

class SocialChallengeCalls extends StatusCatalogue {
  /**
   * `image` is a photo of a body-composition sheet as Base64 text. Resolves with the values that the service has read
   * from it.
   */
  uploadInBodyBase64(image: string) {
    return this.part<UserInfo>('user_info', 'POST', '/inbody/base64', upload({ image }));
  }
}

class UserCalls extends StatusCatalogue {
  addAnswers(form: ChallengeAnswers) {
    return this.part<UserInfo>('user_info', 'POST', '/user/addAnswers', jsonUtf8(form));
  }
}

/** The timelines of the challenges. */
export class SocialEndPoints {
  readonly Post: PostCalls;
  readonly Comment: CommentCalls;
  readonly InterAction: InterActionCalls;
  readonly Report: ReportCalls;
  readonly Challenge: SocialChallengeCalls;
  readonly User: UserCalls;

  /**
   * The one client is shared by all six catalogues, so a change of its headers, such as a new
   * token, reaches them together.
   */
  constructor(baseURL: string, instance: HttpClient) {
    this.Post = new PostCalls(baseURL, instance);
    this.Comment = new CommentCalls(baseURL, instance);
    this.InterAction = new InterActionCalls(baseURL, instance);
    this.Report = new ReportCalls(baseURL, instance);
    this.Challenge = new SocialChallengeCalls(baseURL, instance);
    this.User = new UserCalls(baseURL, instance);
  }
}
