import { memo } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native';
import { showDate } from '../../../components/dateFormat';
import { AttachmentPicker } from '../../../components/files/AttachmentPicker';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import type { ActivityContent } from '../../reservations/activityReservation';
import { setAttacch } from '../activityFiles';
import type { AvailableActivity } from '../activityService';

interface Props {
  activity: AvailableActivity;
  content: ActivityContent | null | undefined;
  /** Within its series. */
  isFirst: boolean;
}

/** Where it doesn't fit on a line, it breaks between the two times. */
const spanOf = (start: string, end: string) =>
  start && end
    ? [start, end].map((time) => showDate(time, AppGlobal.formatDateTime).replace(' ', '\u00A0')).join(' ~ ')
    : '';

/** An activity to sign up for. */
export const OpenActivityRow = memo(function OpenActivityRow({ activity, content, isFirst }: Props) {
  const { navigate } = useAppNavigation();
  const { defineId, actName, place, statusDesc } = activity;
  const registration = spanOf(activity.regStartDateString, activity.regEndDateString);
  const files = setAttacch(content);
  const isCount = statusDesc.trim() !== '' && Number.isFinite(Number(statusDesc));
  return (
    <View style={styles.ground}>
      <View style={[styles.row, !isFirst && styles.line]}>
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.6}
          onPress={() => navigate('BookingActivityDetail', { model: { id: defineId, fromBookingSignUp: true } })}
          style={[styles.texts, files.length === 0 && styles.alone]}
        >
          {actName !== '' && (
            <Text numberOfLines={1} style={styles.name}>
              {actName}
            </Text>
          )}
          <SignedLine icon={images.ic_activity_time} text={spanOf(activity.startDateString, activity.endDateString)} />
          <SignedLine icon={images.ic_activity_place} text={place} />
          {registration !== '' && (
            <Text style={styles.detail}>{`${I18n.t('bookingActivitySignUp.signUpTime')} ${registration}`}</Text>
          )}
          {isCount && (
            <Text style={styles.detail}>{`${I18n.t('bookingActivitySignUp.remainingPlaces')} ${statusDesc}`}</Text>
          )}
          {!isCount && statusDesc !== '' && <Text style={[styles.detail, styles.state]}>{statusDesc}</Text>}
        </TouchableOpacity>
        {files.length > 0 && (
          <AttachmentPicker
            data={files}
            name={`${I18n.t('bookingActivityDetail.eventAnnex')} ${actName}`}
            style={styles.files}
          >
            <Image source={images.btn_content_attachment_blue} style={styles.clip} />
          </AttachmentPicker>
        )}
      </View>
    </View>
  );
});

const SignedLine = ({ icon, text: words }: { icon: ImageSourcePropType; text: string }) =>
  words !== '' && (
    <View style={styles.signed}>
      <Image source={icon} style={styles.sign} />
      <Text style={[styles.detail, styles.words]}>{words}</Text>
    </View>
  );

const styles = StyleSheet.create({
  ground: { backgroundColor: color.white },
  row: { flexDirection: 'row', marginLeft: 16 },
  line: { borderTopWidth: hairline, borderTopColor: color.line },
  texts: { flex: 1, paddingVertical: 12, paddingRight: 4 },
  alone: { paddingRight: 16 },
  name: { ...text.body, color: color.ink },
  detail: { ...text.caption, lineHeight: 22, color: color.inkSoft, fontVariant: ['tabular-nums'] },
  state: { fontWeight: 'bold', color: color.accent },
  signed: { flexDirection: 'row', gap: 6 },
  sign: { width: 16, height: 16, marginTop: 3 },
  words: { flex: 1 },
  files: { width: 52, alignItems: 'flex-end', justifyContent: 'center', paddingRight: 16 },
  clip: { width: 24, height: 24 },
});
