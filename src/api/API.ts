/*
 * Gathers the endpoint catalogues behind one shared object, so that callers needn't know which
 * catalogue holds a call. Many members are plain forwards made by `callsOf`; others fix or reorder
 * arguments, or add values read at the moment of the call. The main and social catalogues share
 * one HTTP client, which takes its headers from `headers`, so both follow a token handed over with
 * `Init`. Field initialisers run from top to bottom, so the client must stand above the
 * catalogues, and these above their forwards. Analytics uses a separate client without the user's
 * token.
 */
import { date, dayOf } from '../platform/dates';
import { device } from '../platform/device';
import { HttpClient } from '../platform/http';
import { services } from '../runtime/services';
import { isFeatureEnabled } from '../store/state/features';
import { getAppLang } from '../store/state/language';
import { getStopWatchTime } from '../store/state/runningWorkout';
import { getAC } from '../store/state/signIn';
import { AnalyticsEndPoints } from './AnalyticsEndPoints';
import { Cache } from './Cache';
import { EndPoints } from './endPoints';
import { interceptLongRunning, requestAsyncOperation } from './longRunning';
import { sendTikTokEvent, setDeviceTokenCustomerIO, trackNotificationCustomerIO } from './outsideCalls';
import { getWorkoutFeedData, getWorkoutsPreviewCard } from './quickWorkoutFeed';
import type { AsyncProfileAnswer, DayFeedback, ProfileAnswer, UserInfo } from './records';
import { SocialEndPoints } from './SocialEndPoints';

/** Returns a function that forwards to the named call of the catalogue. */
const callsOf =
  <Catalogue extends object>(catalogue: Catalogue) =>
  <Name extends keyof Catalogue>(name: Name): Catalogue[Name] =>
    ((...values: unknown[]) =>
      (catalogue[name] as (...values: unknown[]) => unknown).apply(catalogue, values)) as Catalogue[Name];

type Text = string | null | undefined;
type UserId = string | number | null | undefined;

/** All requests of the app. The token and the language are read when a request is sent. */
class BackendClient {
  /** The token of a new sign-in that isn't in the store yet, and the one that the store had at that time. */
  private handedOver?: { token: string; stored: string };

  /**
   * Picks the token by comparing the store with what it held when `Init` was called. If it held
   * "A" and `Init("B")` was called, "B" is sent as long as the store still gives "A"; once the
   * store gives "C", "C" is sent. Without a handover the left side of the comparison is undefined,
   * which never equals the stored string.
   */
  private headers = (): Record<string, string> => {
    const stored = getAC();
    const token = this.handedOver?.stored === stored ? this.handedOver.token : stored;
    // An empty token spreads to nothing, so a signed-out user's requests carry no Authorization
    // header at all rather than a bare "Bearer".
    return {
      'trivona-ver': Cache.version(),
      lang: getAppLang() ?? '',
      ...(token && { Authorization: `Bearer ${token}` }),
    };
  };

  /**
   * Gets the function itself, not its result. Passing `this.headers()` here would freeze the token
   * and the language at the values they had when the app started.
   */
  private instance = new HttpClient(this.headers);
  endPoints = new EndPoints(Cache.BaseURL(), this.instance);
  SocialEndPoints = new SocialEndPoints(Cache.challengesBaseURL(), this.instance);
  /**
   * Undefined until `InitAnalyticsAPI` has run, although the type doesn't say so. Code that reads
   * it directly must call that method first, as `identifyUser` and `trackEvent` do.
   */
  analyticsEndPoints!: AnalyticsEndPoints;

  /** A client for one long-running operation: its headers stay the same until the operation ends. */
  get asyncInstance(): HttpClient {
    // Calls `headers` here, so the client holds a fixed copy. Each read of this property builds
    // another client with the headers of that moment; keep the client in a variable to use it for
    // a whole operation.
    const client = new HttpClient(this.headers());
    interceptLongRunning(client);
    return client;
  }

  /**
   * Uses the token of a new sign-in for all further requests, until the store has another one or `Init` is called
   * without a token. Only needed while signing in.
   */
  Init(token = ''): void {
    // Remembers the store's current token next to the new one, because `headers` detects a later
    // change of the store by comparing with it. An empty token drops the handover, and the store
    // decides again.
    this.handedOver = token ? { token, stored: getAC() } : undefined;
  }

  /** Calls with the token of a user who has signed out. */
  callsWith = (token: string): EndPoints =>
    new EndPoints(Cache.BaseURL(), new HttpClient({ ...this.headers(), Authorization: `Bearer ${token}` }));

