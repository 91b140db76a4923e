const { transform } = require('jest-expo/jest-preset');

const SCRIPTS = '\\.[jt]sx?$';
const [babel, options] = transform[SCRIPTS];

/** A Jest project that runs tests as on one platform. */
function phone(platform, tests) {
  const preset = `jest-expo/${platform}`;
  const { displayName } = require(`${preset}/jest-preset`);
  const caller = { ...options.caller, platform };
  return {
    preset,
    displayName,
    transform: { [SCRIPTS]: [babel, { ...options, caller, plugins: ['./tools/jest/lazyImport.js'] }] },
    ...tests,
    testEnvironment: '<rootDir>/tools/jest/environment.js',
    globalSetup: '<rootDir>/tools/buildTexts.mjs',
    setupFiles: ['<rootDir>/tools/jest/setup.ts'],
    setupFilesAfterEnv: ['<rootDir>/tools/jest/patience.ts'],
    // The build of react-redux for phones is an ES module, which Node can't load here.
    moduleNameMapper: { '^react-redux$': '<rootDir>/node_modules/react-redux/dist/cjs/index.js' },
    modulePathIgnorePatterns: ['<rootDir>/dist/'],
  };
}

const IPHONE = '\\.ios\\.test\\.tsx?$';

// Most members have an Android phone. Behaviour that only iPhones have is tested in `….ios.test.ts`.
module.exports = {
  projects: [
    phone('android', {
      testMatch: ['<rootDir>/{src,service,tools}/**/*.test.{ts,tsx}'],
      testPathIgnorePatterns: ['/node_modules/', IPHONE],
    }),
    phone('ios', { testRegex: IPHONE, testMatch: undefined }),
  ],
  testSequencer: '<rootDir>/tools/jest/longestFirst.js',
  testTimeout: 120_000,
};
