import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { NAV_BAR_Top } from '../sharedStyles';

/** Where a bar over the whole screen begins: below the phone's own status bar, however high that is. */
export const useBarTop = () => useContext(SafeAreaInsetsContext)?.top ?? NAV_BAR_Top;
