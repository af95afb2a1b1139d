import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, size, text } from '../../../components/theme';
import { GLUCOSE_TYPE_IMAGES } from '../../../core/glucose/glucoseScreenConstants';
import { GLUCOSE_SHOW_TYPES } from '../../../core/glucoseConstants';
import { I18n } from '../../../i18n/I18n';

interface Props {
  type: (typeof GLUCOSE_SHOW_TYPES)[number];
  isLast?: boolean;
  /** A sign at the right. */
  children?: ReactNode;
}

/** When glucose is measured: the icon that values of this type carry, and its name. */
export const TypeRow = ({ type, isLast = false, children }: Props) => (
  <View style={styles.row}>
    <Image source={GLUCOSE_TYPE_IMAGES[GLUCOSE_SHOW_TYPES.indexOf(type)]} style={styles.icon} />
    <View style={[styles.content, !isLast && styles.separator]}>
      <Text style={styles.name}>{I18n.t(`glucose.setting.${type}`)}</Text>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    minHeight: size.row,
    paddingLeft: 15,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: color.white,
  },
  icon: { width: 29, height: 29, marginRight: 12 },
  content: {
    flex: 1,
    minHeight: size.row,
    paddingRight: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  separator: { borderBottomWidth: hairline, borderBottomColor: color.line },
  name: { ...text.body, flexShrink: 1, color: color.ink },
});
