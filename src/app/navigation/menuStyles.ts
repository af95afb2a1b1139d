import { StyleSheet } from 'react-native';
import { color } from '../../components/theme';
import { DEVICE_W, IS_I_PHONE_X } from '../../core/deviceConstants';
import { IS_EN } from '../../i18n/localeUtils';

const WIDTH = 343;

export const menuW = DEVICE_W > WIDTH ? WIDTH : DEVICE_W - 32;

/** The photo with what stands around it. */
export const PHOTO_ROOM = 76;

const line = { height: 1, backgroundColor: color.line };

export const menuStyles = StyleSheet.create({
  panel: { flex: 1, width: menuW, backgroundColor: color.white },
  card: {
    width: menuW,
    height: IS_I_PHONE_X ? 125 : 105,
    paddingTop: IS_I_PHONE_X ? 20 : 0,
    flexDirection: 'row',
    alignItems: 'flex-end',
  },
  photoColumn: { width: 88, paddingLeft: 17, paddingBottom: 17 },
  photo: { width: 56, height: 56, borderRadius: 28 },
  person: { flex: 1, paddingBottom: 19, paddingRight: 16 },
  name: { fontSize: 17, lineHeight: 22, fontWeight: 'bold', color: color.ink },
  mail: { fontSize: 15, lineHeight: 22, color: color.inkSoft },
  separator: { ...line, width: menuW - 32, marginHorizontal: 16 },
  cells: { flexDirection: 'row', flexWrap: 'wrap', width: menuW - 16, marginLeft: 16, paddingBottom: 16 },
  cell: { marginTop: 16 },
  button: { minHeight: 86, alignItems: 'center' },
  icon: { width: 62, height: 62 },
  label: {
    fontSize: IS_EN ? 10 : 13,
    lineHeight: IS_EN ? 13 : 18,
    color: color.inkSoft,
    textAlign: 'center',
    paddingTop: 4,
  },
  faded: { opacity: 0.2 },
  logoBar: {
    width: menuW,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: color.line,
  },
  logo: { width: 140, height: 20 },
});
