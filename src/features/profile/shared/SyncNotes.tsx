import { Platform, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '../../../components/text/Text';
import { PHONE_OS } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';

/** What the sync of health data is for, and what a phone asks of people first. */
export const SyncNotes = ({ style }: { style: StyleProp<TextStyle> }) => (
  <>
    <Text style={style}>{I18n.t('initSetup.healthDataSyncDesc')}</Text>
    {Platform.OS !== 'web' && (
      <Text style={style}>
        {I18n.t(PHONE_OS === 'ios' ? 'initSetup.healthDataSyncSug' : 'initSetup.healthDataSyncDescAndroid')}
      </Text>
    )}
  </>
);
