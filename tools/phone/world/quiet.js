// Shared by the files after it.
(_phone, kit) => {
  /** A module whose functions do nothing, except those in `own`. */
  kit.quiet = (own = {}) =>
    new Proxy(own, {
      get: (_, name) =>
        name in own || name === 'then' || typeof name !== 'string' ? own[name] : () => undefined,
    });
};
