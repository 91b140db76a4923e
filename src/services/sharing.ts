/**
 * What other companies may hear of the user: only what stands on these lists leaves for their services. Nothing here
 * tells of anybody's body, health or food, nor of goals that do. The service's own analytics and the coaches'
 * messenger hear everything.
 */

declare const listed: unique symbol;
/** The kits of others take nothing else, and only this file makes it. */
export type Shared<Value = unknown> = Record<string, Value> & { readonly [listed]: true };

/** What is pressed and reached in the app. */
const EVENTS = `
  Application_Installed Application_Opened AppLanguage LanguageChange Startnow haveanaccount backToChooseLang
  splash_start splash_end splash_logged_in splash_not_logged_in homepageload missing_element metricsworkoutserror
  cp_checking_for_update cp_downloading_package cp_installing_update cp_up_to_date cp_update_installed
  cachingtryexpmanager cachingerrorafterdownload cachingexpdownload cachingexpmanager
  Clickmaintab Clickworkoutmaintab Clicknutritionmaintab ClickGoalTrackingtab clickmoremaintab

  gender_male gender_female place_home place_gym pref_bodybuilding trainingpref Userlookingfor TrainerFAQ guestlogin
  Edit_info confirminfo onboardingnotifications acquisitionsource Startonboarding Skiponboarding finishedonboarding
  init_signup init_signup_email clickonsignupmethod signup login logout Forgotpassword deletemyaccount
  mobilebutton addmobilenumber changemobilenumber confirmmobilenumber mobileotp backfrommobileinput backfromotp
  dismissmobilenumberpopup Checkttermsandconditions Checkprivacypolicy palmorasignupcomplete Palmoraregcomplete

  sendreferral Verifiedreferral sendinvite Initiatesendinvite verifiedinvitation gotbadge Checkpointssystem rateus
  shareprogress addtomyprogress Uploadphoto Deletephoto editImage homepageaddimage closeaddedimagebanner
  joinedfbgrp notjoinedfbgrp viewblogarticle reviewvideo faqsmoredetails showappvideos CheckTrivonaAssistant
  clickonmyaccount clickonsettings clickonachievements View_personal_info editbio Expandwidget Daterangelookback
  initenablenotifications removeenablenotifications enablenotifications Clickonchecklist
  openwaterreminder openmealreminder openworkoutreminder workoutreminder

  challenge_join challenge_invite challenge_share challenge_react challenge_image challenge_more challenge_close
  challenge_details challenge_viewinfo challenge_policies challenge_workout challenge_nutrition leave_request
  challenge_know_ambassador challenge_gift_know_more challenge_how_points_calculated challenge_landing_page_close
  challenge_landing_page_policies challenge_home_section challenge_setting_section challenge_home_banner
  challenge_close_home_banner add_post post report checkramadansettings

  startworkout finishworkout Exitworkout workoutpause resumeworkout resume_workout Backtooverview changeworkout
  workoutchanged checkworkoutinfo checkworkoutday Checkworkout Checkworkoutprogdetails showremainingworkouts
  addresttime audiocoachon audiocoachoff Downloadworkout closeworkoutcelebration dailyworkoutevaluation
  Clickaddfastworkout addfastworkout startfastworkout Checkfastworkouts Deactivatechallenge Startpreparingmyworkouts
  Checkclass Startclass Signedupforclass Classevaluation clickonexercise clickontargetmuscle Explainheatmap
  Initiateworkoutlogging verifiedworkoutlogging statistics Viewworkoutstatistics Checktodaystrainingmodes
  Initiateworkoutsettingschange verifiedworkoutsetchange initiateworkoutgoalchange exploretrainingstyles
  verifiedwrstylechange Newprogramspopup orientationweek Startnextworkoutweek Confirmprogchange Closecustomprogpopup
  freeprogramclosesheet freeprogrammainbutton freeprogramlabel startdemoworkoutoverview finishonboardingworkout
  replayworkoutonboarding workoutcalendaronboarding

  viewmeal finishmeal finisheddailymeals howtoprepmeals initiatemealchange verifiedmealchange Dailynutrievaluation
  VerifiedMealsPaste VerifiedPasteundo Navigatetonextweek viewshoppinglist shareshoppinglist Preparenutriprog
  Initiatenutisettingschange Verifiednutrisettingschange applynutritionnextweekNUT closechangemealsconfirmation
  Changenutrinow Changenutrilater do_nutrition_clear nutritiononboarding nutritiononboardingrewatch
  Startramadannutri CheckSupplement supplementhelp initiatelogwater logwater undowaterlog waterautofill
  customwaterintake changewaterintake
`;

/** How and where it was pressed; not how much was drunk, which dish was eaten or which class somebody needs. */
const PROPERTIES = `
  trivona_app_version user_id type user_type from where status state loc action source id program week day date time
  build version cb_version from_background migrationstatus trainingstyle musclegroup enjoyment meal duration
  Sets Totalsets datatype TouchPoint Day
`;

/** What people may be sorted by. */
const GROUPS = `
  program_type selected_program level tool workoutdays sub_type reg_method gender setup_params
`;

const PEOPLE = `${GROUPS}
  name first_name email phone userId id country reg_country city created_at reg_from focus duration b2bentity
  appLang app_version app_build release_version os anonymousId advertisingId appInstanceId isHuawei pushmessages
  onboardinglist onboardingfinishedsteps onboardingliststeps introslides induction points gameBallPoints
  ramadan_challenge Trivona_challenges challenge_keys screen_density screen_height screen_width
`;

const wordsOf = (list: string) => new Set(list.trim().split(/\s+/));

const events = wordsOf(EVENTS.toLowerCase());
const properties = wordsOf(PROPERTIES);
const traits = {
  google: wordsOf(GROUPS),
  loyalty: wordsOf(PEOPLE),
  screenAnalytics: wordsOf(
    `${PEOPLE} wp_cur_prog_id wp_cur_week wp_cur_day wp_cur_day_type wp_next_day_type`,
  ),
};

const pick = <Value>(record: Record<string, Value>, names: Set<string>) =>
  Object.fromEntries(Object.entries(record).filter(([name]) => names.has(name))) as Shared<Value>;

/** What may be told of an event; nothing when it stays among us. */
export const sharedEvent = (name: string, details: Record<string, unknown> = {}): Shared | undefined =>
  events.has(name.toLowerCase().replace(/\s/g, '_')) ? pick(details, properties) : undefined;

/** What a service may be told of the user. */
export const sharedTraits = <Value>(service: keyof typeof traits, record: Record<string, Value>) =>
  pick(record, traits[service]);
