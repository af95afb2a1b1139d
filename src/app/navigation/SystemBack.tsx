import { useEffect, useState } from 'react';
import { useSystemBack } from '../../core/ports/systemBack';
import { navigationService } from '../../navigation/navigationService';

/** Lets the phone's or the browser's back close the menu or the screen on top, where nothing else wants it. */
export function SystemBack() {
  const [canGoBack, setCanGoBack] = useState(false);
  useEffect(() => {
    const navigator = navigationService.getTopLevelNavigator();
    return navigator?.addListener('state', () => setCanGoBack(navigator.canGoBack()));
  }, []);
  useSystemBack(() => navigationService.getTopLevelNavigator()?.goBack(), canGoBack, 'navigator');
  return null;
}
