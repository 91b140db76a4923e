/**
 * The names of all events that the app records. The statistics depend on them, so odd spellings, blanks and capitals
 * must stay.
 */

/** These events are shared with other companies, so none of them may reveal anything about a user's health. */
// biome-ignore format: rows of words
export const SHARED_EVENTS = [
  'Application Installed', 'Application Opened', 'AppLanguage', 'LanguageChange', 'Startnow',
  'haveanaccount', 'backToChooseLang', 'splash_start', 'splash_end', 'splash_logged_in',
  'splash_not_logged_in', 'homepageload', 'missing_element', 'metricsworkoutserror',
  'cp_checking_for_update', 'cp_downloading_package', 'cp_installing_update', 'cp_up_to_date',
  'cp_update_installed', 'cachingtryexpmanager', 'cachingerrorafterdownload', 'cachingexpdownload',
  'cachingexpmanager', 'Clickmaintab', 'Clickworkoutmaintab', 'Clicknutritionmaintab',
  'ClickGoalTrackingtab', 'clickmoremaintab',

  'gender_male', 'gender_female', 'place_home', 'place_gym', 'pref_bodybuilding', 'trainingpref',
  'Userlookingfor', 'TrainerFAQ', 'guestlogin', 'Edit_info', 'confirminfo', 'onboardingnotifications',
  'acquisitionsource', 'Startonboarding', 'Skiponboarding', 'finishedonboarding', 'init_signup',
  'init_signup_email', 'clickonsignupmethod', 'signup', 'login', 'logout', 'Forgotpassword',
  'deletemyaccount', 'mobilebutton', 'addmobilenumber', 'changemobilenumber', 'confirmmobilenumber',
  'mobileotp', 'backfrommobileinput', 'backfromotp', 'dismissmobilenumberpopup', 'Checkttermsandconditions',
  'Checkprivacypolicy', 'palmorasignupcomplete', 'Palmoraregcomplete',

  'sendreferral', 'sendinvite', 'Initiatesendinvite', 'verifiedinvitation', 'Verifiedreferral', 'gotbadge',
  'Checkpointssystem', 'rateus', 'shareprogress', 'addtomyprogress', 'Uploadphoto', 'Deletephoto', 'editImage',
  'homepageaddimage', 'closeaddedimagebanner', 'joinedfbgrp', 'notjoinedfbgrp', 'viewblogarticle',
  'reviewvideo', 'faqsmoredetails', 'showappvideos', 'CheckTrivonaAssistant', 'clickonmyaccount',
  'clickonsettings', 'clickonachievements', 'View_personal_info', 'editbio', 'Expandwidget',
  'Daterangelookback', 'initenablenotifications', 'removeenablenotifications', 'enablenotifications',
  'Clickonchecklist', 'openwaterreminder', 'openmealreminder', 'openworkoutreminder', 'workoutreminder',

  'challenge_join', 'challenge_invite', 'challenge_share', 'challenge_react', 'challenge_image',
  'challenge_more', 'challenge_close', 'challenge_details', 'challenge_viewinfo', 'challenge_policies',
  'challenge_workout', 'challenge_nutrition', 'leave_request', 'challenge_know_ambassador',
  'challenge_gift_know_more', 'challenge_how_points_calculated', 'challenge_landing_page_close',
  'challenge_landing_page_policies', 'challenge_home_section', 'challenge_setting_section',
  'challenge_home_banner', 'challenge_close_home_banner', 'add_post', 'post', 'report',
  'checkramadansettings',

  'startworkout', 'finishworkout', 'Exitworkout', 'workoutpause', 'resumeworkout', 'resume_workout',
  'Backtooverview', 'changeworkout', 'workoutchanged', 'checkworkoutinfo', 'checkworkoutday', 'Checkworkout',
  'Checkworkoutprogdetails', 'showremainingworkouts', 'addresttime', 'audiocoachon', 'audiocoachoff',
  'Downloadworkout', 'closeworkoutcelebration', 'dailyworkoutevaluation', 'Clickaddfastworkout',
  'addfastworkout', 'startfastworkout', 'Checkfastworkouts', 'Deactivatechallenge',
  'Startpreparingmyworkouts', 'Checkclass', 'Startclass', 'Signedupforclass', 'Classevaluation',
  'clickonexercise', 'clickontargetmuscle', 'Explainheatmap', 'Initiateworkoutlogging',
  'verifiedworkoutlogging', 'statistics', 'Viewworkoutstatistics', 'Checktodaystrainingmodes',
  'Initiateworkoutsettingschange', 'verifiedworkoutsetchange', 'initiateworkoutgoalchange',
  'exploretrainingstyles', 'verifiedwrstylechange', 'Newprogramspopup', 'orientationweek',
  'Startnextworkoutweek', 'Confirmprogchange', 'Closecustomprogpopup', 'freeprogramclosesheet',
  'freeprogrammainbutton', 'freeprogramlabel', 'startdemoworkoutoverview', 'finishonboardingworkout',
  'replayworkoutonboarding', 'workoutcalendaronboarding',

  'viewmeal', 'finishmeal', 'finisheddailymeals', 'howtoprepmeals', 'initiatemealchange',
  'verifiedmealchange', 'Dailynutrievaluation', 'VerifiedMealsPaste', 'VerifiedPasteundo',
  'Navigatetonextweek', 'viewshoppinglist', 'shareshoppinglist', 'Preparenutriprog',
  'Initiatenutisettingschange', 'Verifiednutrisettingschange', 'applynutritionnextweekNUT',
  'closechangemealsconfirmation', 'Changenutrinow', 'Changenutrilater', 'do_nutrition_clear',
  'nutritiononboarding', 'nutritiononboardingrewatch', 'Startramadannutri', 'CheckSupplement',
  'supplementhelp', 'initiatelogwater', 'logwater', 'undowaterlog', 'waterautofill', 'customwaterintake',
  'changewaterintake',
] as const;

export type EventName =
  | (typeof SHARED_EVENTS)[number]
  // Not shared with other companies.
  | 'APP_InitialURL'
  | 'Application Backgrounded'
  | 'Application Updated'
  | 'Attribution_Init'
  | 'Adjust_Attribution'
  | 'Adjust_Conv_Update_Callback'
  | 'Adjust_Deeplink'
  | 'Adjust_SKADN_Update'
  | 'Adjust_SKADN_Update_Callback'
  | 'Adjust_SKADN_Update_error'
  | 'dl_link_ref'
  | 'dl_setup_ref'
  | 'GotGBReferral'
  | 'hasGBReferral'
  | `gender_${string}`
  | `goal_${string}`
  | `place_${string}`
  | 'Adjustgoal'
  | 'Allowstepstracking'
  | 'setWeight'
  | 'Sizeslogging'
  | 'steps progress'
  | 'Verifiednutrigoalchange'
  | 'challenge_update_info'
  | 'challenge_upload_inbody'
  | 'challenge-upload-inbody-reject'
  | 'challenge-upload-inbody-success';

/** The name to send; undefined if it was built from a missing value. */
export const sentName = (name: string): EventName | undefined =>
  name.includes('undefined') ? undefined : (name.replace(/\s/g, '_') as EventName);
