const before = { ...process.env };
afterEach(() => {
  process.env = { ...before };
});

test.each([
  [{}, false],
  [{ UPDATE_URL: 'https://updates.test' }, false],
  [{ UPDATE_URL: 'http://updates.test', UPDATE_CERTIFICATE: 'key.pem' }, false],
  [{ UPDATE_URL: 'https://updates.test', UPDATE_CERTIFICATE: 'key.pem' }, true],
])('code comes over the air only over https and signed: %o', (variables, enabled) => {
  delete process.env.UPDATE_URL;
  delete process.env.UPDATE_CERTIFICATE;
  Object.assign(process.env, variables);
  const { updates } = require('../app.config.js')({ config: {} });
  expect(updates.enabled).toBe(enabled);
  expect(updates.codeSigningCertificate).toBe(enabled ? 'key.pem' : undefined);
});
