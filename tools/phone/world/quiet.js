// Shared by the files after it.
(_phone, kit) => {
  /** A module of which the app needs no more than that it takes calls. */
  kit.quiet = (own = {}) =>
    new Proxy(own, {
      get: (_, name) =>
        name in own || name === 'then' || typeof name !== 'string' ? own[name] : () => undefined,
    });
};
