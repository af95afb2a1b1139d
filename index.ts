import './src/core/ports/secureRandom';
import 'expo';
// After the toolkit, whose own it replaces.
import './src/core/ports/loadScript';
import 'react-native-gesture-handler';
import { withTexts } from './src/i18n/I18n';

// Modules may use texts as soon as they run.
withTexts(() => void require('./src/app/start'));
