import { Image, StyleSheet, View } from 'react-native';
import { images } from '../../images/images';
import { color } from '../theme';

/** Whether a choice is ticked, white on a coloured ground. What can be pressed lies around it. */
export const TickBox = ({ isChecked }: { isChecked: boolean }) => (
  <View style={[styles.box, isChecked && styles.checked]}>
    {isChecked && <Image source={images.ic_check_blue} style={styles.tick} />}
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
  tick: { width: 18, height: 18 },
});
