import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const NAME = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

interface Application extends AndroidConfig.Manifest.ManifestApplication {
  property?: { $: Record<string, string> }[];
}

/** Large Android screens leave the app upright, too: it measures them once, as it starts. */
const alwaysUpright: ConfigPlugin = (config) =>
  withAndroidManifest(config, (app) => {
    const application: Application = AndroidConfig.Manifest.getMainApplicationOrThrow(app.modResults);
    const others = application.property?.filter(({ $ }) => $['android:name'] !== NAME) ?? [];
    application.property = [...others, { $: { 'android:name': NAME, 'android:value': 'true' } }];
    return app;
  });

export default alwaysUpright;
