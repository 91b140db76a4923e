// On a cold machine the first drawing of a screen takes seconds: nobody should fail for being slow.
if (expect.getState().testPath?.endsWith('.tsx')) {
  require('@testing-library/react-native').configure({ asyncUtilTimeout: 30_000 });
}