  /**
   * The forwards look up the method by name at each call and run it with the catalogue as `this`,
   * so they also work when detached from this object. They keep the catalogue they were made with:
   * assigning another one to `endPoints` would reach only the members that read `this.endPoints`
   * themselves.
   */
  private main = callsOf(this.endPoints);
  /**
   * `getChallenges` goes through this catalogue and asks for the active challenges, whereas
   * `GetChallenges` goes through the main one and asks for the quick challenges. The names differ
   * only in the case of one letter.
   */
  private challenge = callsOf(this.endPoints.Challenge);
  private post = callsOf(this.SocialEndPoints.Post);
  private comment = callsOf(this.SocialEndPoints.Comment);
  private interaction = callsOf(this.SocialEndPoints.InterAction);

  // Sign-in and registration

  Login = this.main('Login');
  FacebookLogin = this.main('FacebookLogin');
  GoogleLogin = this.main('GoogleLogin');
  GuestLogin = this.main('GuestLogin');
  AppleLogin = (userId: UserId, email?: Text, name?: Text, proof?: Text) =>
    this.endPoints.SocialLogin('apple', userId, email, name, null, undefined, undefined, proof);
  TwitterLogin = (userId: UserId, email?: Text, name?: Text, proof?: Text) =>
    this.endPoints.SocialLogin('twitter', userId, email, name, null, undefined, undefined, proof);
  /**
   * The mobile number takes the place of the user id, and the code is the sixth argument, which
   * the Apple and Twitter sign-ins leave undefined.
   */
  MobileLogin = (mobile: string, code = '') =>
    this.endPoints.SocialLogin('mobile', mobile, null, null, null, code);

  FacebookRegister = this.main('FacebookRegister');
  GoogleRegister = this.main('GoogleRegister');
  GuestRegister = this.main('GuestRegister');
  AppleRegister = (userId: UserId, email: Text, name: Text, photo: Text, info: UserInfo = {}, proof?: Text) =>
    this.endPoints.SocialRegister('apple', userId, email, name, photo, info, undefined, undefined, proof);
  /** Takes the name first, unlike the others. */
  TwitterRegister = (
    name: Text,
    email: Text,
    userId: UserId,
    photo: Text,
    info: UserInfo = {},
    proof?: Text,
  ) =>
    this.endPoints.SocialRegister('twitter', userId, email, name, photo, info, undefined, undefined, proof);
  /**
   * The code is the seventh argument here, not the sixth as in `MobileLogin`, because the user's
   * info comes before it. The place of the user id stays null.
   */
  MobileRegister = (info: UserInfo, code = '') =>
    this.endPoints.SocialRegister('mobile', null, null, null, null, info, code);
  UserRegister = this.main('UserRegister');
  UserVerify = this.main('UserVerify');

  // Account

  UserMe = this.main('UserMe');
  UserUpdateInfo = this.main('UserUpdateInfo');
  UserChangePassword = this.main('UserChangePassword');
  UserChangePasswordByCode = this.main('UserChangePasswordByCode');
  UserResetPassword = this.main('UserResetPassword');
  sendOTP = this.main('sendOTP');
  updateUserMobile = this.main('updateUserMobile');
  UserChangeAvatar = this.main('UserChangeAvatar');
  /**
   * The member's name may differ from the catalogue's, as it does here. The name in quotes must
   * exist in the catalogue, which the compiler checks through `keyof`.
   */
  deleteProfile = this.main('deleteMe');
  RateApp = this.main('RateApp');
  UserSendMessage = this.main('UserSendMessage');

  // Start-up

  StartupData = () =>
    this.endPoints.StartupData(
      device.platform,
      Cache.appVersion(),
      Cache.appBuild(),
      services.hasHMS(),
      date().format('YYYY-MM-DD HH:mm:ss'),
      Cache.version(),
      Cache.osVersion(),
    );
  /**
   * Passes the stored token as an argument. It comes straight from the store, so a token handed
   * over with `Init` isn't used for it.
   */
  CodePushConfig = (environment = 'Production') =>
    this.endPoints.CodePushConfig(
      getAC(),
      device.platform,
      Cache.appVersion(),
      Cache.appBuild(),
      services.hasHMS(),
      environment,
    );
  Country = this.main('CheckCountry');

  // Program, days and meals

