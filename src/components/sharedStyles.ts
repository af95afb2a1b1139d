import { StyleSheet } from 'react-native';
import { FOOTER_EMPTY, IS_I_PHONE_X, IS_SMALLER_DEVICE, PHONE_OS } from '../core/deviceConstants';
import { color, hairline, radius, size } from './theme';

const TOP_INSET = IS_I_PHONE_X ? 20 : 0;

export const NAV_BAR_H = 44;
/** How far down bars start that cover the whole screen. */
export const NAV_BAR_Top = PHONE_OS === 'ios' ? 20 + TOP_INSET : 0;
/** The lower edge of the navigation bar. */
export const NAV_BAR_H_Container = NAV_BAR_H + NAV_BAR_Top;

const tableRow = {
  width: '100%',
  borderTopWidth: hairline,
  borderBottomWidth: hairline,
  borderColor: color.bandLine,
  backgroundColor: color.band,
} as const;
const tableText = { marginHorizontal: 16, color: color.note };

/** What screens combine with styles of their own: bars, empty pages, footers and the header rows of lists. */
export const sharedStyles = StyleSheet.create({
  nav_bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: NAV_BAR_H + TOP_INSET,
    paddingTop: TOP_INSET,
    backgroundColor: color.white,
  },
  navBar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    height: NAV_BAR_H_Container,
    backgroundColor: color.white,
  },
  nav_menu_bar: { backgroundColor: color.white },
  nav_content: { flex: 1 },
  nav_left_touch_container: { minWidth: 44, height: 44, flexDirection: 'column', justifyContent: 'center' },
  nav_left_icon_container: { marginLeft: 20 },
  nav_right_touch_container: { minWidth: 44, height: 44, justifyContent: 'center' },
  nav_right_icon_container: { marginRight: 20 },
  nav_multi_icons_container: { flexDirection: 'row', alignItems: 'center' },
  nav_icon: { width: size.headerIcon, height: size.headerIcon },
  nav_text: { color: color.white, fontSize: IS_SMALLER_DEVICE ? 13 : 15, lineHeight: 22 },
  nav_title: { color: color.white, fontSize: IS_SMALLER_DEVICE ? 13 : 17, lineHeight: 22, fontWeight: 'bold' },

  empty_container: { flex: 1, flexDirection: 'column', alignItems: 'center', justifyContent: 'flex-start' },
  empty_icon: { width: 183, height: 106, marginTop: 150 },
  /** For pictures that are as high as they are wide. */
  empty_square: { width: 187, height: 187 },
  empty_txt: {
    marginTop: 36,
    marginHorizontal: 16,
    color: color.inkSoft,
    fontSize: 15,
    lineHeight: 22,
    textAlign: 'center',
  },

  footerContainer: {
    flexDirection: 'column',
    alignItems: 'center',
    width: '100%',
    height: size.footer + FOOTER_EMPTY,
    borderTopWidth: hairline,
    borderTopColor: color.line,
    backgroundColor: color.white,
  },
  footerButtonContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: size.footer,
    paddingHorizontal: 16,
  },
  footerBtn: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: size.button,
    borderRadius: radius.button,
    backgroundColor: color.primary,
  },
  footerTxt: { color: color.white, fontSize: 15, lineHeight: 22 },

  iconArror: { width: 24, height: 24 },

  th: { ...tableRow, flexDirection: 'row', alignItems: 'center', minHeight: 40 },
  th2: { ...tableRow, flexDirection: 'column', justifyContent: 'center', minHeight: 40 },
  th3: {
    ...tableRow,
    flexDirection: 'column',
    justifyContent: 'center',
    minHeight: 30,
    backgroundColor: color.ground,
  },
  thTxt: { ...tableText, marginVertical: 12, fontSize: 12, lineHeight: 16 },
  thTxt2: { ...tableText, marginVertical: 9, color: color.inkMuted, fontSize: 15, lineHeight: 22 },
  thTxt3: { ...tableText, marginVertical: 7, fontSize: 13, lineHeight: 16 },
  thTxtHyperlink: { ...tableText, marginVertical: 9, color: '#0000FF', fontSize: 15, lineHeight: 22 },
});
