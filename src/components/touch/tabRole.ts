import { Platform } from 'react-native';

/** iPhones know no tabs, and would say nothing of what can be pressed. */
export const TAB_ROLE = Platform.OS === 'ios' ? 'button' : 'tab';
