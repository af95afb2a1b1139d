import './src/core/ports/secureRandom';
import 'react-native-gesture-handler';
import { registerRootComponent } from 'expo';
import { APP } from './src/core/APP';
import { preparePage } from './src/core/ports/page';
import { I18n } from './src/i18n/I18n';

// With the demo service there are health data to sync without a phone, and a way to the showcase of the widgets.
if (!process.env.EXPO_PUBLIC_SERVICE_URL) {
  require('./src/core/sync/demoSyncWorker');
  require('./src/features/demo/openShowcase');
}

preparePage(I18n.locale);
registerRootComponent(APP);
