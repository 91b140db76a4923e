const [phone] = require('../../jest.config').projects;

module.exports = { ...phone, rootDir: '../..', testMatch: ['<rootDir>/tools/bench/index.ts'] };
