/*
 * Shows the rows and heads with which reservations are listed, using fixed texts and handlers that
 * do nothing. The two dated rows differ in their signs, status dot and body height, and the two
 * cards differ in whether the head carries a sign. No state is kept here.
 */
import { Image, StyleSheet, View } from 'react-native';
import { AttachmentPicker } from '../../components/files/AttachmentPicker';
import { sharedStyles } from '../../components/sharedStyles';
import { Text } from '../../components/text/Text';
import { color, lift, radius, space, text } from '../../components/theme';
import { I18n } from '../../i18n/I18n';
import { images } from '../../images/images';
import { DatedRow, StatusLine } from '../reservations/shared/DatedRow';
import { DateHead, HeadSign, signArea } from '../reservations/shared/DateHead';
import { Sample } from './Sample';

/**
 * One shared handler, so that the signs and rows count as pressable without leading anywhere.
 */
const nothing = () => {};

/**
 * Used both in a dated row and in a date head, which shows the same sign in its two places.
 */
const Edit = () => <HeadSign name="Survey" icon={images.btn_content_edit} onPress={nothing} />;

/**
 * The samples vary the input on purpose: a date with and without a time, one line and two, a dot
 * with a given size and one without. In the last sample hasSign && gives false for the second
 * card, which React draws as nothing, so the head is seen without a sign. The boolean is turned
 * into a string because a React key cannot be a boolean.
 */
export const ReservationSamples = () => (
  <>
    <Sample title="DatedRow" isWide>
      <DatedRow
        date="2026/11/13"
        signs={
          <>
            <Edit />
            <AttachmentPicker data={[]} name={I18n.t('bookingActivityDetail.eventAnnex')} style={signArea}>
              <Image source={images.btn_content_attachment_blue} style={sharedStyles.iconArror} />
            </AttachmentPicker>
          </>
        }
        title="特殊體檢"
        lines={['示範醫院（A級）']}
        status={<StatusLine text="待確認" dot={color.primary} dotSize={14} />}
        onPress={nothing}
      />
      <DatedRow
        date="2026/12/27 08:30"
        signs={<HeadSign name="QR Code" icon={images.btn_content_qrcode} onPress={nothing} />}
        title="週末河濱健走"
        lines={['大稻埕碼頭 5 號水門', '08:30 - 11:30']}
        status={<StatusLine text="已核准" dot={color.accent} />}
        bodyHeight={120}
        onPress={nothing}
      />
    </Sample>
    <Sample title="DateHead">
      {[true, false].map((hasSign) => (
        <View key={String(hasSign)} style={styles.card}>
          <DateHead isOnCard date="2026-12-28">
            {hasSign && <Edit />}
          </DateHead>
          <Text style={text.title}>營養諮詢</Text>
        </View>
      ))}
    </Sample>
  </>
);

const styles = StyleSheet.create({
  card: { width: '100%', padding: space.l, borderRadius: radius.card, backgroundColor: color.white, ...lift },
});
