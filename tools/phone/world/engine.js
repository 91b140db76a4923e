// The globals of the phone's JavaScript engine. `phone` comes from outside this VM context.
(phone) => {
  const app = globalThis;
  const NativePromise = Promise;
  const { later, stop } = phone;

  Object.assign(app, {
    window: app,
    self: app,
    global: app,
    TextEncoder: phone.TextEncoder,
    setTimeout: (run, time, ...input) => later(() => run(...input), time),
    setInterval: (run, time, ...input) => phone.every(() => run(...input), time),
    setImmediate: (run, ...input) => later(() => run(...input), 0),
    requestAnimationFrame: (run) => later(() => run(phone.now()), 16),
    requestIdleCallback: (run) => later(() => run({ didTimeout: false, timeRemaining: () => 50 }), 1),
    queueMicrotask: (run) => void NativePromise.resolve().then(run),
    nativePerformanceNow: phone.now,
    HermesInternal: {
      hasPromise: () => true,
      enablePromiseRejectionTracker() {},
      getRuntimeProperties: () => ({}),
    },
  });
  for (const name of [
    'clearTimeout',
    'clearInterval',
    'clearImmediate',
    'cancelAnimationFrame',
    'cancelIdleCallback',
  ])
    app[name] = stop;
  app.console = new Proxy(
    {},
    {
      get: (_, name) =>
        name === 'error'
          ? (...input) => phone.report(input[0] instanceof Error ? input[0] : input.join(' '))
          : () => undefined,
    },
  );
};
