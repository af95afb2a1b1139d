import { Image, StyleSheet, View } from 'react-native';
import { images } from '../../images/images';
import { color } from '../theme';

interface Props {
  isChecked: boolean;
  /** Otherwise the ground is coloured. */
  isOnWhite?: boolean;
}

/** Whether a choice is ticked. What can be pressed lies around it. */
export const TickBox = ({ isChecked, isOnWhite = false }: Props) => (
  <View style={[styles.box, isChecked && styles.checked, isOnWhite && (isChecked ? styles.blue : styles.grey)]}>
    {isChecked && (
      <Image source={images.ic_check_blue} tintColor={isOnWhite ? color.white : undefined} style={styles.tick} />
    )}
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.white,
    borderRadius: 4,
  },
  checked: { backgroundColor: color.white },
  grey: { borderColor: color.note },
  blue: { borderColor: color.primary, backgroundColor: color.primary },
  tick: { width: 18, height: 18 },
});
