import type { TextProps } from 'react-native';
import { getDisplayTxt, type MaskType } from './masks';
import { Text } from './Text';

interface Props extends Omit<TextProps, 'children'> {
  maskType?: MaskType;
  /** Layout of a birth date. */
  formatDate?: string;
  children?: string | null;
}

/** Personal data with a part of it hidden from a passing glance. */
export const TolvyText = ({ maskType = '', formatDate = 'YYYY/MM/DD', children, ...props }: Props) => (
  <Text {...props}>{getDisplayTxt(maskType, children, formatDate)}</Text>
);
