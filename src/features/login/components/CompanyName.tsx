import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../../../components/Text';
import { color } from '../../../components/theme';
import { spoken } from '../../../i18n/spokenNames';
import { images } from '../../../images/images';

interface Props {
  name: string;
  /** Lets another company be entered. */
  onClear?: () => void;
}

/** The company that the service has found for a code, in place of the field. */
export const CompanyName = ({ name, onClear }: Props) => (
  <View style={styles.row}>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    {onClear && (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={spoken('clear')}
        onPress={onClear}
        style={styles.clear}
      >
        <Image source={images.ic_clear_white} style={styles.icon} />
      </TouchableOpacity>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, paddingLeft: 20, fontSize: 17, lineHeight: 22, fontWeight: 'bold', color: color.white },
  clear: { width: 52, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 20, height: 20 },
});
