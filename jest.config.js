const { transform } = require('jest-expo/jest-preset');

const SCRIPTS = '\\.[jt]sx?$';
const [babel, options] = transform[SCRIPTS];

module.exports = {
  preset: 'jest-expo',
  transform: { [SCRIPTS]: [babel, { ...options, plugins: ['./tools/jest/lazyImport.js'] }] },
  testMatch: ['<rootDir>/{src,service,tools}/**/*.test.{ts,tsx}'],
  globalSetup: '<rootDir>/tools/buildTexts.mjs',
  setupFiles: ['<rootDir>/tools/jest/setup.ts'],
  setupFilesAfterEnv: ['<rootDir>/tools/jest/patience.ts'],
  testTimeout: 120_000,
  // Its form for phones is one that Node can't load.
  moduleNameMapper: { '^react-redux$': '<rootDir>/node_modules/react-redux/dist/cjs/index.js' },
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
};
