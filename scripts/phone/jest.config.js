const app = require('../../jest.config.js');

const { os } = JSON.parse(process.env.PHONE);

module.exports = {
  ...app,
  preset: `jest-expo/${os}`,
  rootDir: '../..',
  testMatch: ['<rootDir>/scripts/phone/walk.ts'],
  testTimeout: 600_000,
  setupFiles: [...app.setupFiles, '<rootDir>/scripts/phone/standIns.ts'],
};
