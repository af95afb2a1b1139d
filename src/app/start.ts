// First, since the others may load scripts.
import '../core/ports/sharedScript';
// Where phones start the app for a task, nothing is drawn that would need these.
import '../core/ports/backgroundTask';
import '../core/ports/timeZone';
import { registerRootComponent } from 'expo';
import { APP } from './APP';
import { preparePage } from '../core/ports/page';
import { I18n } from '../i18n/I18n';

// With the demo service there are health data to sync without a phone, and a way to the showcase of the widgets.
if (!process.env.EXPO_PUBLIC_SERVICE_URL) {
  require('../core/sync/demoSyncWorker');
  require('../features/demo/openShowcase');
}

preparePage(I18n.locale);
registerRootComponent(APP);
