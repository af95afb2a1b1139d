import { Platform } from 'react-native';
import { navigationService } from '../../navigation/navigationService';

// Nothing in the app leads to the showcase of the widgets. In the browser's console this does:
// dispatchEvent(new Event('widgets'))
if (Platform.OS === 'web') window.addEventListener('widgets', () => navigationService.navigate('DemoNavigator'));
