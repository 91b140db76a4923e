module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/{src,service,tools}/**/*.test.{ts,tsx}'],
  setupFiles: ['<rootDir>/tools/jest/setup.ts'],
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
};
