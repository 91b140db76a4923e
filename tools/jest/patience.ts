// If nothing is cached yet, the first rendering of a screen takes seconds. No test should fail because of that.
if (expect.getState().testPath?.endsWith('.tsx')) {
  require('@testing-library/react-native').configure({ asyncUtilTimeout: 30_000 });
}
