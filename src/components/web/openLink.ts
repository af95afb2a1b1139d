import { Linking } from 'react-native';

const OPENED = /^(https?|mailto|tel):/i;

/** Opens web pages in the browser, addresses and numbers in the system's apps, and nothing else. */
export function openLink(url: string) {
  if (OPENED.test(url)) Linking.openURL(url).catch(console.warn);
}
