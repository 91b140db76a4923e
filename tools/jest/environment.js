const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env.js');

// Jest's workers exit as soon as they have nothing left to do: freeing their memory, about 1 GB, takes longer than Jest
// waits.
if (process.send) process.once('beforeExit', () => process.exit());

/**
 * A test file can choose its time zone: `@jest-environment-options {"timeZone": "Africa/Cairo"}` in its first comment.
 *
 * Stops all timers that are left at the end of a test file, such as a delayed save or the wait for an answer that never
 * comes.
 */
module.exports = class extends PhoneEnvironment {
  timers = new Set();
  usualZone = process.env.TZ;

  constructor(...given) {
    super(...given);
    const { timeZone } = given[0].projectConfig.testEnvironmentOptions;
    if (timeZone) process.env.TZ = timeZone;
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
    // The next file may run in the same process.
    if (this.usualZone === undefined) delete process.env.TZ;
    else process.env.TZ = this.usualZone;
    await super.teardown();
  }
};
