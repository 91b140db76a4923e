// The sign-in kits of other companies. What the user does on their pages comes from `phone.visit`.
(phone, { expoModules, modules, quiet }) => {
  const isIPhone = phone.platform === 'ios';
  const failure = (code, message = 'failed') => Object.assign(new Error(message), { code });

  /** Opens a company's page. Rejects with the code that the kit has for what went wrong. */
  async function visit(company, codes, page) {
    const { failed, ...account } = await phone.visit(company, page);
    if (failed) throw failure(codes[failed] ?? 'UNKNOWN');
    return account;
  }

  expoModules.ExpoAppleAuthentication = {
    async requestAsync() {
      const { id, email, name } = await visit('Apple', { cancelled: 'ERR_REQUEST_CANCELED' });
      const [givenName, familyName] = name?.split(' ') ?? [null, null];
      return {
        user: id,
        email: email ?? null,
        fullName: { givenName, familyName },
        identityToken: `Apple-${id}`,
        authorizationCode: 'code',
      };
    },
  };

  const CANCELLED = isIPhone ? '-5' : '12501';
  modules.RNGoogleSignin = quiet({
    getConstants: () => ({ SIGN_IN_CANCELLED: CANCELLED, IN_PROGRESS: 'ASYNC_OP_IN_PROGRESS' }),
    configure: async () => undefined,
    playServicesAvailable: async () => true,
    signOut: async () => undefined,
    async signIn() {
      const codes = { cancelled: CANCELLED, noServices: 'PLAY_SERVICES_NOT_AVAILABLE', offline: '7' };
      const user = await visit('Google', codes);
      return { user, idToken: `Google-${user.id}` };
    },
  });

  // Until it is initialized, Facebook's kit must not be used.
  let isOn = false;
  let account;
  const requireKit = () => {
    if (!isOn) throw new Error("Facebook's kit is not initialized");
  };
  Object.assign(modules, {
    FBSettings: quiet({
      initializeSDK: () => {
        isOn = true;
      },
    }),
    FBLoginManager: quiet({
      logOut: () => {
        requireKit();
        account = undefined;
      },
      async logInWithPermissions(_permissions, tracking) {
        requireKit();
        // The phone's user hasn't allowed the app to track.
        if (isIPhone && tracking !== 'limited') throw failure('FacebookSDK', 'Invalid token');
        const { failed, ...given } = await phone.visit('Facebook');
        if (failed && failed !== 'cancelled') throw failure('FacebookSDK', 'Login Failed');
        account = failed ? undefined : given;
        return { isCancelled: Boolean(failed) };
      },
    }),
    FBAccessToken: quiet({
      getCurrentAccessToken: (tell) => tell(isIPhone ? null : { accessToken: `Facebook-${account.id}` }),
    }),
    FBAuthenticationToken: quiet({
      getAuthenticationToken: (tell) => tell({ authenticationToken: `Facebook-${account.id}` }),
    }),
    FBProfile: quiet({
      getCurrentProfile: (tell) =>
        tell({ userID: account.id, name: account.name, email: account.email ?? null, imageURL: null }),
    }),
    FBGraphRequest: quiet({
      start: (requests, _timeout, tell) => {
        if (isIPhone) throw new Error('A limited sign-in may ask nothing');
        tell(
          null,
          null,
          requests.map(() => [null, account]),
        );
      },
    }),
  });

  // Twitter's page in the phone's browser, which leads back to the app.
  const openPage = async (url) => {
    const back = await phone.visit('Twitter', url);
    return back.failed ? { type: 'cancel' } : { type: 'success', url: back.url };
  };
  expoModules.ExpoWebBrowser = {
    openAuthSessionAsync: openPage,
    // Android doesn't wait for the page to close, and hands the app a link.
    openBrowserAsync: async (url) => {
      phone.tell('appStateDidChange', { app_state: 'background' });
      openPage(url).then((end) => {
        if (end.url) phone.tell('url', { url: end.url });
        phone.tell('appStateDidChange', { app_state: 'active' });
      });
      return { type: 'opened' };
    },
  };
};
