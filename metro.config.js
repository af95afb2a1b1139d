const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// In the browser the local database is SQLite as WebAssembly.
config.resolver.assetExts.push('wasm');

// The demo service answers beside the pages of the app.
config.server.enhanceMiddleware = (metro) => {
  require('tsx/cjs');
  const { createDemoService } = require('./demo-service/app');
  return createDemoService().use(metro);
};

module.exports = config;
