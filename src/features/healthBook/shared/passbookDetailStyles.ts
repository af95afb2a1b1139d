import { StyleSheet } from 'react-native';
import { IS_SMALLER_DEVICE } from '../../../core/deviceConstants';
import { color, hairline, text } from '../../../components/theme';

const row = {
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 44,
  paddingLeft: 16,
  borderBottomWidth: hairline,
  borderBottomColor: color.line,
  backgroundColor: color.white,
} as const;

/** A record of the passbook: its card, the pages around it, and the rows below. */
export const passbookDetailStyles = StyleSheet.create({
  /** Holds the card and the dots of the pages. */
  wrapper: { height: 235 },
  alone: { minHeight: 235, paddingBottom: 16 },
  card: {
    minHeight: 170,
    marginTop: 20,
    marginHorizontal: 10,
    paddingVertical: 6,
    paddingHorizontal: 16,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  row_master_header_container: { flex: 1, justifyContent: 'center', gap: 8 },
  row_master_image_container: { width: 54, height: 54, marginTop: 20 },
  row_master_header_txt_white: { ...text.caption, color: '#D6D6D6' },
  row_master_value_txt_white: { ...text.body, color: color.white },

  row_container: row,
  row_list_value_txt: { ...text.body, marginVertical: 11, color: color.ink },
  small_value_txt: { fontSize: IS_SMALLER_DEVICE ? 12 : 14, lineHeight: 20, marginVertical: 11, color: color.ink },
  row_list_value_txt3: { ...text.caption, color: color.note, textAlign: 'right' },
  medicine: { color: color.medicine },
});
