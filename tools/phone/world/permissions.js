// What the app may do only when the user allows it: take pictures, send notices.
(phone, { expoModules }) => {
  /** The user allows it as soon as the app asks. */
  const permission = () => {
    // Belongs to one call of `permission`, so granting notices leaves tracking undetermined. The
    // answer is never a refusal: it goes from `undetermined` to `granted` and stays there.
    let granted = false;
    const answer = async () => ({
      status: granted ? 'granted' : 'undetermined',
      granted,
      canAskAgain: true,
      expires: 'never',
    });
    return {
      getPermissionsAsync: answer,
      requestPermissionsAsync: () => {
        // Has to come before `answer()`, which reads `granted` when it is called.
        granted = true;
        return answer();
      },
    };
  };
  const PHOTO = { width: 1200, height: 1600 };
  const picturePermissions = () => {
    // Taken from one `permission()`, so the camera and the photo library share their state:
    // allowing one allows the other.
    const { getPermissionsAsync, requestPermissionsAsync } = permission();
    return {
      getCameraPermissionsAsync: getPermissionsAsync,
      requestCameraPermissionsAsync: requestPermissionsAsync,
      getMediaLibraryPermissionsAsync: getPermissionsAsync,
      requestMediaLibraryPermissionsAsync: requestPermissionsAsync,
    };
  };

  Object.assign(expoModules, {
    // The user always chooses `phone.photo`, and changing a picture returns it unchanged.
    ExponentImagePicker: {
      ...picturePermissions(),
      launchImageLibraryAsync: async () => ({ canceled: false, assets: [{ uri: phone.photo, ...PHOTO }] }),
      launchCameraAsync: async () => ({ canceled: false, assets: [{ uri: phone.photo, ...PHOTO }] }),
    },
    ExpoImageManipulator: {
      manipulate: (uri) => {
        const picture = { uri, ...PHOTO, base64: 'AAAA' };
        // Each step returns the same job, so calls can be chained in any order. Their arguments
        // are ignored: after a crop or a resize, `renderAsync` still gives 1200 by 1600, and
        // `saveAsync` gives the address that came in.
        const job = {
          crop: () => job,
          resize: () => job,
          rotate: () => job,
          renderAsync: async () => ({ ...picture, saveAsync: async () => picture }),
        };
        return job;
      },
    },
    ExpoTrackingTransparency: { ...permission(), getAdvertisingId: () => 'phone' },
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => null, clearLastNotificationResponse() {} },
    ExpoNotificationPermissionsModule: permission(),
    ExpoNotificationScheduler: {
      getAllScheduledNotificationsAsync: async () => [],
      // Hands back the id without keeping the notice, so the list of scheduled ones stays empty.
      scheduleNotificationAsync: async (id) => id,
    },
    ExpoNotificationPresenter: { getPresentedNotificationsAsync: async () => [] },
  });
};
