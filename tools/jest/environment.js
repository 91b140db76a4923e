const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env.js');

// Jest's workers exit as soon as they have nothing left to do: freeing their memory, about 1 GB, takes longer than Jest
// waits.
if (process.send) process.once('beforeExit', () => process.exit());

/**
 * Stops all timers that are left at the end of a test file, such as a delayed save or the wait for an answer that never
 * comes.
 */
module.exports = class extends PhoneEnvironment {
  timers = new Set();

  constructor(...given) {
    super(...given);
    // Node's own limit. Jest's is ten times that, and React notes where it is for each element that it makes.
    this.global.Error.stackTraceLimit = 10;
    for (const name of ['setTimeout', 'setInterval']) {
      const start = this.global[name];
      this.global[name] = (...what) => {
        const timer = start(...what);
        this.timers.add(timer);
        return timer;
      };
    }
  }

  async teardown() {
    for (const timer of this.timers) clearTimeout(timer);
    await super.teardown();
  }
};