  /** The profile. Loaded as a long-running operation (`api_type` "async"), it is under `data.Profile`. */
  GetProfile = (): Promise<ProfileAnswer | AsyncProfileAnswer> => {
    // Read once, before the choice, so that both ways of loading ask for the same day. The feature
    // counts as off unless it is known to be on, which leads to the ordinary request.
    const today = dayOf();
    if (!isFeatureEnabled('asyncApi', false)) return this.endPoints.GetProfile(today, true);
    return requestAsyncOperation(this.asyncInstance, 'get_profile', { date: today, faqs: true });
  };
  GetWorkouts = this.main('WorkoutProgram');
  GetNutrition = this.main('NutProgram');
  GetNutritionNextWeek = this.main('NutProgramNextWeek');
  NutritionRefresh = this.main('NutProgramRefresh');
  ClearNutCache = this.main('ClearNutCache');
  GetSupplements = this.main('SupplProgram');
  Profile = this.main('Profile');
  /** Reports a day as done. `workoutTime` is in seconds, by default those on the workout's stopwatch. */
  SubFollow = (
    subId: number | null,
    programId: number | undefined,
    day: number,
    week: number,
    type = 1,
    feedback: DayFeedback | null = null,
    workoutTime = getStopWatchTime().totalTime,
  ) => this.endPoints.SubFollow(subId, programId, day, week, type, feedback, workoutTime);
  moveToNextWeek = this.main('moveToNextWeek');
  SubUpdateInfo = this.main('SubUpdateInfo');
  SubMatchAndChange = this.main('SubMatchAndChange');
  SwapAlternativeMealWithCurrent = this.main('SwapAlternativeMealWithCurrent');
  Trainers = this.main('Trainers');
  ProgramMatch = this.main('ProgramMatch');
  GetNutrQuestions = this.main('GetNutrQuestions');
  GetNutrSamples = this.main('GetNutrSamples');
  MealFeedback = this.main('MealFeedback');
  followCount = this.main('FollowCount');

  // Feeds, classes and server events

  GetChallenges = this.main('GetChallenges');
  GetFastWorkouts = this.main('GetFastWorkouts');
  GetWorkoutFeedData = () => getWorkoutFeedData(this.endPoints);
  /** The category's type is ignored. */
  GetWorkoutsPreviewCard = (_type: string, id: string | number) => getWorkoutsPreviewCard(this.endPoints, id);
  ClearChallenge = this.main('ClearChallenge');
  GetLiveClasses = this.main('ProgramSession');
  SubscribeToSession = this.main('SubscribeToSession');
  Flashes = this.main('Flashes');
  FlashDeactive = this.main('FlashDeactive');
  PostsHome = this.main('PostsHome');
  getScoreSchema = this.main('scoreSchema');
  validationQRCode = this.main('ValidateQRCode');
  userPublicInfo = this.main('userPublicInfo');

  // Progress photos, invitations and logs

  UserProgressUpload = this.main('UserProgressUpload');
  UserProgressGet = this.main('UserProgressGet');
  UserProgressDel = this.main('UserProgressDel');
  UserShareUpload = this.main('UserShareUpload');
  ProgressLog = this.main('ProgressLog');
  ProgressLogBulk = this.main('ProgressLogBulk');
  InviteActivate = this.main('InviteActivate');
  InviteMylist = this.main('InviteMylist');
  EventLog = this.main('EventLog');
  LogUserActions = this.main('LogUserActions');
  MobileLog = this.main('mobileLog');

  // Challenges and their timelines

  getChallenges = this.challenge('getActiveChallenges');
  subscribeChallenge = this.challenge('subscribe');
  unsubscribeChallenge = this.challenge('unsubscribe');
  getLeaderBoard = this.challenge('getLeaderBoard');

  challengePosts = this.post('index');
  getPost = this.post('get');
  addPost = this.post('store');
  deletePost = this.post('del');
  /**
   * Pinning and unpinning take the timeline's id and the post's id as two arguments, while
   * `getPost` and `deletePost` take one record with `timeline_id` and `id`.
   */
  pinPost = this.post('pinPost');
  removePinPost = this.post('delPinPost');
  addToActiveChallenges = this.post('addToActiveChallenges');
  getComments = this.comment('index');
  addComment = this.comment('store');
  deleteComment = this.comment('del');
  likePost = this.interaction('store');
  unlikePost = this.interaction('del');
  addReport = callsOf(this.SocialEndPoints.Report)('store');
  /**
   * Uses the `Challenge` part of the social catalogue, which is a different class from
   * `endPoints.Challenge` above and has another base address.
   */
  uploadInbody = callsOf(this.SocialEndPoints.Challenge)('uploadInBodyBase64');
  addAnswers = callsOf(this.SocialEndPoints.User)('addAnswers');

  // Analytics and third-party services

  InitAnalyticsAPI(): void {
    // The client is created without headers, so the user's token and language don't go to
    // analytics. A repeated call replaces the previous object and reads the address and the key
    // again.
    this.analyticsEndPoints = new AnalyticsEndPoints(
      Cache.AnalyticsURL(),
      new HttpClient(),
      Cache.AnalyticsKey(),
    );
  }
  identifyUser = (record: object) => {
    this.InitAnalyticsAPI();
    return this.analyticsEndPoints.identifyUser(record);
  };
  trackEvent = (record: object) => {
    this.InitAnalyticsAPI();
    return this.analyticsEndPoints.trackEvent(record);
  };
  setDeviceTokenCustomerIO = setDeviceTokenCustomerIO;
  trackNotificationCustomerIO = trackNotificationCustomerIO;
  sendTikTokEvent = sendTikTokEvent;
}

/**
 * Created once when the module is first imported, which also fixes the base addresses. All
 * importers share it, so a token handed over with `Init` applies to the requests of the whole app.
 */
export const API = new BackendClient();
