import { Image, StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { useAnnouncement } from '../../../components/text/useAnnouncement';
import { color, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { RoomSetting } from '../visitService';

interface Props {
  setting?: Partial<RoomSetting> | null;
  /** Says at the right of the title what is wrong above. */
  fault?: string;
}

/** What a health room tells those who come, and whom they can ask. */
export function RoomNotice({ setting, fault }: Props) {
  useAnnouncement(fault, 'fault');
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Image source={images.btn_suggest} style={styles.sign} />
        <Text accessibilityRole="header" style={styles.title}>
          {I18n.t('bookingServiceCalendar.notice')}
        </Text>
        {fault && (
          <Text accessibilityRole="alert" style={styles.fault}>
            {fault}
          </Text>
        )}
      </View>
      <Text style={styles.text}>{setting?.notice}</Text>
      <Text style={styles.window}>{I18n.t('bookingServiceCalendar.serviceWindow')}</Text>
      <Text style={styles.text}>{setting?.contact}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: 16, backgroundColor: color.ground },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 4 },
  sign: { width: 24, height: 24 },
  title: { ...text.title, flex: 1, color: color.ink },
  fault: { ...text.caption, color: color.redText, textAlign: 'right' },
  text: { ...text.sub, color: color.inkSoft },
  window: { ...text.sub, marginTop: 12, fontWeight: 'bold', color: color.ink },
});
