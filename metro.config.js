const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// In the browser the local database is SQLite as WebAssembly.
config.resolver.assetExts.push('wasm');

module.exports = config;
