import type { ComponentProps } from 'react';
import { Image, StyleSheet } from 'react-native';
import { images } from '../../images/images';
import { SettingRow } from '../fields/SettingRow';
import { TolvyTouchableOpacity } from './TolvyTouchableOpacity';

interface Props extends Pick<ComponentProps<typeof SettingRow>, 'name' | 'isTop' | 'isBottom' | 'isRed'> {
  isShowRightArrow?: boolean;
  onPress: () => void;
}

/** A row of a menu. */
export const CellButton = ({ isShowRightArrow = true, onPress, ...row }: Props) => (
  <TolvyTouchableOpacity accessibilityRole="button" activeOpacity={0.6} onPress={onPress}>
    <SettingRow {...row}>{isShowRightArrow && <Image source={images.kb_arrow_next} style={styles.arrow} />}</SettingRow>
  </TolvyTouchableOpacity>
);

const styles = StyleSheet.create({ arrow: { width: 8, height: 13 } });
