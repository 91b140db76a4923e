import { API } from '../../api/API';
import { Cache } from '../../api/Cache';
import { settings } from '../../api/settings';
import { device } from '../../platform/device';
import { failures } from '../failures';
import { State } from '../state';
import type { Deferred, ForceUpdateMessage } from '../types';
import { askOnce, request } from './protocol';

interface Navigation {
  navigate(route: 'Intro'): void;
}

const updateMessage = (): ForceUpdateMessage => ({
  title: failures['oldVersion.title'],
  body: failures['oldVersion.text'],
  buttonTitle: failures['oldVersion.button'],
  goTo: 'url',
  goToParams: { url: settings.storePages[device.platform] },
  version: Cache.installedVersion(),
});

/**
 * Loads the server's switches and addresses, and perhaps the order to update the app. It neither shows a loader nor
 * ends one.
 */
export const getStartupData =
  (navigation?: Navigation): Deferred<Promise<boolean>> =>
  (dispatch) =>
    askOnce('startupdata', async () => {
      if (!State.getNetworkState().isConnected) return false;
      return request(dispatch, {
        call: () => API.StartupData(),
        onSuccess: (data) => {
          dispatch({ type: 'SetStartupData', data });
          if (data.force_update) {
            try {
              navigation?.navigate('Intro');
            } catch {
              // The message shows on any screen.
            }
            dispatch({ type: 'ForceUpdate', data: data.force_update, message: updateMessage() });
          } else {
            dispatch({ type: 'ForceUpdate', data: data.force_update });
          }
          dispatch({ type: 'STARTUPDATA_CALL_STATUS', status: true });
        },
        onFailure: () => dispatch({ type: 'STARTUPDATA_CALL_STATUS', status: false }),
      });
    });
