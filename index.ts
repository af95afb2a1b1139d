import './src/core/ports/secureRandom';
import 'react-native-gesture-handler';
import { registerRootComponent } from 'expo';
import { APP } from './src/core/APP';
import { setPageLanguage } from './src/core/ports/pageLanguage';
import { I18n } from './src/i18n/I18n';

// With the demo service there are health data to sync without a phone.
if (!process.env.EXPO_PUBLIC_SERVICE_URL) require('./src/core/sync/demoSyncWorker');

setPageLanguage(I18n.locale);
registerRootComponent(APP);
