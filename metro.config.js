const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// A module runs when it's first needed.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
// Browsers then compile each module while the script still comes, not a second time when it first runs.
config.transformer.minifierConfig.output.wrap_func_args = true;
// In the browser the local database is SQLite as WebAssembly.
config.resolver.assetExts.push('wasm');
// In browsers the menu slides by CSS, and gestures do without this; it would only make the app slower to start.
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && name === 'react-native-reanimated'
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);
// These settings are written into the code, so modules built under other ones must not be taken from the cache.
config.cacheVersion = JSON.stringify(Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')));

// Without the address of a service the app talks to the demo service, which answers beside its pages.
if (!process.env.EXPO_PUBLIC_SERVICE_URL) {
  config.server.enhanceMiddleware = (metro) => {
    const { createDemoService } = require('tsx/cjs/api').require('./demo-service/app.ts', __filename);
    const service = createDemoService();
    return (request, response, next) => service(request, response, () => metro(request, response, next));
  };
}

module.exports = config;
