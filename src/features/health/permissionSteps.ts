import { settings } from '../../api/settings';
import type { GenderedKey } from '../../i18n';
import { device } from '../../platform/device';
import type { IconKey } from '../../ui/assets';

export interface PermissionStep {
  icon: IconKey;
  title: GenderedKey;
}

/** The steps by which the user gives the permission, named as in the phone's settings. */
export const PERMISSION_STEPS = {
  ios: [
    { icon: 'PermessionsHealthSVG', title: 'GoalTracking.permessions.ios.step1.title' },
    { icon: 'PermessionsProfileSVG', title: 'GoalTracking.permessions.ios.step2.title' },
    { icon: 'PermessionsPrivacySVG', title: 'GoalTracking.permessions.ios.step3.title' },
    { icon: 'PermessionsTrivonaSVG', title: 'GoalTracking.permessions.ios.step4.title' },
    { icon: 'PermessionsSwitchSVG', title: 'GoalTracking.permessions.ios.step5.title' },
  ],
  // Health Connect only collects what other apps count, so one of them, such as Google Fit, has to be connected to it.
  android: [
    { icon: 'PermessionsFitSVG', title: 'GoalTracking.permessions.android.step1.title' },
    { icon: 'PermessionsTabSVG', title: 'GoalTracking.permessions.android.step2.title' },
    { icon: 'PermessionsTrivonaSVG', title: 'GoalTracking.permessions.android.step3.title' },
    { icon: 'PermessionsSwitchSVG', title: 'GoalTracking.permessions.android.step4.title' },
    { icon: 'PermessionsSettingsSVG', title: 'GoalTracking.permessions.android.step5.title' },
    { icon: 'PermessionsDoneSVG', title: 'GoalTracking.permessions.android.step6.title' },
  ],
  browser: [
    { icon: 'PermessionsTrivonaSVG', title: 'GoalTracking.permessions.browser.step1.title' },
    { icon: 'PermessionsProfileSVG', title: 'GoalTracking.permessions.browser.step2.title' },
    { icon: 'PermessionsSwitchSVG', title: 'GoalTracking.permessions.browser.step3.title' },
  ],
} as const satisfies Record<string, readonly PermissionStep[]>;

export type StepsOf = keyof typeof PERMISSION_STEPS;

/** With the stand-in service, a browser acts as an Android phone. */
export const ownPhone = (): StepsOf => {
  if (device.isBrowser && !settings.isStandIn) return 'browser';
  return device.platform;
};
