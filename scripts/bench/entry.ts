import 'expo';
import { withTexts } from '../../src/i18n/I18n';

// As in the app: charts use texts as soon as they run.
withTexts(() => void require('./page'));
