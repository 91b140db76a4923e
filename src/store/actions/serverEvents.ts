import { API } from '../../api/API';
import type { Notice, ServerEvent } from '../../api/records';
import { readServerTime } from '../../platform/dates';
import { randomId } from '../../platform/ids';
import { restartApp } from '../../platform/restart';
import type { EventName } from '../../runtime/events';
import { sameId } from '../../runtime/sameId';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { State } from '../state';
import type { Deferred, Dispatch } from '../types';
import { noteProgramChange } from './programChanges';
import { later, quietly, request } from './protocol';
import { reloadProgram } from './reloadProgram';

const NOTICE_EVERY = 6000;

type Handler = (dispatch: Dispatch, param?: Record<string, unknown>) => void;

/** Each of these ends by asking for events again, which must not cause the next reload. */
const RELOADS: Record<string, Handler> = {
  server_clear_cache: () => reload(true),
  // The service has closed a rest day. The old state shows until the new one has been loaded.
  auto_close_rest_clear_cache: () => reload(true),
  server_clear_cache_workouts: (dispatch) => {
    dispatch({ type: 'RESET_CALENDAR' });
    reload(true);
  },
  server_clear_cache_nut: (dispatch) => {
    dispatch({ type: 'RESET_MarkedMeals' });
    reload(false);
  },
};

const COMMANDS: Record<string, Handler> = {
  server_clear_cache_workouts_restart: (dispatch) =>
    confirmRestart(() => {
      dispatch({ type: 'RESET_CALENDAR' });
      State.resetStateValue('lastFollowDate', null);
      State.resetStateValue('endedDays', []);
      restartIn(3000);
    }),
  server_clear_cache_video: (dispatch) => {
    dispatch({ type: 'RESET_DOWNLOADEDDAYS' });
    services.media.deleteAllCache((isDeleted) => {
      if (isDeleted) confirmRestart(() => restartIn(1000));
    });
  },
  server_restart: () => confirmRestart(() => restartIn(1000)),
  update_skadn_conv_value: (_dispatch, param) => quietly(() => passConversionValue(param?.skadn_conv_value)),
};

/**
 * Asks the server for commands, notices and popups, and carries them out. Set `ignoresReloads` after a reload that was
 * itself such a command.
 */
export const getFlashes =
  (ignoresReloads = false): Deferred<Promise<boolean>> =>
  async (dispatch) => {
    if (!State.IsLoggedIn()) return false;
    return request(dispatch, {
      call: () => API.Flashes(),
      onSuccess: (answer) => {
        // The server repeats a notice until its banner is dismissed, but the user should get it once.
        const known = State.getAppState().notifications ?? [];
        const fresh = answer.notification?.filter(({ id }) => !known.some((notice) => sameId(notice.id, id)));
        dispatch({ type: 'SetFlashes', data: answer });
        for (const event of answer.events ?? []) act(dispatch, event, ignoresReloads);
        fresh?.forEach(schedule);
      },
    });
  };

function act(dispatch: Dispatch, { name, param }: ServerEvent, ignoresReloads: boolean): void {
  if (Object.hasOwn(RELOADS, name)) {
    if (!ignoresReloads) RELOADS[name](dispatch);
  } else if (Object.hasOwn(COMMANDS, name)) {
    COMMANDS[name](dispatch, param);
  } else {
    // The service may send events that the app doesn't know.
    services.FacebookManager.event(name as EventName, param);
  }
}

/** Adds a notice to the notification centre. The banner has a copy of its own with the server's id. */
function schedule(notice: Notice, position: number): void {
  later(position * NOTICE_EVERY, () =>
    quietly(() => {
      const createdAt = readServerTime(String(notice.createdAt));
      State.addNotification({ ...notice, id: randomId(), createdAt: createdAt || undefined });
    }),
  );
}

function reload(resetCalendar: boolean): void {
  noteProgramChange();
  void reloadProgram(true, resetCalendar, 'Flashes');
}

function confirmRestart(onConfirm: () => void): void {
  services.alert(services.translate('restart.title'), services.translate('restart.text'), [
    { text: services.translate('restart.cancel'), style: 'cancel' },
    { text: services.translate('restart.confirm'), onPress: onConfirm },
  ]);
}

const restartIn = (milliseconds: number) =>
  setTimeout(() => restartApp().catch(services.SentryManager.logError), milliseconds);

function passConversionValue(value: unknown): void {
  if (value == null) return;
  if (runtime.attributionSdkInitiated) {
    services.AttributionManager.updateConversionValue(value);
    services.TrivonaAnalytics.event('Adjust_SKADN_Update', { value, from: 'flashes' });
  } else {
    runtime.attributionEvents.push({ name: 'update_skadn_conv_value', value });
  }
}
