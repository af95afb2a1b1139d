import './src/core/ports/secureRandom';
import 'react-native-gesture-handler';
import { registerRootComponent } from 'expo';
import { APP } from './src/core/APP';
import { setPageLanguage } from './src/core/ports/pageLanguage';
import { I18n } from './src/i18n/I18n';

setPageLanguage(I18n.locale);
registerRootComponent(APP);
