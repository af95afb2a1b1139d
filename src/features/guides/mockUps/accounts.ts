import type { TextStyle } from 'react-native';
import { color } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { type Label, looks } from './MockUp';

interface Account {
  name: string;
  mail: string;
  /** Of the first letter on its badge. */
  color: string;
}

/** Made up for the guide. */
export const accounts: [Account, Account, Account] = [
  { name: I18n.t('iotLink.sample1'), mail: I18n.t('iotLink.sample1Mail'), color: color.primary },
  { name: I18n.t('iotLink.sample2'), mail: I18n.t('iotLink.sample2Mail'), color: '#7ED321' },
  { name: I18n.t('iotLink.sample3'), mail: I18n.t('iotLink.sample3Mail'), color: color.specialDay },
];

/** An account beside its badge, which has its middle at `x`, `y`. */
export const accountLabels = ({ name, mail, color }: Account, x: number, y: number, look?: TextStyle): Label[] => [
  { text: name.charAt(0), place: [x - 14, y - 14, 28, 28], look: [looks.title, { color }] },
  { text: name, place: [x + 24, y - 16, 150], look: [looks.row, look] },
  { text: mail, place: [x + 24, y + 2, 150], look: [looks.small, look] },
];
