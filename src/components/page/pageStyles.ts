import { StyleSheet } from 'react-native';
import { DEVICE_W, PHONE_OS } from '../../core/deviceConstants';
import { color } from '../theme';

/** The picture and the words of a page that has nothing to show. */
export const EmptyContentStyles = StyleSheet.create({
  container: { flex: 1, flexDirection: 'column', alignItems: 'center', justifyContent: 'flex-start' },
  icon: { position: 'absolute', top: 150, left: DEVICE_W / 2 - 91, width: 187, height: 187, zIndex: -1 },
  txt: {
    marginTop: 400,
    marginHorizontal: 10,
    fontSize: 15,
    lineHeight: 22,
    color: color.inkSoft,
    textAlign: 'center',
  },
});

export const NavBarStyles = StyleSheet.create({
  right_icon_container: { marginRight: 20 },
  left_icon_container: { marginLeft: 20 },
  left_imageIcon_container: { marginLeft: 20, marginTop: 35 },
  text: { fontSize: 18, lineHeight: 24, color: color.white },
  icon: { width: 33, height: 33 },
});

export const BookingStyles = { footer_container: PHONE_OS === 'ios' ? 44 : 54 };
