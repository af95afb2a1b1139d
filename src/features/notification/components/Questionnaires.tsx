import { Image, StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, size, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { openLink } from '../../../components/web/openLink';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { PushMessage } from '../notificationService';

/** The questionnaires of a message, which people fill in the browser. */
export const Questionnaires = ({ records }: { records: PushMessage['questionnaireRecordPair'] }) =>
  records.length > 0 && (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t('glucose.notification.question')}
      </Text>
      {records.map(([title, address, isAnswered], index) => (
        <TolvyTouchableOpacity
          key={index}
          accessibilityRole="link"
          activeOpacity={0.6}
          onPress={() => openLink(address)}
          style={styles.row}
        >
          <Image
            source={isAnswered === false ? images.btn_contect_edit : images.btn_content_preview}
            style={styles.icon}
          />
          <Text numberOfLines={1} style={styles.name}>
            {title}
          </Text>
        </TolvyTouchableOpacity>
      ))}
    </View>
  );

const styles = StyleSheet.create({
  section: { paddingTop: 12, paddingBottom: 16, borderTopWidth: hairline, borderTopColor: color.line },
  title: { ...text.title, paddingHorizontal: 16, color: color.ink },
  row: { height: 48, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: size.icon, height: size.icon },
  name: { ...text.body, flex: 1, color: color.ink },
});
