import { Linking } from 'react-native';

const OPENED = /^(https?|mailto|tel):/i;

/** Whether an address leads to a page. Others may run a script, or read the phone's files. */
export const isWebAddress = (url: string) => /^https?:\/\//i.test(url);

/** Opens web pages in the browser, addresses and numbers in the system's apps, and nothing else. */
export function openLink(address: string) {
  // Editors leave blanks around what they paste.
  const url = address.trim();
  if (OPENED.test(url)) Linking.openURL(url).catch(console.warn);
}
