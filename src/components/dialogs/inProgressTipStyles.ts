import { StyleSheet } from 'react-native';
import { color } from '../theme';

/** The teal tip bar, which the passbook draws with an icon and a close button. */
export const inProgressTipStyles = StyleSheet.create({
  alerterContainer: {
    position: 'absolute',
    top: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: 44,
    backgroundColor: color.accent,
  },
  alerter_content: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-start',
    marginLeft: 16,
  },
  in_progress_content: { flex: 1, marginLeft: 16 },
  alerter_title: { marginVertical: 4, color: color.white, fontSize: 15, lineHeight: 22 },
  alerter_touch: { alignItems: 'center', justifyContent: 'center', width: 32, height: 44 },
  alerter_close_icon: { width: 16, height: 16, marginRight: 16 },
  alerter_info_icon: { width: 27, height: 27 },
});
