const Environment = require('@react-native/jest-preset/jest/react-native-env');

/** Gives tests `setTimeZone`. Their own `process.env` is a copy, which dates don't follow. */
module.exports = class extends Environment {
  async setup() {
    await super.setup();
    this.zone = process.env.TZ;
    this.global.setTimeZone = (zone) => {
      process.env.TZ = zone;
    };
  }

  async teardown() {
    if (this.zone === undefined) delete process.env.TZ;
    else process.env.TZ = this.zone;
    await super.teardown();
  }
};
