import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Spinner } from '../../../components/dialogs/Spinner';
import { Text } from '../../../components/text/Text';
import { color } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { spoken } from '../../../i18n/spokenNames';
import { images } from '../../../images/images';
import { LoginField } from './LoginField';

interface Props {
  code: string;
  /** The name that the service has found for the code. It takes the place of the field. */
  name: string;
  /** Without it the company is fixed. */
  onClear?: () => void;
  isFinding: boolean;
  onFocus: () => void;
  onChange: (code: string) => void;
  onFind: (code: string) => void;
}

/**
 * The company of a login page. Its code is looked up whenever the field is left, so that people read why they can't go on.
 * Keyboards and pasting add blanks.
 */
export function CompanyField({ code, name, onClear, isFinding, onFocus, onChange, onFind }: Props) {
  if (!name) {
    return (
      <LoginField
        placeholder={I18n.t('login.companyCode')}
        maxLength={30}
        returnKeyType="done"
        autoComplete="organization"
        editable={!isFinding}
        value={code}
        onFocus={onFocus}
        onBlur={() => onFind(code)}
        onChangeText={(typed) => onChange(typed.trim())}
        button={isFinding && <Spinner size="small" color={color.white} style={styles.clear} />}
      />
    );
  }
  return (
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
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, paddingLeft: 20, fontSize: 17, lineHeight: 22, fontWeight: 'bold', color: color.white },
  clear: { width: 52, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 20, height: 20 },
});
